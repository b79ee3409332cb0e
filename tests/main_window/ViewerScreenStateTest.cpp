/*
 * Tests the state behind the main window: which page is current, whether the frame is there, which
 * routes lie open and what the host is told about focus. Each test puts a Started window around
 * its own fake host, pushes messages before or after draw(), and reads the navigation and the
 * routes. The order matters, since a message that comes before the first frame belongs to the
 * start, while a later one meets a running window.
 */
#include "TestMainWindow.h"

#include "platform/window/WindowAdaptor.h"
#include "shell/base/FeatureFlags.h"
#include "support/TestCase.h"

#include <QQuickWindow>

namespace {

const QString windowChannel = QStringLiteral("com.ostrane.viewer/abWindow");

// The window up to its first frame.
struct Started : TestMainWindow
{
    explicit Started(FakeHost &host) : TestMainWindow(host) {}

    // Nothing here shows the window, so the signal of its first frame is emitted by hand.
    // Processing events then delivers what was queued in response.
    void draw()
    {
        state.initState(window, account.window, false);
        emit window.frameSwapped();
        QCoreApplication::processEvents();
    }
    // Counts what lies open over the current page, such as the sign-in page.
    int openPages() const { return routes.rowCount(); }

    // Hides the TestWindow of the same name in the base struct. As a member of the derived struct
    // it is destroyed before the models there.
    QQuickWindow window;
};

} // namespace

class ViewerScreenStateTest : public QObject
{
    Q_OBJECT

private slots:
    void followsTheAccountFromASignedOutStart()
    {
        FakeHost host;
        Started main(host);
        main.pushAccount("signInChanged", 0);
        // At the start the frame is there although nobody is signed in; after signOut() below it
        // is gone.
        QVERIFY(main.state.hasFrame());
        main.draw();
        QCOMPARE(main.state.page().fileName(), "Home.qml");
        QCOMPARE(main.openPages(), 1);
        // No QML page is running that could close itself, so the tests take its route away by
        // hand.
        main.routes.removeRoute(AppRoutes::SignIn);

        main.account.model.start();
        main.account.model.startEmailPwd();
        // Two calls in one sign-in must not open two pages.
        QCOMPARE(main.openPages(), 1);
        main.signIn();
        main.routes.removeRoute(AppRoutes::SignIn);
        main.navigation.setCurrentPage(AppPages::Fern);
        // News about an account that is signed in already is no new sign-in, so the page stays.
        main.pushAccount("updatePopover", QVariantMap());
        QCOMPARE(main.navigation.currentPage(), AppPages::Fern);

        main.signOut();
        QCOMPARE(main.navigation.currentPage(), AppPages::Home);
        QVERIFY(!main.state.hasFrame());
        QCOMPARE(main.openPages(), 1);
    }

    void aFirstSignInOpensTheOrganisationOnce()
    {
        FakeHost host;
        Started main(host);
        main.draw();
        host.push("com.ostrane.dazozev/setupFlowSignInChannel", "firstTimeSignIn", true);
        main.pushAccount("signInSignedIn", QVariantList{"Vav", "Vav", {}, "vav@example.com", 5});
        main.pushAccount("signInAllTeamsListed", QVariantList{true, false});
        QCOMPARE(main.navigation.currentPage(), AppPages::DeviceAccess);
        QCOMPARE(main.navigation.daExtraPage(), DAExtraPages::Org);

        main.navigation.setCurrentPage(AppPages::Home);
        // The first sign-in has been dealt with, so another list of teams must not turn the page
        // again.
        main.listTeams(true);
        QCOMPARE(main.navigation.currentPage(), AppPages::Home);
    }

    // Once, after a sign-in on a computer that doesn't belong to the account yet.
    void asksWhetherTheComputerMayBeReached()
    {
        FeatureFlags::init({"hasInbound"});
        FakeHost host;
        Started main(host);
        main.draw();
        const QString setUp = QStringLiteral("com.ostrane.dazozev/setupFlowChannel");
        // start() marks a sign-in that somebody began here. The route of the sign-in page is
        // removed at the end, so openPages() counts just the question.
        const auto signInFromThePage = [&] {
            main.account.model.start();
            main.signIn();
            main.routes.removeRoute(AppRoutes::SignIn);
        };
        main.routes.removeRoute(AppRoutes::SignIn);
        QCOMPARE(main.openPages(), 0);
        signInFromThePage();
        // The host hasn't said yet whether the computer has joined, so nothing is asked.
        QCOMPARE(main.openPages(), 0);
        host.push(setUp, "setCompletedJoinDevice", false);
        // Together with the one in the lambda this makes two starts for one sign-in, and the
        // question must still come once.
        main.account.model.start();
        signInFromThePage();
        QCOMPARE(main.openPages(), 1);

        // What the first account had open isn't the next one's.
        main.signOut();
        main.routes.removeRoute(AppRoutes::SignIn);
        // Signing out closed the question, and the sign-in page that took its place was removed
        // just above.
        QCOMPARE(main.openPages(), 0);
        signInFromThePage();
        QCOMPARE(main.openPages(), 1);
        // Once the computer has joined, the open question goes by itself.
        host.push(setUp, "setCompletedJoinDevice", true);
        QCOMPARE(main.openPages(), 0);
        FeatureFlags::init({});
    }

    // Which has no home page. Only its start turns the page, not whatever the host says later.
    void aConsoleAccountBeginsWithTheOrganisation()
    {
        FakeHost host;
        Started main(host);
        // Signed in before the first frame, so the start itself has to choose the page.
        main.signInToConsole();
        main.draw();
        QCOMPARE(main.navigation.currentPage(), AppPages::DeviceAccess);
        QCOMPARE(main.navigation.daExtraPage(), DAExtraPages::Org);
        main.navigation.setCurrentPage(AppPages::AppSettings);
        main.pushConsole("showManualSessionRefresh", true);
        QCOMPARE(main.navigation.currentPage(), AppPages::AppSettings);
    }

    void leavesAPageThatTheAccountLoses()
    {
        FakeHost host;
        Started main(host);
        main.signIn();
        main.listTeams(true);
        main.draw();
        QCOMPARE(main.openPages(), 0);
        main.navigation.setCurrentPage(AppPages::CodeDazozev);
        // A repeated list with teams changes nothing. The one without them takes CodeDazozev away,
        // and the page falls back to Home.
        main.listTeams(true);
        QCOMPARE(main.navigation.currentPage(), AppPages::CodeDazozev);
        main.listTeams(false);
        QCOMPARE(main.navigation.currentPage(), AppPages::Home);
    }

    // The host lists an account's teams when it has them, often after the window has come up.
    void keepsThePageThatItStartedWith()
    {
        FakeHost host;
        Started main(host);
        // This page needs teams, which aren't known between signIn() and listTeams(). It has to be
        // kept through that gap instead of giving way to Home.
        host.push("com.ostrane.dazozev/appNavigationCh", "setInitialPage", "codeDazozev");
        main.draw();
        main.signIn();
        QCOMPARE(main.navigation.currentPage(), AppPages::CodeDazozev);
        main.listTeams(true);
        QCOMPARE(main.navigation.currentPage(), AppPages::CodeDazozev);
    }

    void opensAnotherPageThanOneThatIsNotInstalled()
    {
        FakeHost host;
        Started main(host);
        // The hasInbound flag isn't set in this test, so the page asked for isn't on offer.
        host.push("com.ostrane.dazozev/appNavigationCh", "setInitialPage", "inboundSettings");
        main.draw();
        QCOMPARE(main.navigation.currentPage(), AppPages::Home);
    }

    void tellsTheHostOfItsFocus()
    {
        FakeHost host;
        Started main(host);
        main.draw();
        using Calls = QList<FakeHost::Call>;
        // The first frame alone reports the focus, before any event from the window.
        QCOMPARE(host.take(windowChannel), Calls({{windowChannel, "focusChanged", true}}));
        for (const char *event : {"blur", "focus", "close"})
            host.push(WindowAdaptor::channel, event);
        QCOMPARE(host.take(windowChannel),
                 Calls({{windowChannel, "focusChanged", false},
                        {windowChannel, "focusChanged", true},
                        {windowChannel, "windowClosed", {}}}));
        // The home page is recorded once, although the window has had the focus twice.
        QCOMPARE(main.account.analytics.views, QStringList("home"));
        main.account.analytics.openView("recording");
        // Getting the focus back must not record the home page over a view that was opened in the
        // meantime.
        main.state.onWindowFocus();
        QCOMPARE(main.account.analytics.views.last(), "recording");
    }
};

TEST_CASE(ViewerScreenStateTest)
#include "ViewerScreenStateTest.moc"
