/*
 * Keeps the host's last word on whether codes are allowed here, and passes each report on as a
 * signal. When the server is reported running, or the host says that it has started or that the
 * feature is on, the host is asked to report once more.
 */
#include "CodeDazozevAvailability.h"

#include "my_device/server/ServerStartStopService.h"

CodeDazozevAvailability::CodeDazozevAvailability(BinaryMessenger &host, ServerStartStopService &server)
    : m_server(server), m_channel(host, QStringLiteral("com.ostrane.dazozev/codeDazozevAvailableCh"))
{
    m_channel.on("codeDazozevInboundEnableChanged",
                 [this](bool enabled, bool viaPolicy) { setEnabled(enabled, viaPolicy); });
    m_channel.on("codeDazozevFeatureEnabled", [this](bool enabled, const MethodChannel::Respond &respond) {
        m_featureEnabled = enabled;
        emit featureEnabledReported(enabled);
        // The host's call is answered only once the request for the value has come back, even if
        // that failed, since the reply isn't looked at.
        if (enabled)
            syncInboundEnabled([respond] { respond({}); });
        else
            respond({});
    });
    m_channel.on("started",
                 [this](const MethodChannel::Respond &respond) { syncInboundEnabled([respond] { respond({}); }); });
    m_channel.on("stopped", [this] { setEnabled(false, false); });
    connect(&server, &ServerStartStopService::runningReported, this, [this](bool isRunning) {
        if (isRunning)
            syncInboundEnabled();
    });
}

void CodeDazozevAvailability::setEnabled(bool enabled, bool viaPolicy)
{
    m_enabled = enabled;
    m_viaPolicy = viaPolicy;
    emit enabledReported(enabled);
}

// The host tells the value by a call of its own.
void CodeDazozevAvailability::syncInboundEnabled(std::function<void()> synced)
{
    // synced must run on this path too, or the host's own call would stay unanswered while no
    // server runs.
    if (!m_server.isRunning())
        return synced();
    m_channel.call(QLatin1StringView("getInboundEnabled"), {}, this,
                   [synced = std::move(synced)](const MethodReply &) { synced(); });
}
