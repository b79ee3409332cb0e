#pragma once

#include "devices/DevicesModule.h"
#include "home/add_device/AddDeviceFlow.h"
#include "home/add_device/AddDeviceHint.h"
#include "home/add_device/InviteUsersBloc.h"

struct HomeModule
{
    const WindowParts &parts;
    MainShellModule &shell;
    AccountModule &account;
    DevicesModule &devices;

    InviteUsersBloc invitations{account.invitations, account.signIn};
    AddDeviceFlow addDevice{account.signIn, invitations, shell.connecting, shell.routes};
    AddDeviceHint addDeviceHint{account.signIn, devices.list, devices.filters, devices.favorites, shell.navigation};
};
