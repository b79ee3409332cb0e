#pragma once

#include "MainWindowFeatures.h"
#include "Window.h"

// The main window.
class MainWindow : public Window
{
    Q_OBJECT

public:
    MainWindow(HostParts &host, QObject *parent);

    Connecting &connecting() { return m_features.connecting; }
    Codes &codes() { return m_features.codes; }
    SupportTeams &supportTeams() { return m_features.supportTeams; }

private:
    MainWindowFeatures m_features{features()};
    HostChannel m_events;
};
