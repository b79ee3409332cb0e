#pragma once

#include "platform/window/Shared.h"
#include "shell/host_services/InboundSettingsReset.h"

#include <QQmlEngine>

#include <memory>

class SettingsRepository;

// Has the host allow or forbid codes for this computer, which is one of its server's settings. Views follow what the host
// says then, not what was asked for here.
class InboundOneTimeAccess : public QObject, public Shared<InboundOneTimeAccess>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool isBusy READ isBusy NOTIFY changed)
public:
    InboundOneTimeAccess(BinaryMessenger &host, SettingsRepository &settings);

    bool isBusy() const { return bool(m_attempt); }
    // Does nothing before the last time has come to an end.
    Q_INVOKABLE void setEnabled(bool enabled);

signals:
    void changed();
    // The host has answered, one way or the other. People have heard of a refusal.
    void finished();

private:
    void write(bool enabled);
    void finish(bool isChanged, const QString &reason);

    BinaryMessenger &m_host;
    SettingsRepository &m_settings;
    InboundSettingsReset m_reset;
    // What it waits for goes with it.
    std::unique_ptr<QObject> m_attempt;
};
