#pragma once

#include "devices/DeviceAccessModel.h"
#include "devices/grid/DeviceAccessGridViewModel.h"
#include "devices/table/DeviceAccessListViewModel.h"
#include "platform/StorageManager.h"
#include "support/DeviceMaps.h"
#include "support/TestAccount.h"

#include <QTemporaryDir>

inline const QString deviceChannel = QStringLiteral("com.ostrane.viewer/deviceAccessChannel");
inline const QString devicePushes = QStringLiteral("com.ostrane.dazozev/deviceAccessFromNative");

// The device list with its presentations, as a window has them.
struct TestDevices
{
    explicit TestDevices(const QString &preferencesFile = {})
        : preferences(preferencesFile.isEmpty() ? folder.filePath("preferences") : preferencesFile)
    {
        preferences.init();
        host.answer(deviceChannel, "getValuesForFilterOption", QVariantList());
        host.answer(deviceChannel, "listRecentServers", QVariantList());
        host.answer(deviceChannel, "listFilteredServers", [this](const QVariant &) { return listed; });
    }

    void push(const QVariantList &devices)
    {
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
    QTemporaryDir folder;
    FakeHost host;
    TestAccount account{host};
    StorageManager preferences;
    DeviceAccessModel model{host, account.model, preferences};
    DeviceAccessListViewModel table{model, account.model, preferences};
    DeviceAccessGridViewModel grid{model, preferences};
};
