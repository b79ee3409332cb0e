#pragma once

#include "Log.h"
#include "Options.h"
#include "Pages.h"
#include "Portal.h"
#include "StartUp.h"
#include "Window.h"

class StateFile;

// The main window, and all that the host answers it.
class MainWindow : public Window
{
    Q_OBJECT

public:
    MainWindow(const Options &options, StateFile &state, QObject *parent);

signals:
    void started();

private:
    Log m_log;
    StartUp m_startUp;
    Pages m_pages;
    Portal m_portal;
};
