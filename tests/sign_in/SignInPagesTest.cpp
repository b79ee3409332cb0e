#include "account/AccountModule.h"
#include "sign_in/SignInModule.h"
#include "support/QmlScene.h"
#include "support/TestCase.h"
#include "support/WindowHost.h"

namespace {

const QString account = QStringLiteral("com.ostrane.dazozev/signInChannel");
const QString requests = QStringLiteral("com.ostrane.dazozev/signInCbChannel");
const QString console = QStringLiteral("com.ostrane.dazozev/kelSignInChannel");
const QString consoleRequests = QStringLiteral("com.ostrane.dazozev/kelSignInCb");
const QString setUp = QStringLiteral("com.ostrane.dazozev/setupFlowChannel");

// QML finds the models in the window's registry, so there is one set for all tests.
struct Models
{
    MainShellModule shell{windowParts()};
    AccountModule account{windowParts()};
    MyDeviceModule myDevice{windowParts(), shell};
    SettingsModule settings{windowParts()};
    MainSettingsModule settingsPages{windowParts(), windowShell(), shell, myDevice, settings};
    SignInModule signIn{windowParts(), shell, account, settingsPages};
};

Models &models()
{
    static auto *const made = new Models;
    return *made;
}

QmlScene scene(const char *view)
{
    return QmlScene("import Ostrane.SignIn\n" + QByteArray(view) + " { width: 800; height: 500; focus: true }",
                    QSize(800, 500));
}

} // namespace

// Signing in as people do it, with keys and presses.
class SignInPagesTest : public QObject
{
    Q_OBJECT

private slots:
    void init()
    {
        models();
        windowHost().push(account, "signInSignedOut");
        models().account.signIn.start();
        windowHost().calls.clear();
    }

    // Also while the page is open.
    void theHostSaysWhetherTheComputerIsNew()
    {
        QmlScene page = scene("SignInLanding");
        for (const bool isNew : {true, false}) {
            windowHost().push(QStringLiteral("com.ostrane.dazozev/setupFlowSignInChannel"), "firstTimeSignIn", isNew);
            page.settle();
            // Whoever has no account yet gets one in the browser.
            const QString start = QStringLiteral("com.ostrane.dazozev/startSetupFlow");
            if (isNew)
                page.click("startFreeTrialBtn");
            else
                page.evaluate("startFreeTrialLink", "activated('')");
            QCOMPARE(windowHost().take(start).value(0).argument, QVariant(true));
            models().account.signIn.start();
            page.settle();
        }
        QCOMPARE(page.warnings(), QStringList());
    }

    void aPasswordLeavesItsFieldWhenItIsSent()
    {
        QmlScene page = scene("SignInPageWidget");
        models().account.signIn.startEmailPwd();
        page.settle();
        QCOMPARE(page.focused(), "signInUserNameTextField");
        page.type("vav@example.com");
        page.key(Qt::Key_Tab);
        QCOMPARE(page.focused(), "signInPasswordTextField");
        page.type("secret");
        page.key(Qt::Key_Return);
        QCOMPARE(windowHost().take(requests).value(0).argument,
                 QVariant(QVariantList{"vav@example.com", "secret", true}));
        QCOMPARE(page.property("signInPasswordTextField", "text"), QVariant(QString()));
        page.key(Qt::Key_Z, Qt::ControlModifier);
        QCOMPARE(page.property("signInPasswordTextField", "text"), QVariant(QString()));

        page.key(Qt::Key_Backtab);
        windowHost().push(account, "signInFailed", QVariantMap{{"error", "<b>No</b>"}});
        QCOMPARE(page.focused(), "signInPasswordTextField");
        QCOMPARE(page.property("signInErrorMsg", "text"), QVariant("<b>No</b>"));

        // A second factor keeps the address for those who come back.
        windowHost().push(account, "signInSecondFactorsRequired",
                          QVariantMap{{"factors", QVariantList{QVariant(QVariantMap{{"type", "TOTP"}, {"id", "t"}})}}});
        page.settle();
        QCOMPARE(page.focused(), "signInCodeInputField");
        page.enter("signInCodeInputField", "12a3456");
        QCOMPARE(page.property("signInCodeInputField", "text"), QVariant("123456"));
        page.click("signInContinueButton");
        windowHost().push(account, "signInFailed", QVariantMap{{"error", "No"}});
        QCOMPARE(page.focused(), "signInCodeInputField");
        page.key(Qt::Key_Escape);
        page.settle();
        QCOMPARE(page.property("signInUserNameTextField", "text"), QVariant("vav@example.com"));
        QCOMPARE(page.focused(), "signInPasswordTextField");
        page.key(Qt::Key_Escape);
        QCOMPARE(models().account.signIn.mode(), SignInModel::SignInMode::SignIn);
        QCOMPARE(page.warnings(), QStringList());
    }

    // Which the first page has itself.
    void theFormForAConsoleIsReadyToType()
    {
        FeatureFlags::init({QStringLiteral("kelSignInEnabled")});
        QmlScene page("import Ostrane.SignIn\nSignInPageWidget { width: 800; height: 500 }", QSize(800, 500));
        page.settle();
        page.type("vav");
        page.key(Qt::Key_Return);
        page.type("secret");
        page.key(Qt::Key_Return);
        QCOMPARE(windowHost().take(consoleRequests).value(0).argument, QVariant(QVariantList{"vav", "secret"}));
        FeatureFlags::init({});
    }

    void singleSignOnLeadsToTheFieldForACode()
    {
        QmlScene page = scene("SignInPageWidget");
        models().account.signIn.startSso();
        page.settle();
        windowHost().push(account, "signInSecondFactorsRequired",
                          QVariantMap{{"factors", QVariantList{QVariant(QVariantMap{{"type", "TOTP"}, {"id", "t"}})}}});
        page.settle();
        QCOMPARE(page.focused(), "signInCodeInputField");
        models().account.signIn.start();
        page.settle();
        QCOMPARE(page.warnings(), QStringList());
    }

    void theBrowserPageOffersAWayAroundIt()
    {
        QmlScene page = scene("SignInPageWidget");
        for (const bool signUp : {true, false}) {
            models().account.signIn.signingInViaPortal(signUp);
            page.settle();
            QVERIFY(page.find("signInInProgressCancelBtn") && !page.find("SignInViaPortalProgressRedirectBtn"));
            const bool isOffered =
                QTest::qWaitFor([&] { return page.find("SignInViaPortalProgressRedirectBtn") != nullptr; }, 2500);
            QCOMPARE(isOffered, !signUp);
            models().account.signIn.start();
            page.settle();
        }
        QCOMPARE(page.warnings(), QStringList());
    }

    void cancelSendsNothingAndSaveOnce()
    {
        windowHost().answer(consoleRequests, "changePassword");
        windowHost().push(console, "newPasswordRequired");
        QmlScene page("import Ostrane.SignIn\nItem { width: 800; height: 600\n"
                      "CredentialsFields { forConsole: true }\nKelPasswordDialog { visible: true } }",
                      QSize(800, 600));
        page.settle();
        QCOMPARE(page.focused(), "signInKelNewPwdTextFieldTextField");
        page.type("longenough");
        page.click("signInKelConfirmNewPwdTextField");
        page.type("longenough");
        page.key(Qt::Key_Tab);
        page.settle();
        QCOMPARE(page.focused(), "inputTextFieldShowTextButton");
        page.click("signInKelConfirmNewPwdTextField");
        page.click("signInKelNewPwdCancelBtn");
        page.settle();
        QVERIFY(windowHost().take(consoleRequests).isEmpty());

        page.click("signInKelConfirmNewPwdTextField");
        page.click("signInKelNewPwdContinueBtn");
        page.settle();
        QCOMPARE(windowHost().take(consoleRequests),
                 (QList<FakeHost::Call>{{consoleRequests, "changePassword", "longenough"}}));

        // What was refused isn't sent again by itself, and the form below stays out of it.
        windowHost().push(console, "passwordChangeFailed", "Too easy");
        page.click("signInKelNewPwdTextField");
        page.key(Qt::Key_Tab);
        page.settle();
        QCOMPARE(page.focused(), "signInKelConfirmNewPwdTextFieldTextField");
        QVERIFY(windowHost().take(consoleRequests).isEmpty());
        windowHost().push(console, "closePasswordDialog");
        QCOMPARE(page.warnings(), QStringList());
    }

    // Each of the two popups on the way gives the focus back.
    void theKeyboardFindsItsWayBackFromSigningOut()
    {
        windowHost().push(account, "signInSignedIn", QVariantList{"Vav", "Vav", QVariant(), "vav@example.com"});
        QmlScene page("import Ostrane.SignIn\nimport Ostrane.Widgets\n"
                      "Item { width: 600; height: 400; AccountButton { x: 500 } }",
                      QSize(600, 400));
        page.key(Qt::Key_Tab);
        QCOMPARE(page.focused(), "accountButton");
        page.key(Qt::Key_Return);
        page.key(Qt::Key_Tab);
        QCOMPARE(page.focused(), "accountPanelSignOut");
        page.key(Qt::Key_Return);
        page.settle();
        QVERIFY(page.find("signOutConfirmationDialog"));
        page.key(Qt::Key_Escape);
        page.settle();
        QCOMPARE(page.focused(), "accountButton");
        QVERIFY(page.property("accountButton", "visualFocus").toBool());

        // The question is about this account, not the next one. It comes once a second at most.
        QTest::qWait(1000);
        page.key(Qt::Key_Return);
        page.key(Qt::Key_Tab);
        page.key(Qt::Key_Return);
        page.settle();
        QVERIFY(page.find("signOutConfirmationDialog"));
        windowHost().push(account, "signInSignedOut");
        QTRY_VERIFY(!page.find("signOutConfirmationDialog"));
    }

    // Where nobody may connect, nobody's password is set. The next account is asked anew.
    void aComputerThatStaysClosedIsSetUpAsSuch()
    {
        SetUpFlowBloc &flow = models().signIn.setUp;
        windowHost().push(QStringLiteral("com.ostrane.dazozev/inviteUsersC2D"), "abilities",
                          QVariantMap{{"canAddDevices", false}});
        windowHost().push(account, "signInSignedIn", QVariantList{"Vav", "Vav", QVariant(), "vav@example.com"});
        QmlScene page = scene("SetupFlowDialog");
        page.enter("setUpPasswordField", "sixsix");
        page.click("setUpInboundSwitch");
        QVERIFY(page.find("setUpInboundOff") && !page.find("setUpPasswordField"));
        page.click("setUpConfirmBtn");
        QCOMPARE(windowHost().take(setUp), (QList<FakeHost::Call>{{setUp, "joinDeviceCompleted", {}}}));
        QVERIFY(!flow.allowInbound());
        windowHost().push(account, "signInSignedOut");
        QVERIFY(flow.allowInbound());
    }

    // Whoever may add computers has no switch, so what it said before doesn't count.
    void aPasswordThatIsAskedForIsChecked()
    {
        SetUpFlowBloc &flow = models().signIn.setUp;
        const QString abilities = QStringLiteral("com.ostrane.dazozev/inviteUsersC2D");
        windowHost().push(abilities, "abilities", QVariantMap{{"canAddDevices", false}});
        QmlScene page = scene("SetupFlowDialog");
        page.click("setUpInboundSwitch");
        QVERIFY(!flow.allowInbound() && !page.find("setUpPasswordField"));
        windowHost().push(abilities, "abilities", QVariantMap{{"canAddDevices", true}});
        page.settle();
        QVERIFY(!page.find("setUpInboundSwitch"));

        page.enter("setUpPasswordField", "five5");
        page.click("setUpConfirmBtn");
        QVERIFY(page.property("setUpPasswordField", "errorText").toString().contains(u'6'));
        QVERIFY(windowHost().take(setUp).isEmpty());
        page.enter("setUpPasswordField", "sixsix");
        QCOMPARE(page.property("setUpPasswordField", "errorText"), QVariant(QString()));
        page.click("setUpConfirmBtn");
        page.click("setUpConfirmBtn");
        QCOMPARE(windowHost().take(setUp),
                 (QList<FakeHost::Call>{{setUp, "joinDevice", QVariantList{"LumoAuth", "sixsix"}}}));
        windowHost().push(setUp, "setupFlowError");
        QVERIFY(!flow.isLoading() && !flow.passwordError().isEmpty());

        page.click("setUpUseSysAuthBtn");
        page.click("setUpUseSysAuthDialogCancelButton");
        QVERIFY(windowHost().take(setUp).isEmpty());
        // The next person has done nothing wrong yet.
        windowHost().push(setUp, "closeFlow");
        QCOMPARE(flow.passwordError(), QString());
        QCOMPARE(page.warnings(), QStringList());
    }
};

TEST_CASE(SignInPagesTest)
#include "SignInPagesTest.moc"
