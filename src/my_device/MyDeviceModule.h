#pragma once

#include "my_device/server/ServerStartStopService.h"
#include "my_device/server/ServerUiChannel.h"
#include "shell/WindowParts.h"
#include "shell/base/FeatureFlags.h"

#include <memory>

// What there is only where this computer can be a server.
struct MyDeviceServer
{
    const WindowParts &parts;
    ServerUiChannel &ui;

    ServerStartStopService startStop{parts.host};
};

struct MyDeviceModule
{
    const WindowParts &parts;

    ServerUiChannel serverUi{parts.host};
    const std::unique_ptr<MyDeviceServer> server{FeatureFlags::hasInbound() ? new MyDeviceServer{parts, serverUi}
                                                                            : nullptr};
};
