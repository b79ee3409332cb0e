#pragma once

#include "host/windows/Feature.h"

// This computer as a server: it is switched on and off, tells about itself, and has visitors.
class Server : public Feature
{
    Q_OBJECT

public:
    explicit Server(FeatureWindow &window);

    void start() override;
    bool isRunning() const { return m_isRunning; }
    void switchOn() { change(true); }

    // The window's channel about the server, for other features that have a part in it.
    HostChannel &ui() { return m_ui; }

    // Somebody is connected, under an address of their own, until `left` or until they are disconnected.
    void addVisitor(const QString &name, const QString &address, const QString &permissions);
    void removeVisitor(const QString &address);

    // How the next start or stop goes: "fails" or "slow". "drop" loses the running server.
    void play(const QString &what);

signals:
    void runningChanged(bool isRunning);
    void visitorLeft(const QString &address);

private:
    void change(bool run);
    void setRunning(bool isRunning);
    void describe();
    void diagnose();

    HostChannel m_switch;
    HostChannel m_ui;
    bool m_isRunning;
    bool m_fails = false;
    bool m_isSlow = false;
    // By address, as the window was told.
    QMap<QString, QVariantMap> m_visitors;
};
