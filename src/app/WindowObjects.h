#pragma once

#include "code_dazozev/CodeDazozevModule.h"
#include "connection/ConnectionModule.h"
#include "main_window/MainWindowModule.h"
#include "notifications/NotificationsModule.h"
#include "session/SessionModule.h"
#include "settings/SettingsModule.h"
#include "widgets/WidgetsModule.h"

// What lives as long as the main window, module by module.
struct MainWindowObjects
{
    const WindowParts &parts;

    ShellModule common{parts};
    MainShellModule shell{parts};
    WidgetsModule widgets{parts};
    AccountModule account{parts};
    NotificationsModule notifications{parts, shell};
    MyDeviceModule myDevice{parts};
    SettingsModule settings{parts};
    MainSettingsModule settingsPages{parts, common, shell, myDevice};
    DevicesModule devices{parts, shell, account};
    CodeDazozevModule codeDazozev{parts, shell, myDevice, devices};
    MainWindowModule window{parts, common, shell, account, devices};
};

// What lives as long as a session's window.
struct ViewerWindowObjects
{
    const WindowParts &parts;
    KeyForwarder &keys;
    int windowId;

    ShellModule common{parts};
    ViewerShellModule shell{};
    WidgetsModule widgets{parts};
    SettingsModule settings{parts, windowId};
    SessionModule session{parts, keys, windowId};
    ConnectionModule connection{parts};
};
