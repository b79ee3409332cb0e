#include "ServerStartStopService.h"

ServerStartStopService::ServerStartStopService(BinaryMessenger &host)
    : m_channel(host, QStringLiteral("com.ostrane.dazozev/serverStartStopCh"))
{
    m_channel.on("started", [this] { report(true); });
    m_channel.on("stopped", [this] {
        m_stopRequested = false;
        report(false);
    });
    m_channel.on("failedToStart", [this] { emit failed(Error::FailedToStart); });
    m_channel.on("failedToStop", [this] {
        m_stopRequested = false;
        emit failed(Error::FailedToStop);
    });
    m_channel.on("serverDazozevionFailed", [this] { connectionFailed(); });
}

void ServerStartStopService::startServer(QObject *context, std::function<void()> notSent)
{
    m_channel.call(QLatin1StringView("start"), {}, context, [notSent = std::move(notSent)](const MethodReply &reply) {
        if (!reply.isSuccess())
            notSent();
    });
}

void ServerStartStopService::stopServer(QObject *context, std::function<void()> notSent)
{
    m_stopRequested = true;
    m_channel.call(QLatin1StringView("stop"), {}, context,
                   [this, notSent = std::move(notSent)](const MethodReply &reply) {
                       if (reply.isSuccess())
                           return;
                       m_stopRequested = false;
                       notSent();
                   });
}

void ServerStartStopService::report(bool isRunning)
{
    m_isRunning = isRunning;
    emit runningReported(isRunning);
}

void ServerStartStopService::connectionFailed()
{
    // A server that was to stop takes its connection along.
    if (!std::exchange(m_stopRequested, false))
        emit failed(Error::ServerDazozevionFailed);
    report(false);
}
