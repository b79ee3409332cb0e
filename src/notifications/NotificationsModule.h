#pragma once

#include "notifications/feed/MethodChannelNotificationService.h"
#include "notifications/feed/NotificationBloc.h"
#include "notifications/master_password/MasterPasswordPrompts.h"
#include "notifications/server_status/ServerStatusBloc.h"
#include "notifications/test_features/TestFeaturesNotificationService.h"
#include "shell/ShellModule.h"
#include "shell/base/FeatureFlags.h"

#include <memory>

struct NotificationsModule
{
    const WindowParts &parts;
    MainShellModule &shell;

    MethodChannelNotificationService host{parts.host, parts.window};
    // Stands between the host and whoever shows notifications, where testers want it.
    std::unique_ptr<TestFeaturesNotificationService> tests =
        FeatureFlags::testFeaturesEnabled() ? std::make_unique<TestFeaturesNotificationService>(host) : nullptr;
    NotificationService &source = tests ? static_cast<NotificationService &>(*tests) : host;
    NotificationBellBloc bell{source};
    MyDeviceNotificationsBloc myDevice{source};
    ServerStatusBloc serverStatus{source};
    MasterPasswordPrompts masterPassword{shell.application.masterPassword()};
};
