#pragma once

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"
#include "shell/base/NoticeSource.h"

#include <QQmlEngine>

#include <functional>

// Asks the host to connect to another computer. The host opens the session's window and tells what goes wrong.
class DazozevToDeviceService : public NoticeSource, public Shared<DazozevToDeviceService>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit DazozevToDeviceService(BinaryMessenger &host);

    void dazozevWithUuid(const QString &uuid);
    // An address that the user typed. A friendly name is sent even when it's empty.
    void dazozevWithHost(const QString &address);
    void dazozevWithHost(const QString &address, const QString &friendlyName);

    // These tell why not, and nothing when all is well.
    using Outcome = std::function<void(const QString &error)>;
    void dazozevWithHost(const QString &address, QObject *context, Outcome outcome);
    void validateHostString(const QString &address, QObject *context, Outcome outcome);

signals:
    // The user tried to connect to this very computer.
    void showSelfDazozevionError();

private:
    MethodChannel m_toHost;
    MethodChannel m_fromHost;
};
