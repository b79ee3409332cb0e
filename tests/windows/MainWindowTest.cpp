#include "support/HostProgram.h"
#include "support/ScriptedHost.h"
#include "support/TestCase.h"

class MainWindowTest : public QObject
{
    Q_OBJECT

private slots:
    void theHostLearnsWhereThePersonIs()
    {
        const QString pages = QStringLiteral("com.ostrane.dazozev/appNavigationCh");
        ScriptedHost host({"isAb", "hasInbound"});
        host.answer(QStringLiteral("com.ostrane.dazozev/startApp"), QStringLiteral("startApp"));
        host.start();
        QVERIFY(host.waitFor(QStringLiteral("willStartApp")));
        host.push(pages, QStringLiteral("setInitialPage"), QStringLiteral("myDevice"));
        QVERIFY(host.waitFor(QStringLiteral("focus")));
        // Before it knows of an account, the window shows nothing around its pages.
        QCOMPARE(host.state(QStringLiteral("sideBarHomeButton")), QStringLiteral("shown 0\n"));
        const QString account = QStringLiteral("com.ostrane.dazozev/signInChannel");
        host.push(account, QStringLiteral("signInSignedIn"), QVariantList{"Ada Ek", "Ada", "Ek", "ada@example.com"});
        host.push(account, QStringLiteral("signInAllTeamsListed"), QVariantList{true, true});

        QVERIFY(host.tap(QStringLiteral("sideBarHomeButton")));
        QVERIFY(host.tap(QStringLiteral("sideBarSettingsButton")));
        QStringList visited;
        for (const FakeHost::Call &call : host.take(pages))
            visited.append(call.argument.toString());
        QCOMPARE(visited, (QStringList{"myDevice", "home", "appSettings"}));
        QVERIFY(!host.state(QStringLiteral("homePage")).startsWith(u"shown 1"));
    }

    // Such as why a link didn't lead anywhere.
    void aHiddenWindowKeepsWhatItIsTold()
    {
        ScriptedHost host({"isAb", "hidden"});
        host.answer(QStringLiteral("com.ostrane.dazozev/startApp"), QStringLiteral("startApp"));
        host.start();
        QVERIFY(host.waitFor(QStringLiteral("willStartApp")));
        host.push(QStringLiteral("com.ostrane.dazozev/appNavigationCh"), QStringLiteral("setInitialPage"),
                  QStringLiteral("home"));
        QVERIFY(host.waitFor(QStringLiteral("setMinSize")));
        host.push(QStringLiteral("com.ostrane.dazozev/uriDazozev"), QStringLiteral("showAccessDeniedError"));
        host.push(QStringLiteral("com.ostrane.dazozev/abAppCh"), QStringLiteral("fg"));
        QVERIFY(host.tap(QStringLiteral("dialogYesButton")));
    }

    void anAccountTakesItsDialogsAlong()
    {
        HostProgram host;
        host.start();
        host.write("press sideBarDeviceAccessButton\npress gridDeviceItem_1.gridDeviceName.menuButton\n"
                   "press contextMenuProperties\nwait 300\nstate deviceSettingsCloseButton\n"
                   "push com.ostrane.dazozev/signInChannel signInSignedOut\nwait 600\n"
                   "state deviceSettingsCloseButton\nquit\n");
        QCOMPARE(host.waitForEnd(), 0);
        const QString console = host.console();
        QVERIFY2(console.indexOf(u"shown 1") >= 0 && console.indexOf(u"shown 0") > console.indexOf(u"shown 1"),
                 qPrintable(console));
    }

    // Whatever page opens over the window.
    void aPromptThatTheHostWaitsForStaysInFront()
    {
        HostProgram host;
        host.start();
        host.write("press sideBarHomeButton\nmaster-password\nwait 300\n"
                   "push com.ostrane.dazozev/signInChannel signInSignedOut\nwait 600\n"
                   "text masterPasswordField wrong\npress masterPasswordOkButton\nwait 600\n"
                   "state masterPasswordError\nquit\n");
        QCOMPARE(host.waitForEnd(), 0);
        QVERIFY2(host.console().contains(u"shown 1"), qPrintable(host.console()));
    }

    void theBundledHostOperatesIt()
    {
        HostProgram host;
        host.start();
        // The first press waits for the window, the second for what the first one opens.
        host.write("press sideBarDeviceAccessButton\npress sideBarFavoritesButton\n"
                   "state sideBarDeviceAccessButton\nquit\n");
        QCOMPARE(host.waitForEnd(), 0);
        QVERIFY(host.console().contains(u"shown 1\nenabled 1\n"));
    }
};

TEST_CASE(MainWindowTest)
#include "MainWindowTest.moc"
