#include "platform/window/WindowAdaptor.h"
#include "support/TestAccount.h"
#include "support/TestCase.h"

#include <QSignalSpy>

namespace {

const QString signIn = QStringLiteral("com.ostrane.dazozev/signInChannel");
const QString signInRequests = QStringLiteral("com.ostrane.dazozev/signInCbChannel");
const QString setUpFlow = QStringLiteral("com.ostrane.dazozev/setupFlowSignInChannel");
const QString kel = QStringLiteral("com.ostrane.dazozev/kelSignInChannel");
const QString invitations = QStringLiteral("com.ostrane.dazozev/inviteUsersC2D");
const QString kelRequests = QStringLiteral("com.ostrane.dazozev/kelSignInCb");

using Mode = SignInModel::SignInMode;
using State = SignInModel::SignInState;
using Page = SignInModel::SignInPage;

QVariantMap factor(const char *type, const char *id, const QVariant &backupDigits = {})
{
    return {{"type", type}, {"id", id}, {"backupDigits", backupDigits}};
}

} // namespace

class SignInModelTest : public QObject
{
    Q_OBJECT

private slots:
    void theHostSaysWhetherAnybodyIsSignedIn()
    {
        FakeHost host;
        TestAccount account(host);
        SignInModel &model = account.model;
        QVERIFY(!model.signInSettled() && !model.isSignedIn());

        host.push(signIn, "signInChanged", 1);
        QVERIFY(model.signInSettled() && model.isSignedIn());
        host.push(signIn, "signInSignedIn", QVariantList{"Vav", "Vav", {}, "vav@example.com"});
        host.push(signIn, "signInChanged", 3);
        QVERIFY(model.signInSettled() && model.isSignedIn());
        host.push(signIn, "signInChanged", 0);
        QVERIFY(model.signInSettled() && !model.isSignedIn() && !model.hasUser());

        const FakeHost::Reply reply = host.push(signIn, "signInChanged", 7);
        QVERIFY(!reply.error.isEmpty());
        QVERIFY(!model.isSignedIn());

        // The console's account isn't the cloud's to sign out.
        host.push(kel, "signedIn", QVariantList{"Vav Radudevu", "Vav", "Radudevu", "vav@example.com"});
        host.push(signIn, "signInChanged", 0);
        QVERIFY(model.isSignedIn() && model.isKelSignedIn());
    }

    void aSignInGoesFromThePasswordToTheAccount()
    {
        FakeHost host;
        TestAccount account(host);
        SignInModel &model = account.model;
        model.start();
        QVERIFY(host.calls.isEmpty());
        QCOMPARE(model.mode(), Mode::SignIn);

        model.startEmailPwd();
        model.beginSignIn("vav@example.com", "secret");
        QCOMPARE(host.take(signInRequests).value(0).argument,
                 QVariant(QVariantList{"vav@example.com", "secret", true}));
        QCOMPARE(model.state(), State::Processing);
        model.startSso();
        QCOMPARE(model.mode(), Mode::EmailPwd);

        host.push(signIn, "signInSecondFactorsRequired",
                  QVariantMap{{"factors", QVariantList{factor("TOTP", "a"), factor("BACKUP_CODES", "b", 8)}}});
        QCOMPARE(model.page(), Page::ChooseFactor);
        QCOMPARE(model.state(), State::Idle);
        model.selectFactor(1);
        QCOMPARE(model.selectedFactor().backupDigits, 8);
        model.continueSignInFactor("12345678");
        QCOMPARE(host.take(signInRequests).value(0).argument, QVariant(QVariantList{"b", "12345678"}));

        host.push(signIn, "signInSignedIn", QVariantList{"Vav", "Vav", {}, "vav@example.com"});
        QVERIFY(model.isSignedIn() && model.signInSettled());
        QCOMPARE(model.mode(), Mode::None);
        QCOMPARE(model.user(), (User{"V", "vav@example.com", "Vav", "Vav"}));
    }

    void aFirstSignInWaitsForTheTeams()
    {
        FakeHost host;
        TestAccount account(host);
        SignInModel &model = account.model;
        host.push(setUpFlow, "firstTimeSignIn", true);
        host.push(signIn, "signInSignedIn", QVariantList{"Vav", "Vav", "Radudevu", "vav@example.com", 30});
        QCOMPARE(model.mode(), Mode::OtherInProgress);
        QCOMPARE(model.inProgressTimeout(), 30);
        QVERIFY(!model.isSignedIn());

        host.push(signIn, "signInAllTeamsListed", QVariantList{true, true});
        QVERIFY(model.isSignedIn() && model.firstTimeSignIn() && !model.openOrgDevices);
        host.push(signIn, "signInAllTeamsListed", QVariantList{true, false});
        QVERIFY(model.hasEnterpriseUxTeams() && !model.firstTimeSignIn());
        QVERIFY(model.openOrgDevices && model.skipSetUpFlow);
    }

    void signingOutLeadsBackToSigningIn()
    {
        FakeHost host;
        TestAccount account(host);
        SignInModel &model = account.model;
        host.push(signIn, "signInSignedIn", QVariantList{"Vav", "Vav", "Radudevu", "vav@example.com"});
        model.signOut();
        QCOMPARE(host.methods(signInRequests), QStringList{"signOut"});
        host.push(signIn, "signInSignedOut");
        QVERIFY(!model.isSignedIn() && !model.signInSettled() && !model.hasUser());
        QCOMPARE(model.mode(), Mode::SignIn);

        // A screen that is up stays.
        model.startEmailPwd();
        host.push(signIn, "signInSignedOut");
        QCOMPARE(model.mode(), Mode::EmailPwd);

        host.push(kel, "signedIn", QVariantList{"Vav", {}, {}, "vav@example.com"});
        QCOMPARE(model.user().initials, QString());
        model.signOut();
        QCOMPARE(host.methods(kelRequests), QStringList{"signOut"});
        host.push(kel, "newPasswordRequired");
        host.push(kel, "signedOut");
        QVERIFY(!model.isSignedIn() && !model.isKelSignedIn() && !model.kelPasswordWanted());
        QCOMPARE(model.mode(), Mode::SignIn);
    }

    // Nothing of the first account may be seen by the second.
    void anAccountTakesEverythingWithIt()
    {
        FakeHost host;
        TestAccount account(host);
        SignInModel &model = account.model;
        model.beginSignIn("vav@example.com", "secret");
        host.push(signIn, "signInSignedIn", QVariantList{"Vav", "Vav", "Radudevu", "vav@example.com"});
        host.push(signIn, "updatePopover", QVariantMap{{"condition", "Vav's card has expired"}});
        host.push(signIn, "signInAllTeamsListed", QVariantList{true, false});
        host.push(invitations, "abilities", QVariantMap{{"canAddDevices", true}});
        host.push(invitations, "teamsForInvites", QVariantList{QVariantMap{{"id", "1"}, {"name", "Vav's team"}}});
        QVERIFY(account.module.invitations.canAddDevices() && !account.module.invitations.canInviteUsers());
        QCOMPARE(account.module.invitations.teams(), (QList<InviteTeam>{{"1", "Vav's team"}}));

        host.push(signIn, "signInSignedOut");
        QVERIFY(!model.hasUser() && model.email().isEmpty() && model.popoverData().condition.isEmpty());
        QVERIFY(!model.hasListedTeams() && !model.hasEnterpriseUxTeams());
        QVERIFY(account.module.invitations.teams().isEmpty() && !account.module.invitations.canAddDevices());
    }

    void theConsoleAnswersInItsOwnTime()
    {
        FakeHost host;
        TestAccount account(host);
        SignInModel &model = account.model;
        host.answer(kelRequests, "beginSignIn");
        host.answer(kelRequests, "changePassword");
        model.start();
        model.kelBeginSignIn("vav", "secret");
        QCOMPARE(host.take(kelRequests).value(0).argument, QVariant(QVariantList{"vav", "secret"}));
        QCOMPARE(model.state(), State::Processing);
        host.push(kel, "signInFailed", "Wrong password");
        QCOMPARE(model.state(), State::Error);
        QCOMPARE(model.errorText(), "Wrong password");

        // An outcome that overtakes the answer to the request stands.
        host.hold(kelRequests, "beginSignIn");
        model.kelBeginSignIn("vav", "secret");
        QCOMPARE(model.state(), State::Error);
        host.push(kel, "newPasswordRequired");
        host.release();
        QCOMPARE(model.state(), State::Idle);
        QVERIFY(model.kelPasswordWanted() && model.errorText().isEmpty());

        host.take(kelRequests);
        host.hold(kelRequests, "changePassword");
        model.kelChangePassword("new secret");
        model.kelChangePassword("new secret");
        QCOMPARE(host.take(kelRequests), (QList<FakeHost::Call>{{kelRequests, "changePassword", "new secret"}}));
        host.release();
        QCOMPARE(model.state(), State::Processing);
        host.push(kel, "passwordChangeFailed", "Too simple");
        QVERIFY(model.kelPasswordWanted());
        model.kelChangePassword("newer secret");
        QCOMPARE(host.methods(kelRequests), QStringList{"changePassword"});
        host.push(kel, "closePasswordDialog");
        QVERIFY(!model.kelPasswordWanted());

        // Without the form, the window is there to sign in again.
        host.push(kel, "closeSignInDialog");
        QVERIFY(model.signInSettled());
        QCOMPARE(model.mode(), Mode::None);
        host.refuse(kelRequests, "beginSignIn", "no");
        model.start();
        model.kelBeginSignIn("vav", "secret");
        QCOMPARE(model.state(), State::Idle);
    }

    void singleSignOnCanStartByItself()
    {
        FakeHost host;
        TestAccount account(host);
        SignInModel &model = account.model;
        host.push(signIn, "setSsoState", QVariantList{true, true});
        model.start();
        QCOMPARE(host.take(signInRequests), (QList<FakeHost::Call>{{signInRequests, "beginSignInSso", {}}}));
        QCOMPARE(model.mode(), Mode::SsoAuth);
        QCOMPARE(model.state(), State::Processing);
    }

    void failuresAreShownWhereTheUserCanTryAgain()
    {
        FakeHost host;
        TestAccount account(host);
        SignInModel &model = account.model;
        model.signingInViaPortal(true);
        host.push(signIn, "signInFailed", QVariantMap{{"error", "No such account"}});
        QCOMPARE(model.mode(), Mode::SignIn);
        QCOMPARE(model.state(), State::Error);
        QCOMPARE(model.errorText(), "No such account");
        QCOMPARE(account.analytics.events, QStringList{"signInFailed"});

        // So is a request that the host doesn't even take, unless people have left by then.
        host.refuse(signInRequests, "beginSignIn", "Not now");
        model.startEmailPwd();
        model.beginSignIn("vav@example.com", "secret");
        QCOMPARE(model.errorText(), "Not now");
        host.hold(signInRequests, "beginSignIn");
        model.beginSignIn("vav@example.com", "secret");
        model.cancelSignIn();
        host.release();
        QCOMPARE(model.state(), State::Idle);

        host.push(signIn, "signInTimedOut");
        QVERIFY(!model.errorText().isEmpty() && model.errorText() != "No such account");
        model.startSso();
        QCOMPARE(model.errorText(), QString());

        // The page that waits for a link to be clicked could only wait on.
        host.push(signIn, "signInSecondFactorsRequired",
                  QVariantMap{{"factors", QVariantList{factor("DEVICE_AUTH", "d")}}});
        QCOMPARE(model.page(), Page::DeviceAuth);
        host.push(signIn, "signInFailed", QVariantMap{{"error", {}}});
        QCOMPARE(model.page(), Page::SignIn);
        QCOMPARE(model.state(), State::Error);

        host.push(setUpFlow, "autoSignInError");
        QVERIFY(model.hasAutoSignInError());
        // The next one is told anew, wherever the first stands by now.
        bool wasTaken = false;
        connect(&model, &SignInModel::changed, this, [&] { wasTaken = wasTaken || !model.hasAutoSignInError(); });
        host.push(setUpFlow, "autoSignInError");
        QVERIFY(wasTaken && model.hasAutoSignInError());
        model.autoSignInErrorClosed();
        QVERIFY(!model.hasAutoSignInError());
        QCOMPARE(model.mode(), Mode::SignIn);
    }

    void theHostCanBringTheWindowToTheFront()
    {
        FakeHost host;
        TestAccount account(host);
        host.answer(WindowAdaptor::channel, "restore");
        host.push(setUpFlow, "bringToForeground");
        QStringList commands;
        for (const FakeHost::Call &call : std::as_const(host.calls))
            commands.append(call.method);
        QCOMPARE(commands, (QStringList{"restore", "focus"}));
    }

    void aMalformedPushChangesNothing()
    {
        FakeHost host;
        TestAccount account(host);
        SignInModel &model = account.model;
        host.push(setUpFlow, "firstTimeSignIn", true);
        QSignalSpy changed(&model, &SignInModel::changed);

        const struct
        {
            QString channel;
            const char *method;
            QVariant argument;
        } pushes[] = {
            {signIn, "setSsoState", QVariantList{true, 1}},
            {signIn, "signInFailed", QVariantMap{{"error", 5}}},
            {signIn, "signInSecondFactorsRequired",
             QVariantMap{{"factors", QVariantList{factor("TOTP", "a"), factor("PIGEON", "b")}}}},
            {signIn, "signInChanged", "1"},
            {signIn, "signInSignedIn", QVariantList{"Vav", "Vav", "Radudevu"}},
            // The first time, how long to wait comes with it.
            {signIn, "signInSignedIn", QVariantList{"Vav", "Vav", "Radudevu", "vav@example.com"}},
            {signIn, "signInAllTeamsListed", QVariantList{true}},
            {signIn, "updatePopover", "show"},
            {setUpFlow, "firstTimeSignIn", "no"},
            {kel, "signedIn", "Vav"},
            {kel, "signedIn", QVariantList{"Vav", {}, {}}},
            {kel, "showManualSessionRefresh", 1},
        };
        for (const auto &push : pushes) {
            const FakeHost::Reply reply = host.push(push.channel, push.method, push.argument);
            QVERIFY2(!reply.error.isEmpty(), push.method);
        }
        QCOMPARE(changed.count(), 0);
        QVERIFY(!model.hasUser() && model.factors().isEmpty() && model.firstTimeSignIn());
        QCOMPARE(model.mode(), Mode::None);
    }

    void aRefusedPushSaysWhatWasExpected()
    {
        FakeHost host;
        TestAccount account(host);
        const struct
        {
            QString channel;
            const char *method;
            QVariant argument;
            const char *error;
        } pushes[] = {
            {setUpFlow, "firstTimeSignIn", "no", "setFirstTimeSignIn expected bool, got String"},
            {setUpFlow, "firstTimeSignIn", {}, "setFirstTimeSignIn expected bool, got Null"},
            {kel, "signedIn", "Vav", "kelSignedIn expected List, got String"},
            {kel, "signedIn", QVariantList{"Vav", {}, 5},
             "kelSignedIn expected List<String> with length 4, got [Vav, null, 5]"},
            {kel, "signInFailed", 1, "kelSignInFailed expected String, got int"},
            {kel, "passwordChangeFailed", true, "kelPasswordChangeFailed expected String, got bool"},
        };
        for (const auto &push : pushes)
            QCOMPARE(host.push(push.channel, push.method, push.argument).error, push.error);
    }

    void initialsAreWhatAPersonCallsACharacter()
    {
        QCOMPARE(SignInModel::getAccountInitials("Vav", "Radudevu"), "VR");
        QCOMPARE(SignInModel::getAccountInitials("", "radudevu"), "r");
        const QString wave = QString::fromUtf8("\xF0\x9F\x91\x8B\xF0\x9F\x8F\xBD");
        QCOMPARE(SignInModel::firstCharacter(wave + "x"), wave);
    }
};

TEST_CASE(SignInModelTest)
#include "SignInModelTest.moc"
