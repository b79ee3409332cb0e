#pragma once

#include "platform/link/NativeChannel.h"
#include "platform/window/Shared.h"
#include "shell/base/NoticeSource.h"

#include <QQmlEngine>

// Connections that were opened from a link.
class UriDazozevService : public NoticeSource, public Shared<UriDazozevService>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit UriDazozevService(BinaryMessenger &host);

signals:
    // The user may not connect to the link's computer.
    void showAccessDeniedError();

private:
    NativeChannel m_channel;
};
