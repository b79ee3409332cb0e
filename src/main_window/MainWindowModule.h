/*
 * Builds the main window's own models on references to the other modules. The struct is filled by
 * position, so the references keep the order in which MainWindowObjects passes them. The members
 * after them are made from those above.
 */
#pragma once

#include "ViewerScreenState.h"

#include "devices/DevicesModule.h"
#include "main_window/side_bar/AppPagesNavigation.h"
#include "main_window/side_bar/SideBarEntries.h"
#include "main_window/side_bar/SideBarViewModel.h"
#include "session/support/AbFyModel.h"
#include "sign_in/SignInModule.h"

struct MainWindowModule
{
    const WindowParts &parts;
    ShellModule &common;
    MainShellModule &shell;
    AccountModule &account;
    DevicesModule &devices;
    SignInModule &signIn;

    // session/support/
    AbFyModel supportTeams{parts.host};

    SideBarViewModel sideBar{parts.preferences};
    AppPagesNavigation taps{shell.navigation, sideBar, devices.shown};
    // Takes `taps`, which in turn takes `sideBar`, so the three can't change places.
    SideBarEntries entries{
        {account.signIn, devices.scopes, devices.outbound, devices.inbound, shell.navigation, taps, common.portal}};
    ViewerScreenState screen{parts.host, account.signIn, signIn.setUp, shell.navigation, shell.routes, parts.analytics};
};
