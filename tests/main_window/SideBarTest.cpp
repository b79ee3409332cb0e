/*
 * Checks which side bar entries are offered as accounts, teams, connections, scopes and feature
 * flags change, how the bar and its sections open and close, and what a tap does to the page, the
 * analytics and the device filters. Each test builds its own host and window, pushes messages or
 * calls the tap methods, and reads the models directly, without a QML view. Feature flags belong
 * to the whole process, so cleanup() clears them after each test.
 */
#include "TestMainWindow.h"

#include "shell/base/FeatureFlags.h"
#include "support/TestCase.h"

#include <QSignalSpy>

namespace {

// The entries that are offered, without what all their keys have in common.
QStringList shown(const QList<SideBarEntry *> &entries)
{
    QStringList names;
    for (const SideBarEntry *entry : entries) {
        // Skipping here also leaves out the pages of the entry, so a hidden section hides them
        // even if they would be offered by themselves.
        if (!entry->isOffered())
            continue;
        // Cuts 7 characters in front and 6 at the end, which makes Fern out of sideBarFernButton.
        // Both calls need a key of at least 13 characters.
        names.append(entry->key().sliced(7).chopped(6));
        // Pages follow right behind their section, so the expected lists fix the order and not
        // just the names.
        names.append(shown(entry->pages()));
    }
    return names;
}
QStringList shown(const SideBarEntries &sideBar)
{
    return shown(sideBar.entries());
}

QStringList split(const char *names)
{
    // Without SkipEmptyParts an empty string would give a list with one empty name rather than an
    // empty list.
    return QString::fromLatin1(names).split(' ', Qt::SkipEmptyParts);
}

} // namespace

class SideBarTest : public QObject
{
    Q_OBJECT

private slots:
    void cleanup() { FeatureFlags::init({}); }

    void showsWhatIsAllowed()
    {
        FeatureFlags::init({"hasInbound"});
        FakeHost host;
        TestMainWindow window(host);
        QCOMPARE(shown(window.entries), split("Home Settings Help"));

        QSignalSpy changed(&window.entries, &SideBarEntries::changed);
        window.signIn();
        window.allowConnections(true, true);
        window.listTeams(true);
        window.pushScopes({scopeMap("team:1", {{"canManageTeam", true}})});
        // Five messages went out: one for the account, two for the connections, one for the teams
        // and one for the scopes. More signals than that are allowed.
        QVERIFY(changed.size() >= 5);
        QCOMPARE(shown(window.entries),
                 split("Home DeviceAccess AllDevicesAccess MyOrg Groups Favorites CodeDazozev Fern ManageTeam MyDevice "
                       "Settings ApplicationSettings OutboundSettings InboundSettings Help"));

        // The flag takes effect on a window that is built already, and it hides the inbound
        // entries although the host still allows the connection.
        FeatureFlags::init({});
        QVERIFY(!shown(window.entries).contains("MyDevice") && !shown(window.entries).contains("InboundSettings"));
        FeatureFlags::init({"hasInbound"});
        // With both directions refused, the devices section, Fern, MyDevice and both connection
        // pages go. ApplicationSettings doesn't depend on them, so the Settings section stays.
        window.allowConnections(false, false);
        QCOMPARE(shown(window.entries), split("Home CodeDazozev ManageTeam Settings ApplicationSettings Help"));

        window.allowConnections(true, true);
        // The first account is still signed in, but the console account decides. Home, Groups,
        // CodeDazozev, Fern, ManageTeam and the inbound entries go, whatever the team, the flag
        // and the host allow.
        window.signInToConsole();
        QCOMPARE(
            shown(window.entries),
            split("DeviceAccess AllDevicesAccess MyOrg Favorites Settings ApplicationSettings OutboundSettings Help"));
        // This doesn't bring the first account back: ApplicationSettings would be offered if it
        // did.
        window.signOutOfConsole();
        QVERIFY(!shown(window.entries).contains("ApplicationSettings"));
    }

    void staysCollapsedAfterARestart()
    {
        FakeHost host;
        TestMainWindow window(host);
        QCOMPARE(window.sideBar.width(), 254);
        window.sideBar.toggleCollapsed();
        QCOMPARE(window.sideBar.width(), 72);
        // A second view model on the same preferences plays the part of the restart. It sees what
        // the first one stored when it was toggled.
        QVERIFY(SideBarViewModel(window.preferences).collapsed());
        window.sideBar.toggleCollapsed();
        QVERIFY(!SideBarViewModel(window.preferences).collapsed());
    }

    void aSectionOpensWithItsPageAndClosesThere()
    {
        FakeHost host;
        TestMainWindow window(host);
        const auto open = [&] { return window.sideBar.expandedPage(); };
        window.taps.onDevicesSectionTap();
        QCOMPARE(window.navigation.currentPage(), AppPages::DeviceAccess);
        QCOMPARE(open(), ExpandableSidebarPage::Devices);
        // The page is current by now, so the same tap closes the section instead.
        window.taps.onDevicesSectionTap();
        QCOMPARE(open(), ExpandableSidebarPage::None);

        // Its pages are open already: another page is all that changes.
        window.sideBar.toggle(ExpandableSidebarPage::Settings);
        window.taps.onSettingsSectionTap();
        QCOMPARE(window.navigation.currentPage(), AppPages::AppSettings);
        QCOMPARE(open(), ExpandableSidebarPage::Settings);
        window.navigation.setCurrentPage(AppPages::OutboundSettings);
        // OutboundSettings belongs to this section, so the tap counts as one made from within: it
        // goes to the section's main page and closes the section.
        window.taps.onSettingsSectionTap();
        QCOMPARE(window.navigation.currentPage(), AppPages::AppSettings);
        QCOMPARE(open(), ExpandableSidebarPage::None);

        // In the collapsed bar the two sections differ: a tap on the devices leaves no section
        // open, while one on the settings opens theirs.
        window.sideBar.toggleCollapsed();
        window.taps.onDevicesSectionTap();
        QCOMPARE(open(), ExpandableSidebarPage::None);
        window.taps.onSettingsSectionTap();
        QCOMPARE(open(), ExpandableSidebarPage::Settings);
    }

    void reportsThePageWithinTheDevicesToo()
    {
        FakeHost host;
        TestMainWindow window(host);
        QStringList &views = window.account.analytics.views;
        window.taps.onPageTap(AppPages::DeviceAccess);
        // Coming from another page, both the devices page and the page within it are reported;
        // with the devices page current already, just the inner one is. The exchange empties the
        // recorder's own list, so the next check sees only what is added later.
        QCOMPARE(std::exchange(views, {}), split("deviceAccess allDevices"));
        window.taps.onPageTap(AppPages::DeviceAccess);
        QCOMPARE(std::exchange(views, {}), split("allDevices"));
        // With false the page still opens, but nothing is reported.
        window.taps.onPageTap(AppPages::TestFeatures, false);
        QCOMPARE(window.navigation.currentPage(), AppPages::TestFeatures);
        QCOMPARE(views, QStringList());
    }

    // Each page within the devices page has its own selection, and the list is narrowed to it.
    void narrowsTheDevicesToThePage()
    {
        FakeHost host;
        TestMainWindow window(host);
        window.signIn();
        window.pushScopes({scopeMap("team:1", {{"maxSessions", 2}}), scopeMap("org")});
        // Favorites has its folder chosen before any page is opened, so the checks below show on
        // which page it is used.
        window.favorites.updateSelected("folder");
        // Opens a page and returns the filters sent for it, in order: scope and group joined by a
        // slash, then the label. So "org/" is a scope without a group, and "/" is neither.
        const auto filters = [&](DAExtraPages::Page page) {
            host.calls.clear();
            window.taps.onDaExtraPageTap(page);
            QStringList sent;
            for (const FakeHost::Call &call : host.take(TestMainWindow::deviceChannel)) {
                if (call.method == "filterByScopeAndGroup")
                    sent.append(call.argument.toStringList().join('/'));
                else if (call.method == "filterByLabel")
                    sent.append(call.argument.toString());
            }
            return sent;
        };
        // The label is sent even when it is empty; otherwise the folder from Favorites could stay
        // in force on the page opened after it.
        QCOMPARE(filters(DAExtraPages::Org), QStringList({"org/", ""}));
        QVERIFY(!window.devices.showConcurrentSessions());
        QCOMPARE(filters(DAExtraPages::Groups), QStringList({"/", ""}));
        QVERIFY(window.devices.showConcurrentSessions());
        window.scopes.selectScope("team:1", "group");
        // The group just selected doesn't carry over to this page, and neither do the concurrent
        // sessions.
        QCOMPARE(filters(DAExtraPages::Favorites), QStringList({"/", "folder"}));
        QVERIFY(!window.devices.showConcurrentSessions());
        // Back on Groups, the selection made before the visit to Favorites is sent again.
        QCOMPARE(filters(DAExtraPages::Groups), QStringList({"team:1/group", ""}));
        QCOMPARE(filters(DAExtraPages::AllDevices), QStringList({"/", ""}));
        QCOMPARE(window.navigation.currentPage(), AppPages::DeviceAccess);
    }
};

TEST_CASE(SideBarTest)
#include "SideBarTest.moc"
