#pragma once

#include "TestDevices.h"

#include "support/WindowHost.h"

#include <QTest>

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

    AppNavigationViewModel &navigation = shell.navigation;
    ScopesModel &scopes = module.scopes;
    FavoritesModel &favorites = module.favorites;
    ShownDevices &shown = module.shown;
};

// With everything that the views of the devices look for. A test program is one window, so there is one.
struct DeviceWindow : TestPage
{
    // The ones of the last calls to connect, which are forgotten then.
    QVariantList connected();
    // Back to how the window starts, with these devices.
    void start(const QVariantList &devices);

    SearchMenuModel &search = module.search;
};

inline DeviceWindow &deviceWindow()
{
    windowHost();
    static auto *const window = new DeviceWindow;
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
    // The last test's scene has gone, and with it whatever was pressed there.
    QTest::qWait(1);
    host.calls.clear();
    model.setViewOption(false);
    model.sortDevices(ListDisplayOptions::Name, true);
    for (const FilterOption::Value option : QList(filters.selectedFilterOptions()))
        filters.setFilters(option);
    host.push("com.ostrane.dazozev/isBusyChannel", "isBusy", false);
    push(devices);
    host.push(devicePushes, "updateUnfilteredServerCount", int(devices.size()));
    table.pages()->updateCurrentPageIndex(0);
}
