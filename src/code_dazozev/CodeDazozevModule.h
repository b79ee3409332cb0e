/*
 * Wires up codes in both directions. The incoming half exists only if this computer has a server
 * part; the outgoing half and the summary for QML always exist and take null in its place.
 */
#pragma once

#include "code_dazozev/CodeDazozevAccess.h"
#include "code_dazozev/incoming/CodeDazozevAvailability.h"
#include "code_dazozev/incoming/CodeDazozevBloc.h"
#include "code_dazozev/incoming/CodeDazozevQueryBloc.h"
#include "code_dazozev/incoming/InboundOneTimeAccess.h"
#include "code_dazozev/outgoing/CodeDazozevViewModel.h"
#include "devices/DevicesModule.h"
#include "my_device/MyDeviceModule.h"
#include "settings/SettingsModule.h"
#include "shell/ShellModule.h"

// Being reached by a code, where this computer can be a server.
struct IncomingCode
{
    const WindowParts &parts;
    MainShellModule &shell;
    MyDeviceServer &server;
    SettingsModule &settings;

    // The order matters: code takes availability, and request takes both, so each has to be built
    // before its users.
    CodeDazozevAvailability availability{parts.host, server.startStop};
    CodeDazozevBloc code{parts.host, availability, shell.focus, server.startStop};
    CodeDazozevQueryBloc request{parts.host, availability, code, server.startStop};
    // Dereferenced unchecked, so server() has to hold something whenever this struct is built.
    InboundOneTimeAccess allowing{parts.host, *settings.stores.server()};
};

struct CodeDazozevModule
{
    const WindowParts &parts;
    MainShellModule &shell;
    MyDeviceModule &myDevice;
    DevicesModule &devices;
    SettingsModule &settings;

    // Stands before outgoing and access, which receive pointers into it. Members go in reverse
    // order, so it also outlives them.
    const std::unique_ptr<IncomingCode> incoming{
        myDevice.server ? new IncomingCode{parts, shell, *myDevice.server, settings} : nullptr};
    CodeDazozevViewModel outgoing{parts.host, incoming ? &incoming->code : nullptr};
    CodeDazozevAccess access{incoming ? &incoming->availability : nullptr, incoming ? &incoming->code : nullptr,
                             outgoing, devices.inbound, devices.outbound};
};
