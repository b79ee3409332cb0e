#pragma once

#include "my_device/diagnostics/MyDeviceDiagnosticsModel.h"
#include "my_device/identity/MyDeviceAccess.h"
#include "my_device/identity/MyDeviceDetailsModel.h"
#include "my_device/identity/MyDeviceOtherWaysToDazozevModel.h"
#include "my_device/server/MyDeviceActiveDazozevionsModel.h"
#include "my_device/server/MyDeviceModel.h"
#include "my_device/server/ServerStartStopService.h"
#include "my_device/server/ServerUiChannel.h"
#include "shell/ShellModule.h"
#include "shell/base/FeatureFlags.h"

#include <memory>

// What there is only where this computer can be a server.
struct MyDeviceServer
{
    const WindowParts &parts;
    MainShellModule &shell;
    ServerUiChannel &ui;

    ServerStartStopService startStop{parts.host};
    MyDeviceModel device{startStop, ui, parts.window};
    MyDeviceActiveDazozevionsModel connections{startStop, ui};
    MyDeviceDiagnosticsModel diagnostics{ui};
    MyDeviceDetailsModel details{ui};
    MyDeviceOtherWaysToDazozevModel otherWays{startStop, ui};
    MyDeviceAccess access{parts.host, shell.routes};
};

struct MyDeviceModule
{
    const WindowParts &parts;
    MainShellModule &shell;

    ServerUiChannel serverUi{parts.host};
    const std::unique_ptr<MyDeviceServer> server{FeatureFlags::hasInbound() ? new MyDeviceServer{parts, shell, serverUi}
                                                                            : nullptr};
};
