/*
 * Checks the prompt models without any QML. Each case builds a fresh Fixture, pushes requests as
 * the host would, and works the form or the identity check by calling their methods. It then
 * compares the models' state with the calls that the fake host recorded. Taking the calls of a
 * channel also empties it, so a later comparison sees just what came since.
 */
#include "PromptModels.h"

#include "platform/window/WindowAdaptor.h"
#include "support/TestCase.h"

using Call = FakeHost::Call;
using Calls = QList<Call>;

class PromptModelsTest : public QObject
{
    Q_OBJECT

    // A window with a host of its own.
    struct Fixture : FakeHost, PromptModels
    {
        // FakeHost has to stay the first base, because PromptModels takes a reference to it while
        // being built. Without the cast, *this would fit the copy constructor of PromptModels as
        // well.
        Fixture() : PromptModels(static_cast<FakeHost &>(*this)) {}
    };

private slots:
    void sendsWhatWasTyped()
    {
        struct Case
        {
            QVariantMap request;
            // Null leaves the field as the request filled it, while "" stands for a user who
            // cleared it. The password works the same way.
            const char *typedName;
            const char *typedPassword;
            bool remember;
            const char *event;
            // Empty when the submission is held back and the prompt has to stay.
            QVariantList sent;
        };
        // A user of {} asks for a password alone, so the answer carries "" as the name. A user of
        // "" asks for a name too, and nothing is sent until there is one. A cleared name or a
        // missing password holds the answer back in the same way.
        const QList<Case> cases{
            {{}, nullptr, "secret", false, "submitWithUsername", {"anna", "secret", false}},
            {{}, "bert", "secret", true, "submitWithUsername", {"bert", "secret", true}},
            {{{"user", {}}}, nullptr, "secret", false, "submitWithNoUsername", {"", "secret", false}},
            {{{"user", {}}}, nullptr, "", false, "submitWithNoUsername", {}},
            {{{"user", ""}}, nullptr, "secret", false, "submitWithUsername", {}},
            {{}, "", "secret", false, "submitWithUsername", {}},
            {{}, nullptr, nullptr, false, "submitWithUsername", {}},
        };
        for (const Case &each : cases) {
            Fixture window;
            QVERIFY(window.askForPassword(each.request).answered);
            QCOMPARE(window.prompts.state(), DazozevionPromptBloc::UserPasswordPrompt);
            if (each.typedName)
                window.form.changeUsername(each.typedName);
            if (each.typedPassword)
                window.form.changePassword(each.typedPassword);
            window.form.changeRememberPassword(each.remember);
            window.form.submit();

            const bool isSent = !each.sent.isEmpty();
            // Built for each case, but compared only if something is to be sent; otherwise the
            // channel has to be empty.
            const Calls sent{{PromptModels::passwordAnswers, "userPswdEntered", each.sent}};
            QCOMPARE(window.host.take(PromptModels::passwordAnswers), isSent ? sent : Calls());
            // The event is recorded even when the submission is held back, so it tells of the
            // attempt and not of an answer.
            QCOMPARE(window.window.analytics.events.last(), QString(each.event));
            // Once the form has gone, nothing knows the password any more.
            QCOMPARE(window.prompts.state(),
                     isSent ? DazozevionPromptBloc::NoPrompt : DazozevionPromptBloc::UserPasswordPrompt);
            if (isSent)
                QCOMPARE(window.form.state().info.password, QString());
        }
    }

    void aSecondRequestKeepsOnlyThePasswordMeantForIt()
    {
        struct Case
        {
            QVariantMap second;
            const char *typedName;
            const char *password;
        };
        // The password survives only if server name, host and user are those of the first request;
        // a new catchphrase doesn't matter. Requests are compared with each other and not with
        // what was typed: asking for "bert" after "anna" clears the password even if "bert" had
        // been typed, while the same request again keeps it beside a typed "bert".
        for (const Case &each : QList<Case>{{{}, nullptr, "secret"},
                                            {{{"catchphrase", "Other. Words."}}, nullptr, "secret"},
                                            {{{"serverName", "Elsewhere"}}, nullptr, ""},
                                            {{{"host", "10.9.9.9"}}, nullptr, ""},
                                            {{{"host", {}}}, nullptr, ""},
                                            {{{"user", "bert"}}, nullptr, ""},
                                            {{{"user", {}}}, nullptr, ""},
                                            {{{"user", "bert"}}, "bert", ""},
                                            {{}, "bert", "secret"}}) {
            Fixture window;
            window.askForPassword();
            if (each.typedName)
                window.form.changeUsername(each.typedName);
            window.form.changePassword("secret");
            window.askForPassword(each.second);
            QCOMPARE(window.form.state().info.password, QString(each.password));
        }
    }

    void theLastQuestionStands()
    {
        Fixture window;
        window.askForPassword();
        window.form.changePassword("secret");
        // An identity check takes the place of the open form, and the password typed so far goes
        // with it.
        window.askAboutIdentity(IdStatus::IdNew, EncStatus::EncEncrypted);
        QCOMPARE(window.prompts.state(), DazozevionPromptBloc::SecurityPrompt);
        QCOMPARE(window.form.state().info.password, QString());
        window.askForPassword();
        QCOMPARE(window.prompts.state(), DazozevionPromptBloc::UserPasswordPrompt);
        QCOMPARE(window.form.state().info.serverName, "Reception");
        // The dismissal comes on the channel of the identity check while the password form is
        // open, and still closes it. It means whatever prompt is shown.
        window.host.push(PromptModels::security, "dismissPrompt");
        QCOMPARE(window.prompts.state(), DazozevionPromptBloc::NoPrompt);

        // Nobody can answer once the connection isn't allowed.
        window.askForPassword();
        window.form.changePassword("secret");
        // This closes the open prompt and also keeps later requests from opening one, which is why
        // the request below ends in NoPrompt again.
        window.host.push(PromptModels::allowing, "notSignedInCloud");
        QCOMPARE(window.prompts.state(), DazozevionPromptBloc::NoPrompt);
        QCOMPARE(window.form.state().info.password, QString());
        window.askForPassword();
        QCOMPARE(window.prompts.state(), DazozevionPromptBloc::NoPrompt);
    }

    void theWindowHasRoomForWhatItShows()
    {
        Fixture window;
        // Joins the arguments of all window calls since the last look into one list, without the
        // first argument of each call. Two calls with two numbers each would come out as four
        // numbers in a row.
        const auto sizes = [&window] {
            QVariantList sizes;
            for (const Call &call : window.host.take(WindowAdaptor::channel))
                sizes.append(call.argument.toList().mid(1));
            return sizes;
        };
        window.prompts.initState();
        QCOMPARE(sizes(), QVariantList({800.0, 500.0, 0.0, 0.0}));
        window.askForPassword();
        // Opening the first prompt sends nothing, as what went out at the start still holds.
        // Closing it sends 0, 0, and the next prompt together with the refusal sends 800, 500 just
        // once.
        QCOMPARE(sizes(), QVariantList());
        window.form.close();
        QCOMPARE(sizes(), QVariantList({0.0, 0.0}));
        window.askForPassword();
        window.host.push(PromptModels::allowing, "notSignedInKEL");
        QCOMPARE(sizes(), QVariantList({800.0, 500.0}));
    }

    void decidesWhatAnIdentityCheckTells()
    {
        struct Case
        {
            IdStatus::Status identity;
            EncStatus::Status encryption;
            SecurityStatus::Status status;
            bool identityExpanded;
        };
        using namespace IdStatus;
        using namespace EncStatus;
        // Encryption alone gives Unencrypted, identity alone gives Identity, both give Combined
        // and neither gives Initial. IdArd doesn't follow this: it gives Unencrypted even with
        // EncEncrypted, and opens the identity part. IdMissing opens it too, while IdNew and
        // IdPreShared leave it folded.
        for (const Case &each : QList<Case>{{IdOk, EncEncrypted, SecurityStatus::Initial, false},
                                            {IdOk, EncUnencryptedNoWarn, SecurityStatus::Initial, false},
                                            {IdOk, EncUnencryptedWarn, SecurityStatus::Unencrypted, false},
                                            {IdArd, EncEncrypted, SecurityStatus::Unencrypted, true},
                                            {IdArd, EncUnencryptedWarn, SecurityStatus::Unencrypted, true},
                                            {IdPreShared, EncEncrypted, SecurityStatus::Identity, false},
                                            {IdNew, EncUnencryptedWarn, SecurityStatus::Combined, false},
                                            {IdMissing, EncUnencryptedWarn, SecurityStatus::Combined, true}}) {
            Fixture window;
            window.askAboutIdentity(each.identity, each.encryption);
            const SecurityState state = window.identityCheck.state();
            QCOMPARE(state.status, each.status);
            QCOMPARE(state.identityExpanded, each.identityExpanded);
            QVERIFY(state.unencryptedExpanded);
            // The form that follows warns once more of what can be read on its way.
            window.askForPassword();
            // Only the encryption counts here, not the status above: IdArd with EncEncrypted was
            // shown as Unencrypted, yet the form doesn't warn.
            QCOMPARE(window.form.state().warnUnencrypted, each.encryption == EncUnencryptedWarn);
        }
    }

    void eachIdentityCheckIsAnsweredForItself()
    {
        Fixture window;
        window.askAboutIdentity(IdStatus::IdNew, EncStatus::EncUnencryptedWarn);
        window.identityCheck.changeDoNotWarn(true);
        // Neither this nor the tick above may carry over. The second check has to start unfolded,
        // and its answer has to begin with false.
        window.identityCheck.changeUnencryptedExpanded(false);
        window.identityCheck.submit();
        window.askAboutIdentity(IdStatus::IdNew, EncStatus::EncUnencryptedWarn);
        QVERIFY(window.identityCheck.state().unencryptedExpanded);
        window.identityCheck.submit();
        window.askAboutIdentity(IdStatus::IdNew, EncStatus::EncUnencryptedWarn);
        window.identityCheck.close();
        QCOMPARE(window.prompts.state(), DazozevionPromptBloc::NoPrompt);
        // The first value follows the "do not warn" tick of each check, true and then false.
        // Closing sends closeSession instead of a result, so the host can tell a refusal from an
        // answer.
        QCOMPARE(window.host.take(PromptModels::security),
                 Calls({{PromptModels::security, "securityResult", QVariantList{true, false}},
                        {PromptModels::security, "securityResult", QVariantList{false, false}},
                        {PromptModels::security, "closeSession", {}}}));
    }

    void aWrongCallChangesNothingAndIsAnsweredWithoutItsContent()
    {
        Fixture window;
        // The name "bert" marks the state before the wrong calls. If one of them got through, the
        // form would show "anna" again.
        window.askForPassword({{"user", "bert"}});
        // A refusal needs an error text, and that text must not repeat the value that was sent,
        // since it could be a password.
        const auto refused = [](const FakeHost::Reply &reply) {
            return !reply.error.isEmpty() && !reply.error.contains("s3cret") && !reply.error.contains("77");
        };
        // These two can't be null, whereas host and user can, as the cases further up show.
        for (const char *key : {"serverName", "authDesc"})
            QVERIFY2(refused(window.askForPassword({{key, {}}})), key);
        for (const char *key :
             {"serverName", "host", "catchphrase", "signature", "user", "authDesc", "displayName", "os"})
            QVERIFY2(refused(window.askForPassword({{key, 77}})), key);
        for (const char *key : {"lastConnEpoch", "allowRemember"})
            QVERIFY2(refused(window.askForPassword({{key, "s3cret"}})), key);
        QVERIFY(refused(window.host.push(PromptModels::passwordRequests, "showAuthDialog", "s3cret")));
        // Status numbers outside the known ones are refused instead of being turned into a prompt:
        // 77 and -1 for the identity, 3 for the encryption.
        QVERIFY(refused(window.askAboutIdentity(77, 0)));
        QVERIFY(refused(window.askAboutIdentity(-1, 0)));
        QVERIFY(refused(window.askAboutIdentity(0, 3)));
        // 7.7 is neither a whole number nor text, so one value serves for the two status keys and
        // the two text keys.
        for (const char *key : {"idStatus", "encStatus", "signature", "catchphrase"})
            QVERIFY2(refused(window.askAboutIdentity(1, 1, {{key, 7.7}})), key);
        QVERIFY(refused(window.askAboutIdentity(1, 1, {{"serverName", {}}})));
        QVERIFY(refused(window.host.push(PromptModels::allowing, "isThirdPartyServer", {})));
        // The status text has to come as a list that begins with text. Bare text, an empty list
        // and a list beginning with a number are each refused.
        for (const QVariant &text : {QVariant("s3cret"), QVariant(QVariantList()), QVariant(QVariantList{77})})
            QVERIFY(refused(window.host.push(PromptModels::progress, "showStatusText", text)));

        QCOMPARE(window.prompts.state(), DazozevionPromptBloc::UserPasswordPrompt);
        QCOMPARE(window.form.state().info.username, "bert");
        QVERIFY(!window.module.security.lastSecurityInfo());
        QCOMPARE(window.progressText.statusText(), QString());
        // A method name that the models don't know gets a reply as well, so the host isn't left
        // waiting.
        QVERIFY(window.host.push(PromptModels::passwordRequests, "somethingNew").answered);
    }

    // The prompt has gone by then, so nothing else would say it.
    void peopleHearWhatTheHostDidNotTake()
    {
        Fixture window;
        QStringList refused;
        // Collects the names under which refused orders are reported. They have to come in the
        // order of the steps below: the password, the agreed identity, the cancelled form and the
        // sign in.
        window.host.orderRefused = [&refused](const QString &name, const QString &) { refused.append(name); };
        window.askForPassword();
        window.form.changePassword("secret");
        window.form.submit();
        window.askAboutIdentity(IdStatus::IdNew, EncStatus::EncEncrypted);
        window.identityCheck.submit();
        window.askForPassword();
        window.form.close();
        window.errors.startAbSignIn();
        QCOMPARE(refused, QStringList({"Authentication", "Continue", "Cancel", "Sign in"}));
    }

    void theHostHearsOfTheWindowsEnd()
    {
        Fixture window;
        // Closing the window is what sends the first "close" below, before any refusal has been
        // shown. The last one comes from closing the error itself.
        window.host.push(WindowAdaptor::channel, "close");
        window.host.push(PromptModels::allowing, "notSignedInCloud");
        window.errors.startAbSignIn();
        window.errors.close();
        QCOMPARE(window.host.methods(PromptModels::allowingAnswers), QStringList({"close", "startABSignIn", "close"}));
    }
};

TEST_CASE(PromptModelsTest)
#include "PromptModelsTest.moc"
