/*
 * Makes the test program's one device window on first use, enters its models and its connecting
 * service in the registries, and lets tests reset it and collect the connections asked for.
 */
#include "DeviceWindow.h"

#include "shell/Registry.h"
#include "support/WindowHost.h"

DeviceWindow &deviceWindow()
{
    // Made once and never deleted, so references to it hold until the program ends.
    static DeviceWindow *const window = [] {
        windowHost();
        auto *devices = new DeviceWindow;
        models().add(&devices->account.model);
        models().add(&devices->model);
        models().add(&devices->table);
        models().add(&devices->grid);
        models().add(&devices->widths);
        models().add(&devices->search);
        models().add(&devices->navigation);
        models().add(&devices->scopes);
        models().add(&devices->favorites);
        models().add(&devices->page);
        services().add(&devices->connecting);
        return devices;
    }();
    return *window;
}

QVariantList DeviceWindow::connected()
{
    QVariantList targets;
    for (const FakeHost::Call &call : host.take("com.ostrane.dazozev/abDazozevToDeviceD2C"))
        targets.append(call.argument);
    return targets;
}

void DeviceWindow::start(const QVariantList &devices)
{
    host.calls.clear();
    model.setViewOption(false);
    model.sortDevices(ListDisplayOptions::Name, true);
    host.push("com.ostrane.dazozev/isBusyChannel", "isBusy", false);
    push(devices);
    // The host tells the count apart from the list, so it's pushed too and agrees with the
    // devices.
    host.push(devicePushes, "updateUnfilteredServerCount", int(devices.size()));
    table.pages()->updateCurrentPageIndex(0);
}
