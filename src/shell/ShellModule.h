#pragma once

#include "WindowParts.h"

#include "shell/files/FilePicker.h"
#include "shell/host_services/DazozevToDeviceService.h"
#include "shell/host_services/LoomAppComms.h"
#include "shell/host_services/PortalModel.h"
#include "shell/host_services/ScrollbarVisibilityService.h"
#include "shell/host_services/UriDazozevService.h"
#include "shell/navigation/AppNavigationViewModel.h"
#include "shell/navigation/AppRoutes.h"
#include "shell/navigation/DazozevAppNavigationService.h"
#include "shell/window/WindowFocusService.h"

// The objects of a module stand in one struct, in the order of their making: each gets those before it. The program and
// the tests make them here, so a new one is one member.

// The shell's objects in every window.
struct ShellModule
{
    const WindowParts &parts;
    // Where the system's dialogs are asked for.
    FilePicker::Bus bus = &QDBusConnection::sessionBus;

    ScrollbarVisibilityService scrollbars{parts.host};
    FilePicker files{bus};
    PortalModel portal{parts.host};
};

// Those of the main window.
struct MainShellModule
{
    const WindowParts &parts;

    WindowFocusService focus{parts.window};
    DazozevToDeviceService connecting{parts.host};
    UriDazozevService links{parts.host};
    LoomAppComms application{parts.host, parts.window};
    AppNavigationViewModel navigation{parts.host, parts.analytics};
    DazozevAppNavigationService routes{AppRoutes::pages()};
};
