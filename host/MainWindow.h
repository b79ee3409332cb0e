#pragma once

#include "Account.h"
#include "Connecting.h"
#include "DeviceAccess.h"
#include "DeviceSearch.h"
#include "Folders.h"
#include "Log.h"
#include "Options.h"
#include "Pages.h"
#include "Portal.h"
#include "Scopes.h"
#include "StartUp.h"
#include "Window.h"

class AddressBook;
class StateFile;

// The main window, and all that the host answers it.
class MainWindow : public Window
{
    Q_OBJECT

public:
    MainWindow(const Options &options, AddressBook &book, StateFile &state, QObject *parent);

    Connecting &connecting() { return m_connecting; }

signals:
    void started();

private:
    // In the order in which the window has to learn it: the page comes last, and starts it.
    void prepare();
    void sendDevices();

    Options m_options;
    Log m_log;
    StartUp m_startUp;
    Pages m_pages;
    Portal m_portal;
    Account m_account;
    Scopes m_scopes;
    Folders m_folders;
    DeviceAccess m_devices;
    DeviceSearch m_search;
    Connecting m_connecting;
    MethodChannel m_outbound;
    MethodChannel m_inbound;
    MethodChannel m_events;
};
