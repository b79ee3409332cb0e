#include "sign_in/console/NewPasswordForm.h"
#include "sign_in/landing/SignInOverlay.h"
#include "sign_in/password/CredentialsForm.h"
#include "sign_in/second_factor/FactorForm.h"
#include "sign_in/single_sign_on/SsoForm.h"
#include "support/TestAccount.h"
#include "support/TestCase.h"

#include <QSignalSpy>

namespace {

const QString signInChannel = QStringLiteral("com.ostrane.dazozev/signInChannel");
const QString requests = QStringLiteral("com.ostrane.dazozev/signInCbChannel");
const QString consoleRequests = QStringLiteral("com.ostrane.dazozev/kelSignInCb");

template <typename Form> struct With : TestAccount
{
    explicit With(FakeHost &host) : TestAccount(host) { form.setProperty("account", QVariant::fromValue(&model)); }

    Form form;
};

} // namespace

// What is checked before anything goes to the host.
class SignInFormsTest : public QObject
{
    Q_OBJECT

private slots:
    void sendsANameAndAPasswordOnce()
    {
        FakeHost host;
        With<CredentialsForm> with(host);
        QSignalSpy nameRefused(&with.form, &CredentialsForm::nameRefused);
        QSignalSpy passwordRefused(&with.form, &CredentialsForm::passwordRefused);
        QSignalSpy sent(&with.form, &CredentialsForm::sent);
        with.form.submit("vav", "");
        QVERIFY(!with.form.nameError().isEmpty() && !with.form.passwordError().isEmpty());
        with.form.submit(" vav@example.com", "secret");
        QVERIFY(!with.form.nameError().isEmpty() && with.form.passwordError().isEmpty());
        QCOMPARE(nameRefused.count(), 2);
        QCOMPARE(passwordRefused.count(), 1);
        QVERIFY(host.calls.isEmpty() && sent.isEmpty());

        with.form.submit("vav@example.com", " secret ");
        // One Enter too many is no error.
        with.form.submit("vav@example.com", "");
        QCOMPARE(with.form.passwordError(), QString());
        QCOMPARE(host.take(requests),
                 (QList<FakeHost::Call>{{requests, "beginSignIn", QVariantList{"vav@example.com", " secret ", true}}}));
        QCOMPARE(sent.count(), 1);
    }

    void aConsoleTakesAnyName()
    {
        FakeHost host;
        With<CredentialsForm> with(host);
        with.form.setProperty("forConsole", true);
        with.form.submit("", "secret");
        QVERIFY(!with.form.nameError().isEmpty() && host.calls.isEmpty());
        with.form.submit("vav", "secret");
        QCOMPARE(host.take(consoleRequests).value(0).argument, QVariant(QVariantList{"vav", "secret"}));
    }

    void namesAnAccountToItsOrganisation()
    {
        FakeHost host;
        With<SsoForm> with(host);
        QSignalSpy fieldWanted(&with.form, &SsoForm::fieldWanted);
        with.form.submit("vav");
        const QString emailError = with.form.error();
        QVERIFY(!emailError.isEmpty());
        QCOMPARE(fieldWanted.count(), 1);
        with.form.edited();
        QCOMPARE(with.form.error(), QString());
        with.form.submit("  vav@example.com ");
        QCOMPARE(host.take(requests).value(0).argument, QVariant(QVariantList{"vav@example.com", true}));
        with.form.submit("vav@example.com");
        QVERIFY(host.take(requests).isEmpty());

        host.push(signInChannel, "signInFailed", QVariantMap{{"error", "Unknown"}});
        with.form.useEmail(false);
        with.form.submit("  ");
        QVERIFY(!with.form.error().isEmpty() && with.form.error() != emailError);
        with.form.submit("my id");
        QCOMPARE(host.take(requests).value(0).argument, QVariant(QVariantList{"my id", false}));
    }

    void takesACodeOfTheRightLength()
    {
        FakeHost host;
        With<FactorForm> with(host);
        const auto offer = [&](const QVariantList &factors) {
            host.push(signInChannel, "signInSecondFactorsRequired", QVariantMap{{"factors", factors}});
        };
        const QVariantMap totp{{"type", "TOTP"}, {"id", "t"}};
        const QVariantMap codes{{"type", "BACKUP_CODES"}, {"id", "b"}, {"backupDigits", 8}};
        const QVariantMap noCodes{{"type", "BACKUP_CODES"}, {"id", "n"}};
        offer({totp, codes, noCodes});
        QCOMPARE(with.form.codeError(), QString());
        QCOMPARE(with.form.key(1), "backup");
        QCOMPARE(with.form.key(2), "backup2");

        const struct
        {
            int factor;
            const char *code;
            QVariant sent;
        } attempts[] = {
            {0, "12345", {}},
            {0, "1234567", {}},
            {0, "123456", QVariantList{"t", "123456"}},
            {1, "123456", {}},
            {1, "12345678", QVariantList{"b", "12345678"}},
            {2, "", {}},
            {2, "123456", {}},
        };
        for (const auto &attempt : attempts) {
            offer({totp, codes, noCodes});
            with.model.selectFactor(attempt.factor);
            with.form.submit(attempt.code);
            QCOMPARE(host.take(requests).value(0).argument, attempt.sent);
            QCOMPARE(with.form.codeError().isEmpty(), attempt.sent.isValid());
        }
        // Others may be offered while the page is open, and none at all.
        with.model.selectFactor(1);
        offer({QVariantMap{{"type", "TOTP"}, {"id", "u"}}});
        with.form.submit("123456");
        QCOMPARE(host.take(requests).value(0).argument, QVariant(QVariantList{"u", "123456"}));
        offer({});
        with.form.submit("123456");
        QVERIFY(host.take(requests).isEmpty());
    }

    void comparesTheNewPasswordWithItsRepetition()
    {
        FakeHost host;
        With<NewPasswordForm> with(host);
        NewPasswordForm &form = with.form;
        form.editPassword("short");
        QVERIFY(form.passwordError().contains(u'8'));
        form.editConfirmation("short");
        form.save();
        QVERIFY(host.calls.isEmpty());
        form.editPassword("longenough");
        QCOMPARE(form.passwordError(), QString());
        form.editConfirmation("longenougH");
        QVERIFY(!form.confirmationError().isEmpty() && !form.canSave());
        form.editConfirmation("longenough");
        QVERIFY(form.confirmationError().isEmpty() && form.canSave());
    }

    void laysOneStepOverTheFirstPage()
    {
        FakeHost host;
        With<SignInOverlay> with(host);
        with.model.start();
        with.form.componentComplete();
        QCOMPARE(with.form.opening(), 0);
        QSignalSpy changed(&with.form, &SignInOverlay::changed);

        with.model.startEmailPwd();
        with.model.beginSignIn("vav@example.com", "secret");
        QCOMPARE(with.form.page().fileName(), "SignInEmailPwdOverlay.qml");
        QCOMPARE(changed.count(), 1);
        with.model.cancelSignIn();
        QCOMPARE(with.form.opening(), 0);

        // The proxy stays over whatever the sign-in comes to, and starts afresh with it.
        with.form.showProxy();
        const int opening = with.form.opening();
        with.model.startSso();
        QCOMPARE(with.form.page().fileName(), "SignInProxySettings.qml");
        QVERIFY(with.form.opening() != opening);
        with.form.hideProxy();
        QCOMPARE(with.form.page().fileName(), "SignInSsoOverlay.qml");
    }
};

TEST_CASE(SignInFormsTest)
#include "SignInFormsTest.moc"
