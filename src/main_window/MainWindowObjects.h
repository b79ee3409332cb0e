/*
 * Owns the modules of the main window and wires them together. Members are built from top to
 * bottom and destroyed the other way, so a module may be handed only those above it, and these
 * outlive it.
 */
#pragma once

#include "MainWindowModule.h"

#include "code_dazozev/CodeDazozevModule.h"
#include "home/HomeModule.h"
#include "notifications/NotificationsModule.h"
#include "settings/SettingsModule.h"
#include "sign_in/SignInModule.h"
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
    MyDeviceModule myDevice{parts, shell};
    SettingsModule settings{parts};
    // Needs `myDevice` and `settings`, and `signIn` below needs this one in turn.
    MainSettingsModule settingsPages{parts, common, shell, myDevice, settings};
    DevicesModule devices{parts, shell, account};
    CodeDazozevModule codeDazozev{parts, shell, myDevice, devices, settings};
    SignInModule signIn{parts, shell, account, settingsPages};
    HomeModule home{parts, shell, account, devices};
    // Last, since it refers to five of the modules above, and so the first to go.
    MainWindowModule window{parts, common, shell, account, devices, signIn};
};
