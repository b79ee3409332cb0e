#pragma once

#include "devices/DeviceAccessModel.h"
#include "devices/DeviceAccessPageModel.h"
#include "devices/FavoritesModel.h"
#include "devices/IbConnsModel.h"
#include "devices/ObConnsModel.h"
#include "devices/ScopesModel.h"
#include "devices/grid/DeviceAccessGridViewModel.h"
#include "devices/search/SearchMenuModel.h"
#include "main_window/ViewerScreenState.h"
#include "main_window/side_bar/AppPagesNavigation.h"
#include "main_window/side_bar/SideBarEntries.h"
#include "main_window/side_bar/SideBarViewModel.h"
#include "platform/StorageManager.h"
#include "shell/AppNavigationViewModel.h"
#include "shell/DazozevAppNavigationService.h"
#include "shell/DazozevToDeviceService.h"
#include "support/TestAccount.h"

#include <QTemporaryDir>

// What stands behind the main window, with a host that answers.
struct TestMainWindow
{
    explicit TestMainWindow(FakeHost &fakeHost) : host(fakeHost)
    {
        host.answer(deviceChannel, "listRecentServers", QVariantList());
        host.answer(deviceChannel, "listFilteredServers", QVariantList());
        host.answer(deviceChannel, "getValuesForFilterOption", QVariantList());
    }

    void signIn() { pushAccount("signInSignedIn", QVariantList{"Vav Radudevu", "Vav", "Radudevu", "vav@example.com"}); }
    void signOut() { pushAccount("signInSignedOut"); }
    void signInToConsole() { pushConsole("signedIn", QVariantList{"Vav", "Vav", {}, "vav@example.com"}); }
    void signOutOfConsole() { pushConsole("signedOut"); }
    void listTeams(bool hasTeams) { pushAccount("signInAllTeamsListed", QVariantList{hasTeams, true}); }
    void allowConnections(bool outbound, bool inbound)
    {
        host.push("com.ostrane.dazozev/obConns", "paramChanged", outbound);
        host.push("com.ostrane.dazozev/ibConns", "paramChanged", inbound);
    }
    void pushScopes(const QVariantList &scopes)
    {
        host.push("com.ostrane.viewer/updateScopes", "updatedScopes", scopes);
    }
    void pushAccount(const QString &method, const QVariant &argument = {})
    {
        host.push("com.ostrane.dazozev/signInChannel", method, argument);
    }
    void pushConsole(const QString &method, const QVariant &argument = {})
    {
        host.push("com.ostrane.dazozev/kelSignInChannel", method, argument);
    }

    static inline const QString deviceChannel = QStringLiteral("com.ostrane.viewer/deviceAccessChannel");

    FakeHost &host;
    QTemporaryDir folder;
    StorageManager preferences{folder.filePath("preferences")};
    bool isStored = (preferences.init(), true);
    TestAccount account{host};
    AppNavigationViewModel navigation{host, account.analytics};
    DeviceAccessModel devices{host, account.model, preferences};
    DeviceAccessGridViewModel grid{devices, preferences};
    IbConnsModel inbound{host};
    ObConnsModel outbound{host};
    FavoritesModel favorites{host};
    ScopesModel scopes{host};
    DeviceAccessPageModel devicesPage{devices, account.model, scopes, favorites, navigation};
    DazozevAppNavigationService routes{
        {{QStringLiteral("/sign-in"), QUrl(QStringLiteral("qrc:/Ostrane/SignIn/SignInPageWidget.qml")), false}}};
    DazozevToDeviceService connecting{host};
    SearchMenuModel search{host, devices, connecting, navigation, account.analytics};
    SideBarViewModel sideBar{preferences};
    SideBarEntries entries{account.model, scopes, outbound, inbound};
    AppPagesNavigation taps{navigation, sideBar, devices, scopes, favorites};
    ViewerScreenState state{host, account.model, navigation, routes, account.analytics};
};

inline QVariantMap scopeMap(const QString &id, const QVariantMap &more = {})
{
    QVariantMap map = {{"id", id},
                       {"name", id},
                       {"groups", QVariantList()},
                       {"children", QVariantList()},
                       {"restrictions", QVariantList()}};
    map.insert(more);
    return map;
}
