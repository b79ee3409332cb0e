#pragma once

#include "platform/link/NativeChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>

// Has the host start and stop this computer's server, and tells how that stands, whoever asked for it.
class ServerStartStopService : public QObject, public Shared<ServerStartStopService>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool isRunning READ isRunning NOTIFY runningReported)
public:
    enum class Error { FailedToStart, FailedToStop, ServerDazozevionFailed };
    Q_ENUM(Error)

    explicit ServerStartStopService(BinaryMessenger &host);

    // False until the host has said otherwise.
    bool isRunning() const { return m_isRunning; }

    // An answer to these means only that the host has heard. Without one the host hasn't even got the request.
    void startServer(QObject *context, std::function<void()> notSent);
    void stopServer(QObject *context, std::function<void()> notSent);

signals:
    // Each time the host says so, also when nothing has changed.
    void runningReported(bool isRunning);
    // After a lost connection, isRunning() still tells of the time before.
    void failed(ServerStartStopService::Error error);

private:
    void report(bool isRunning);
    void connectionFailed();

    NativeChannel m_channel;
    bool m_isRunning = false;
    bool m_stopRequested = false;
};
