/*
 * Drives the complete main window through a QML scene. Messages go in through the fake host, keys
 * and clicks through the scene, and results are read from named items and from the models behind
 * the window. One window and one scene serve all tests, so init() brings the account, teams,
 * connections, page and side bar back to a known state before each. The scene is made in
 * initTestCase(), which also hands its window to the state behind it, and is released in
 * cleanupTestCase().
 */
#include "TestMainWindow.h"

#include "shell/files/FilePicker.h"
#include "shell/host_services/PortalModel.h"
#include "shell/host_services/UriDazozevService.h"
#include "support/QmlScene.h"
#include "support/TestCase.h"
#include "support/WindowHost.h"
#include "widgets/dialogs/MsgBoxModel.h"

#include <QDirIterator>
#include <QQmlComponent>
#include <QRegularExpression>

#include <private/qqmlmetatype_p.h>

namespace {

// A process has one main window, which all tests look at.
TestMainWindow &mainWindow()
{
    // The object is not deleted, so it stays valid for every test and none of its destructors run
    // while the process exits.
    static auto *const window = new TestMainWindow(windowHost());
    return *window;
}

} // namespace

class MainWindowTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase()
    {
        main.signIn();
        // Pushed before the view exists, so the message has to be kept until initState() supplies
        // a window.
        main.host.push("com.ostrane.dazozev/setupFlowSignInChannel", "autoSignInError");
        m_view = std::make_unique<QmlScene>("import Ostrane.MainWindow\n DazozevApp {}", QSize(1000, 700));
        main.state.initState(m_view->window(), main.account.window, false);
        // The start goes on once a frame has been drawn, so one is asked for here even if nothing
        // else changes the picture.
        m_view->window().update();
        m_view->settle();
        // The host may have said so before there was a window to show it in.
        QCOMPARE(view().property("messageBody", "html"), "An error occured while trying to sign in via the portal");
    }

    void init()
    {
        main.signIn();
        main.listTeams(true);
        main.allowConnections(true, true);
        main.pushScopes({scopeMap("org")});
        main.navigation.setCurrentPage(AppPages::Home);
        // toggleCollapsed() flips the state, so it is called just when an earlier test left the
        // bar collapsed.
        if (main.sideBar.collapsed())
            main.sideBar.toggleCollapsed();
        main.sideBar.expand(ExpandableSidebarPage::None);
        // Parks the pointer away from the side bar, so that no hover left from the last test holds
        // a section open.
        view().moveTo({900, 600});
        view().settle();
    }

    // A QML warning fails the test during which it came up, even if that test's own checks passed.
    void cleanup() { QCOMPARE(view().warnings(), QStringList()); }
    void cleanupTestCase() { m_view.reset(); }

    // The failure message that initTestCase() left open has to be gone after the sign-in that
    // init() does.
    void tellsOfAFailedSignInThroughTheBrowser()
    {
        // Somebody has been signed in since.
        QTRY_VERIFY(!view().find("dialogYesButton"));

        // The sign-in page may have covered an earlier one.
        const auto fail = [this] { main.host.push("com.ostrane.dazozev/setupFlowSignInChannel", "autoSignInError"); };
        fail();
        fail();
        view().settle();
        // Two failures were pushed, yet one click has to settle both: nobody is signed in
        // afterwards, and one route is open.
        view().click("dialogYesButton");
        QVERIFY(!main.account.model.isSignedIn());
        QCOMPARE(main.routes.rowCount(), 1);
        main.signIn();
        QTRY_VERIFY(!view().find("dialogYesButton"));
    }

    void opensEveryPage()
    {
        // The greeting takes the second element of the sign-in message, the given name, and not
        // the full name in front of it.
        QCOMPARE(view().property("homePageTitleText", "text"), "Welcome, Vav");
        view().click("sideBarFernButton");
        QVERIFY(!view().find("homePageTitleText"));
        // The last one is for testers, who have more around it.
        for (int page = AppPages::Home; page < AppPages::TestFeatures; ++page) {
            // Nothing is compared in this loop. A page with a faulty binding shows up as a
            // warning, which cleanup() catches.
            main.navigation.setCurrentPage(AppPages::Page(page));
            view().settle();
        }
        // Comparing with false also fails if the property is missing, since an invalid variant
        // doesn't equal false. With toBool() it would pass.
        QVERIFY(view().property("sideBarHomeButton", "selected") == false);
    }

    // Some open only in a state that few computers are ever in.
    void hasNoViewThatCannotBeMade()
    {
        QDirIterator files(":/Ostrane", {"*.qml"}, QDir::Files, QDirIterator::Subdirectories);
        // Without this, an empty resource directory would let the loop pass with nothing checked.
        QVERIFY(files.hasNext());
        while (files.hasNext()) {
            // The iterator gives a path such as :/a/B.qml, and qrc in front makes it the URL
            // qrc:/a/B.qml. The component is compiled but not created, so the state that its view
            // needs doesn't matter.
            const QQmlComponent component(&view().engine(), QUrl("qrc" + files.next()));
            QVERIFY2(component.isReady(), qPrintable(component.errorString()));
        }
    }

    // Code that misspells the name of a type loads, and then finds nothing.
    void hasNoCodeThatNamesMissingTypes()
    {
        // Compiling all files first loads the modules they import, so their types are registered
        // before the names are collected.
        hasNoViewThatCannotBeMade();
        QSet<QString> known;
        for (const QString &type : QQmlMetaType::qmlTypeNames())
            known.insert(type.section('/', -1));
        QMultiMap<QString, QString> named;
        // What is removed before the search: line comments, strings in double quotes or backticks,
        // import lines, and the prefix T., so that T.Button.x is searched as Button.x. Two slashes
        // inside a double-quoted string are no comment here, because the match for the string
        // begins earlier.
        const QRegularExpression aside("//.*|\"[^\"\n]*\"|`[^`]*`|^import .*|\\bT\\.",
                                       QRegularExpression::MultilineOption);
        // Finds a capitalised name that is followed by a member and doesn't itself hang on
        // something: Theme.colorExt gives Theme, a.Theme.x gives nothing.
        const QRegularExpression name("(?<![\\w.])([A-Z]\\w*)\\.\\w");
        QDirIterator files(":/Ostrane", {"*.qml"}, QDir::Files, QDirIterator::Subdirectories);
        while (files.hasNext()) {
            QFile file(files.next());
            QVERIFY(file.open(QFile::ReadOnly));
            // A file's base name can be used as a type too. The names are judged after this loop,
            // since a file may name one that is read later.
            known.insert(files.fileInfo().baseName());
            const QString code = QString::fromUtf8(file.readAll()).remove(aside);
            for (const QRegularExpressionMatch &match : name.globalMatch(code))
                named.insert(match.captured(1), files.fileName());
        }
        // Guards against an expression that no longer matches anything, which would leave nothing
        // to check below.
        QVERIFY(named.contains("Theme"));
        for (const auto &[type, file] : named.asKeyValueRange())
            QVERIFY2(known.contains(type) || view().engine().globalObject().hasProperty(type),
                     qPrintable(file + " names " + type));
    }

    void showsNothingUntilItKnowsTheAccount()
    {
        QVERIFY(view().find("sideBarHomeButton"));
        // The tabs and the page have to go with the message itself, so nothing settles before the
        // next check.
        main.signOut();
        QVERIFY(!view().find("sideBarHomeButton") && !view().find("homePageTitleText"));
        // The sign-in page covers the window until somebody has signed in.
        view().settle();
        QCOMPARE(main.routes.rowCount(), 1);
        main.signIn();
        QCOMPARE(main.routes.rowCount(), 0);
        QVERIFY(view().find("sideBarHomeButton"));
        QVERIFY(!main.account.model.signInPageShown);
        // Who is there now can type a computer's name at once.
        QTRY_COMPARE(view().focused(), "searchOverlayDeviceSearchBar");

        // Where nobody is signing in, it goes by itself.
        main.routes.navigateTo(AppRoutes::SignIn);
        QTRY_COMPARE(main.routes.rowCount(), 0);
    }

    void theKeyboardReachesEveryControl()
    {
        // Starts at the root item, so that the tab order doesn't depend on what an earlier test
        // had focused.
        view().window().contentItem()->forceActiveFocus();
        QStringList order;
        // The limit of 40 ends the loop if the focus goes round without coming to the last tab.
        for (int i = 0; i < 40 && !order.contains("sideBarCollapseButton"); ++i) {
            view().key(Qt::Key_Tab);
            // Those of the page have tests of their own.
            if (view().focused().startsWith("sideBar"))
                order.append(view().focused());
        }
        // What the app bar has comes before.
        QVERIFY(order.contains("sideBarHomeButton"));
        QCOMPARE(order.sliced(order.indexOf("sideBarHomeButton")).join(u' '),
                 "sideBarHomeButton sideBarDeviceAccessButton sideBarCodeDazozevButton sideBarFernButton "
                 "sideBarSettingsButton sideBarHelpButton sideBarCollapseButton");
        // The loop stopped with the focus on the collapse button, so Space presses that one.
        view().key(Qt::Key_Space);
        QVERIFY(main.sideBar.collapsed());
    }

    void theLogoStandsWhereTheTabsDo()
    {
        // Scene coordinates allow a comparison whatever parents the items have.
        const auto left = [&] { return view().item("sideBarLogo").mapToScene({}).x(); };
        const auto homeTop = [&] { return view().item("sideBarHomeButton").mapToScene({}).y(); };
        QCOMPARE(left(), 20);
        QCOMPARE(homeTop(), 72);
        main.sideBar.toggleCollapsed();
        view().settle();
        QCOMPARE(left(), 24);
        QCOMPARE(homeTop(), 72);
    }

    void aCollapsedSectionOpensBesideItsTab()
    {
        main.sideBar.toggleCollapsed();
        view().hover("sideBarDeviceAccessButton");
        QTRY_VERIFY(view().find("sideBarFavoritesButton"));
        view().hover("sideBarFavoritesButton");
        // Resting on a page inside the section has to keep it open, although the pointer has left
        // the tab that opened it.
        QTest::qWait(500);
        view().click("sideBarFavoritesButton");
        QCOMPARE(main.navigation.daExtraPage(), DAExtraPages::Favorites);
        view().moveTo({900, 600});
        // The section stays for a moment after the pointer has left: it is still there after 150
        // ms and goes some time later.
        QTest::qWait(150);
        QVERIFY(view().find("sideBarFavoritesButton"));
        QTRY_VERIFY(!view().find("sideBarFavoritesButton"));

        // By keyboard, Right opens the section and focuses its first page, Tab moves to the second
        // and Space chooses it. Escape closes the section and gives the focus back to the tab.
        view().item("sideBarSettingsButton").forceActiveFocus(Qt::TabFocusReason);
        view().key(Qt::Key_Right);
        QCOMPARE(view().focused(), "sideBarApplicationSettingsButton");
        view().key(Qt::Key_Tab);
        view().key(Qt::Key_Space);
        QCOMPARE(main.navigation.currentPage(), AppPages::OutboundSettings);
        view().key(Qt::Key_Escape);
        QTRY_COMPARE(view().focused(), "sideBarSettingsButton");
    }

    void saysWhyATeamIsClosed()
    {
        main.navigation.setCurrentPage(AppPages::DeviceAccess);
        const auto title = [&](const QStringList &restrictions) {
            main.pushScopes({scopeMap("team:1", {{"restrictions", restrictions}})});
            return view().property("restrictedTeamTitle", "text").toString();
        };
        // A restriction that has no text of its own must not hide one that has: the second in the
        // list decides the title here. Alone, it leads to the general refusal.
        QCOMPARE(title({"other", "2FARequired"}), "2-step Verification Required");
        // Emptied first, so that the call counted below comes from the click.
        main.host.calls.clear();
        view().click("restrictedTeamLink");
        QCOMPARE(main.host.take("com.ostrane.viewer/portalUri").size(), 1);
        QCOMPARE(title({"other"}), "Access Denied");
        main.pushScopes({scopeMap("team:1")});
        QVERIFY(!view().find("restrictedTeamTitle"));
    }

    void theSearchPanelClosesByAClickBesideIt()
    {
        // With no servers in the answer, the panel shows its notice instead of results.
        main.host.answer("com.ostrane.viewer/searchMenu", "listServers", QVariantList());
        main.search.setSearchText("till 10");
        QVERIFY(view().item("searchNothingFound").isVisible());
        QCOMPARE(view().item("searchOverlay").mapRectToScene(view().item("searchOverlay").boundingRect()),
                 QRectF(253, 0, 403, 257));
        view().click("searchOverlayDeviceSearchBar");
        // A click inside the panel counts as part of the search: the panel stays open and the
        // field keeps the focus.
        view().click("searchNothingFound");
        QVERIFY(view().find("searchOverlay"));
        QCOMPARE(view().focused(), "searchOverlayDeviceSearchBar");
        // What lies below isn't pressed.
        view().click("sideBarFernButton");
        QVERIFY(!view().find("searchOverlay"));
        QVERIFY(view().focused() != "searchOverlayDeviceSearchBar");
        QCOMPARE(main.navigation.currentPage(), AppPages::Home);

        main.search.setSearchText("till");
        // The height depends on the text: 301 for this one against 257 for the one before. Taking
        // both connections away then closes the panel without a click.
        QCOMPARE(view().item("searchOverlay").height(), 301);
        main.allowConnections(false, false);
        QVERIFY(!view().find("searchOverlay"));
    }

    void theNextAccountSeesNothingOfTheLastOnesSearch()
    {
        main.host.answer("com.ostrane.viewer/searchMenu", "listServers", QVariantList());
        view().enter("searchOverlayDeviceSearchBar", "till");
        QVERIFY(view().find("searchOverlay"));
        // The window and its models are used again for the next account, so the text has to be
        // cleared in the model as well as the panel closed.
        main.signOut();
        main.signIn();
        QVERIFY(!view().find("searchOverlay"));
        QCOMPARE(main.search.searchText(), "");
    }

private:
    QmlScene &view() { return *m_view; }

    TestMainWindow &main = mainWindow();
    // Set between initTestCase() and cleanupTestCase(); view() dereferences it without a check.
    std::unique_ptr<QmlScene> m_view;
};

TEST_CASE(MainWindowTest)
#include "MainWindowTest.moc"
