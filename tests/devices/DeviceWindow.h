#pragma once

#include "TestDevices.h"

#include "devices/DeviceAccessPageModel.h"
#include "devices/FavoritesModel.h"
#include "devices/ScopesModel.h"
#include "devices/search/SearchMenuModel.h"
#include "devices/table/ListViewTableViewModel.h"
#include "shell/AppNavigationViewModel.h"
#include "shell/DazozevToDeviceService.h"
#include "shell/Registry.h"
#include "support/WindowHost.h"

// The models behind the devices page.
struct TestPage : TestDevices
{
    void pushScope(const QVariantMap &more = {})
    {
        QVariantMap scope = {{"id", "team:1"},
                             {"name", "Support"},
                             {"groups", QVariantList()},
                             {"children", QVariantList()},
                             {"restrictions", QVariantList()}};
        scope.insert(more);
        host.push("com.ostrane.viewer/updateScopes", "updatedScopes", QVariantList{scope});
    }

    AppNavigationViewModel navigation{host, account.analytics};
    ScopesModel scopes{host};
    FavoritesModel favorites{host};
    DeviceAccessPageModel page{model, account.model, scopes, favorites, navigation};
};

// With everything that the views of the devices look for. A test program is one window, so there is one.
struct DeviceWindow : TestPage
{
    // The ones of the last calls to connect, which are forgotten then.
    QVariantList connected();
    // Back to how the window starts, with these devices.
    void start(const QVariantList &devices);

    ListViewTableViewModel widths{preferences};
    DazozevToDeviceService connecting{host};
    SearchMenuModel search{host, model, connecting, navigation, account.analytics};
};

inline DeviceWindow &deviceWindow()
{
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

inline QVariantList DeviceWindow::connected()
{
    QVariantList targets;
    for (const FakeHost::Call &call : host.take("com.ostrane.dazozev/abDazozevToDeviceD2C"))
        targets.append(call.argument);
    return targets;
}

inline void DeviceWindow::start(const QVariantList &devices)
{
    host.calls.clear();
    model.setViewOption(false);
    model.sortDevices(ListDisplayOptions::Name, true);
    for (const FilterOption::Value option : QList(model.selectedFilterOptions()))
        model.setFilters(option);
    host.push("com.ostrane.dazozev/isBusyChannel", "isBusy", false);
    push(devices);
    host.push(devicePushes, "updateUnfilteredServerCount", int(devices.size()));
    table.pages()->updateCurrentPageIndex(0);
}
