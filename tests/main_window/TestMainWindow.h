/*
 * Builds the objects behind the main window on top of a fake host and gives tests short names for
 * the ones they touch. The helper methods push what a host would send about accounts, teams,
 * connections and scopes. Members are built in the order in which they stand, and later ones refer
 * to earlier ones, so the host, the window and the objects have to stay ahead of the references
 * into them.
 */
#pragma once

#include "main_window/MainWindowObjects.h"
#include "support/TestWindow.h"

// What stands behind the main window, with a host that answers.
struct TestMainWindow
{
    explicit TestMainWindow(FakeHost &fakeHost) : host(fakeHost)
    {
        // By now all members have been built, so these answers serve later requests and none made
        // during construction.
        host.answer(deviceChannel, "listRecentServers", QVariantList());
        host.answer(deviceChannel, "listFilteredServers", QVariantList());
        host.answer(deviceChannel, "getValuesForFilterOption", QVariantList());
    }

    void signIn() { pushAccount("signInSignedIn", QVariantList{"Vav Radudevu", "Vav", "Radudevu", "vav@example.com"}); }
    void signOut() { pushAccount("signInSignedOut"); }
    void signInToConsole() { pushConsole("signedIn", QVariantList{"Vav", "Vav", {}, "vav@example.com"}); }
    void signOutOfConsole() { pushConsole("signedOut"); }
    void listTeams(bool hasTeams) { pushAccount("signInAllTeamsListed", QVariantList{hasTeams, true}); }
    // These are two messages on two channels, so listeners pass through a moment in which one
    // value is new and the other still old.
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
    TestWindow window{host};
    StorageManager &preferences = window.preferences;
    MainWindowObjects objects{window.parts};

    struct
    {
        RecordedAnalytics &analytics;
        SignInModel &model;
        // This is the window manager, whereas the member called window outside this struct is the
        // TestWindow that it is taken from.
        LoomWindowManager &window;
    } account{window.analytics, objects.account.signIn, window.window};
    MainWindowModule &module = objects.window;
    AppNavigationViewModel &navigation = objects.shell.navigation;
    DazozevAppNavigationService &routes = objects.shell.routes;
    DeviceAccessModel &devices = objects.devices.list;
    ScopesModel &scopes = objects.devices.scopes;
    FavoritesModel &favorites = objects.devices.favorites;
    SearchMenuModel &search = objects.devices.search;
    SideBarViewModel &sideBar = module.sideBar;
    SideBarEntries &entries = module.entries;
    AppPagesNavigation &taps = module.taps;
    ViewerScreenState &state = module.screen;
};

inline QVariantMap scopeMap(const QString &id, const QVariantMap &more = {})
{
    QVariantMap map = {{"id", id},
                       {"name", id},
                       {"groups", QVariantList()},
                       {"children", QVariantList()},
                       {"restrictions", QVariantList()}};
    // Entries in more replace the defaults with the same key, so a test can pass its own
    // restrictions, and other keys are added.
    map.insert(more);
    return map;
}
