/*
 * Bundles a window's number with the features that work in it, and hands out those that the
 * session's other code has to reach.
 */
#pragma once

#include "SessionFeatures.h"

#include "host/windows/Window.h"

// A window of a session: 0 is the first, others show further monitors.
class ViewerWindow : public Window
{
    Q_OBJECT

public:
    ViewerWindow(HostParts &host, Session &session, int id);

    int id() const { return m_id; }
    WindowPlacement &placement() { return m_features.placement; }
    SignOn &signOn() { return m_features.signOn; }
    Scaling &scaling() { return m_features.scaling; }
    bool isFullScreen() const { return m_features.common.commands.isFullScreen(); }
    Monitors &monitors() { return m_features.monitors; }

signals:
    // Emitted when the desktop's input ends the session or the person gives up signing on.
    void sessionClosed();

private:
    int m_id;
    SessionFeatures m_features;
};
