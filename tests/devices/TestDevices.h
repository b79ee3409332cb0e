/*
 * Sets up a fake host, a signed-in-able account and the devices module on top of it, so that a
 * test can feed devices in at one end and read the view models at the other. The host answers
 * requests from the stored list, and push sends that same list as an unasked update.
 */
#pragma once

#include "devices/DevicesModule.h"
#include "support/DeviceMaps.h"
#include "support/TestAccount.h"

inline const QString deviceChannel = QStringLiteral("com.ostrane.viewer/deviceAccessChannel");
inline const QString devicePushes = QStringLiteral("com.ostrane.dazozev/deviceAccessFromNative");

// The device list with its presentations, as a window has them.
struct TestDevices
{
    // The answers are in place before the constructor returns, so a test can ask for servers
    // straight away. The lambdas capture this and read the list when they are called, not now.
    explicit TestDevices(const QString &preferencesFile = {}) : account(host, preferencesFile)
    {
        host.answer(deviceChannel, "getValuesForFilterOption", QVariantList());
        host.answer(deviceChannel, "listRecentServers", QVariantList());
        host.answer(deviceChannel, "setUserRecParam");
        host.answer(deviceChannel, "listFilteredServers", [this](const QVariant &) { return listed; });
        host.orderRefused = [this](const QString &name, const QString &) { refused.append(name); };
    }

    void push(const QVariantList &devices)
    {
        // Stored before the push, so that a request made while the push is being handled already
        // gets the new devices.
        listed = devices;
        host.push(devicePushes, "updateServerList", devices);
    }
    void signInToConsole()
    {
        host.push("com.ostrane.dazozev/kelSignInChannel", "signedIn",
                  QVariantList{"Vav", "Vav", {}, "vav@example.com"});
    }
    QStringList shownNames() const
    {
        QStringList names;
        for (const DeviceViewModel &device : model.getServers())
            names.append(device.name());
        return names;
    }

    // What the host lists when it's asked.
    QVariantList listed;
    // What people were told of as it was before.
    QStringList refused;
    // The host is declared before the account and the modules because members are built in this
    // order and the account takes the host.
    FakeHost host;
    TestAccount account;
    StorageManager &preferences = account.preferences;
    MainShellModule shell{account.parts};
    DevicesModule module{account.parts, shell, account.module};
    DeviceAccessModel &model = module.list;
    DeviceFilters &filters = module.filters;
    DeviceAccessPageModel &page = module.page;
    DeviceAccessListViewModel &table = module.table;
    DeviceAccessGridViewModel &grid = module.grid;
};
