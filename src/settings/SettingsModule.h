/*
 * Builds the settings objects of a window, those of the main window, and those for inbound access,
 * which exist only where FeatureFlags::hasInbound() is true. The structs are aggregates: whoever
 * creates one gives the references at the top, and the default initializers build the rest from
 * them. Members are constructed in the order of declaration and destroyed in reverse, so an
 * initializer may use only members above it.
 */
#pragma once

#include "my_device/MyDeviceModule.h"
#include "settings/authentication/AuthMethodChoice.h"
#include "settings/authentication/InboundAuthModel.h"
#include "settings/device/ConnDeviceService.h"
#include "settings/master_password/MasterPasswordService.h"
#include "settings/pages/AboutDlgModel.h"
#include "settings/pages/InboundSettingsModel.h"
#include "settings/pages/LogLocation.h"
#include "settings/pages/OutboundForgetService.h"
#include "settings/pages/OutboundSettingsModel.h"
#include "settings/pages/PrintingService.h"
#include "settings/pages/RecordingService.h"
#include "settings/pages/ServerConfigEventResolver.h"
#include "settings/pages/ServerExtrasService.h"
#include "settings/parameters/SettingsStores.h"
#include "settings/proxy/ProxyService.h"
#include "settings/users/DevicePasswordOpening.h"
#include "settings/users/GroupLookup.h"
#include "settings/users/InboundUsersAndPermsModel.h"
#include "shell/ShellModule.h"
#include "shell/base/FeatureFlags.h"

#include <memory>

// In every window.
struct SettingsModule
{
    const WindowParts &parts;
    // What the host calls the window.
    int windowId = 0;

    SettingsStores stores{parts.host};
    // Has to stay below windowId. ConnDeviceService copies the number when it is constructed, so a
    // later change of windowId doesn't reach it.
    ConnDeviceService device{parts.host, windowId};
};

// Who may connect to this computer, where it can be a server.
struct AccessModule
{
    MainShellModule &shell;
    MyDeviceServer &device;
    SettingsRepository &server;
    InboundSettingsModel &pages;

    InboundUsersAndPermsModel people{device.ui, server};
    GroupLookup groups{device.ui};
    DevicePasswordOpening password{device.access, server, people};
    InboundAuthModel authentication{device.ui};
    // Keeps a reference to `authentication`, which therefore has to be declared above it.
    AuthMethodChoice authMethodChoice{authentication, server};
    ServerConfigEventResolver events{device.ui, shell.navigation, pages};
};

// In the main window.
struct MainSettingsModule
{
    const WindowParts &parts;
    ShellModule &common;
    MainShellModule &shell;
    MyDeviceModule &myDevice;
    SettingsModule &settings;

    OutboundSettingsModel outbound{shell.navigation};
    InboundSettingsModel inbound{nullptr};
    // Has to stay below `inbound`, which AccessModule keeps by reference and which must outlive
    // it. The two pointers are followed only if hasInbound() holds; otherwise this is null, so
    // check it before use.
    const std::unique_ptr<AccessModule> access{
        FeatureFlags::hasInbound() ? new AccessModule{shell, *myDevice.server, *settings.stores.server(), inbound}
                                   : nullptr};
    AboutDlgModel about{parts.host};
    MasterPasswordService masterPassword{parts.host};
    OutboundForgetService forgetting{parts.host};
    OutboundLogService log{parts.host};
    ServerLogService serverLog{parts.host};
    OutboundProxyService proxy{parts.host};
    ServerProxyService serverProxy{parts.host};
    PrintingService printing{parts.host};
    RecordingService recording{parts.host, common.files};
    ServerExtrasService serverExtras{parts.host, common.files};
};
