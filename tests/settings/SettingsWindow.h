#pragma once

#include "FakeStore.h"

#include "account/AccountModule.h"
#include "settings/SettingsModule.h"
#include "shell/base/FeatureFlags.h"
#include "support/QmlScene.h"
#include "support/WindowHost.h"

// With everything that the views of the settings look for. A test program is one window, so there is one.
struct SettingsWindow
{
    FakeHost &host = windowHost();
    FakeStore outbound{host, "outboundSettings"};
    FakeStore server{host, "serverSettings"};
    FakeStore device{host, "connSettings"};

    bool isServer = (FeatureFlags::init({QStringLiteral("hasInbound")}), true);
    MainShellModule shell{windowParts()};
    AccountModule account{windowParts()};
    MyDeviceModule myDevice{windowParts(), shell};
    SettingsModule settings{windowParts()};
    MainSettingsModule pages{windowParts(), windowShell(), shell, myDevice, settings};

    // What people heard of as refused.
    QStringList refusals;

    void start()
    {
        refusals.clear();
        host.orderRefused = [this](const QString &name, const QString &) { refusals.append(name); };
        outbound.clear();
        server.clear();
        device.clear();
        runServer(true);
        host.calls.clear();
    }
    void runServer(bool run) { host.push("com.ostrane.dazozev/serverStartStopCh", run ? "started" : "stopped"); }
};

inline SettingsWindow &settingsWindow()
{
    static auto *const window = new SettingsWindow;
    return *window;
}
