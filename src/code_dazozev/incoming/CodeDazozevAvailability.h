#pragma once

#include "platform/link/NativeChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>

class ServerStartStopService;

// Whether others may connect to this computer by a code, and who decided that.
class CodeDazozevAvailability : public QObject, public Shared<CodeDazozevAvailability>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool enabled READ enabled NOTIFY enabledReported)
    Q_PROPERTY(bool viaPolicy READ viaPolicy NOTIFY enabledReported)
public:
    CodeDazozevAvailability(BinaryMessenger &host, ServerStartStopService &server);

    bool enabled() const { return m_enabled; }
    // An administrator has set it, not this computer's user.
    bool viaPolicy() const { return m_viaPolicy; }
    // The account has the feature at all.
    bool featureEnabled() const { return m_featureEnabled; }

signals:
    // Each time the host says so, also when nothing has changed.
    void enabledReported(bool enabled);
    void featureEnabledReported(bool enabled);

private:
    void setEnabled(bool enabled, bool viaPolicy);
    void syncInboundEnabled(std::function<void()> synced = [] {});

    ServerStartStopService &m_server;
    NativeChannel m_channel;
    bool m_enabled = false;
    bool m_viaPolicy = false;
    bool m_featureEnabled = true;
};
