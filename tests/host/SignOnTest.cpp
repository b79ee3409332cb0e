#include "FeatureFixture.h"

#include "host/session/Questions.h"
#include "host/session/SignOn.h"
#include "host/windows/MessageBox.h"
#include "support/TestCase.h"

#include <QSignalSpy>

namespace {

const QString security = QStringLiteral("com.ostrane.viewer/securityVerifyCh");
const QString credentials = QStringLiteral("com.ostrane.viewer/authUserPasswdC2D");
const QString answers = QStringLiteral("com.ostrane.viewer/authUserPasswdD2C");
const QString messages = QStringLiteral("com.ostrane.viewer/msgBoxChannel");

Device device(const char *presence, const QVariantMap &session)
{
    return Device({{QStringLiteral("uuid"), QStringLiteral("pc")},
                   {QStringLiteral("name"), QStringLiteral("R&D")},
                   {QStringLiteral("onlineStatus"), QLatin1String(presence)},
                   {QStringLiteral("session"), session}});
}

} // namespace

class SignOnTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase() { SignOn::stepTime = 0; }

    void onlyTheRightPasswordOpens()
    {
        FeatureFixture world;
        FakeHost &window = world.link;
        MessageBox box(world.window);
        Questions questions(world.window);
        SignOn signOn(world.window, device("online", {}), box, questions);
        QSignalSpy passed(&signOn, &SignOn::passed);
        signOn.begin();
        QTRY_COMPARE(window.methods(credentials), QStringList{"showAuthDialog"});
        QVERIFY(window.methods(security).isEmpty());
        QCOMPARE(window.take(credentials)[0].argument.toMap()[QStringLiteral("user")],
                 QVariant(QStringLiteral("demo")));

        window.push(answers, QStringLiteral("userPswdEntered"),
                    values(QStringLiteral("demo"), QStringLiteral("wrong"), true));
        QTRY_COMPARE(window.methods(messages), QStringList{"show"});
        QCOMPARE(passed.size(), 0);
        window.push(messages, QStringLiteral("msgBoxResult"), true);
        QTRY_COMPARE(window.methods(credentials), QStringList{"showAuthDialog"});
        QVERIFY(world.host.signOns.passwords.isEmpty());

        window.push(answers, QStringLiteral("userPswdEntered"),
                    values(QStringLiteral("demo"), QStringLiteral("rarirev"), true));
        QTRY_COMPARE(passed.size(), 1);

        // It was to be remembered.
        window.calls.clear();
        SignOn again(world.window, device("online", {}), box, questions);
        QSignalSpy passedAgain(&again, &SignOn::passed);
        again.begin();
        QTRY_COMPARE(passedAgain.size(), 1);
        QVERIFY(window.methods(credentials).isEmpty());
    }

    void concernsAreShownBeforeThePassword_data()
    {
        QTest::addColumn<QVariantMap>("session");
        QTest::addColumn<int>("idStatus");
        QTest::addColumn<int>("encStatus");
        QTest::newRow("changed") << QVariantMap{{"identity", "changed"}} << 3 << 0;
        QTest::newRow("new") << QVariantMap{{"identity", "new"}} << 1 << 0;
        QTest::newRow("unencrypted") << QVariantMap{{"encrypted", false}} << 0 << 1;
    }
    void concernsAreShownBeforeThePassword()
    {
        QFETCH(QVariantMap, session);
        FeatureFixture world;
        FakeHost &window = world.link;
        MessageBox box(world.window);
        Questions questions(world.window);
        SignOn signOn(world.window, device("online", session), box, questions);
        signOn.begin();
        QTRY_COMPARE(window.methods(security), QStringList{"promptSecurity"});
        const QVariantMap check = window.take(security)[0].argument.toMap();
        QTEST(check[QStringLiteral("idStatus")].toInt(), "idStatus");
        QTEST(check[QStringLiteral("encStatus")].toInt(), "encStatus");
        QVERIFY(window.methods(credentials).isEmpty());
        window.push(security, QStringLiteral("securityResult"), values(false, false));
        QTRY_COMPARE(window.methods(credentials), QStringList{"showAuthDialog"});

        QSignalSpy givenUp(&signOn, &SignOn::givenUp);
        window.push(answers, QStringLiteral("closeSession"));
        QCOMPARE(givenUp.size(), 1);
    }

    void someServersAskInRounds()
    {
        const QString channel = QStringLiteral("com.ostrane.viewer/interactiveText");
        FeatureFixture world;
        FakeHost &window = world.link;
        MessageBox box(world.window);
        Questions questions(world.window);
        SignOn signOn(world.window, device("online", {{"questions", true}}), box, questions);
        QSignalSpy passed(&signOn, &SignOn::passed);
        const auto answer = [&](const char *name, const QString &text) {
            const QVariantList responses{QVariant(values(1, QString::fromLatin1(name), text))};
            window.push(channel, QStringLiteral("response"), QVariantMap{{"ok", true}, {"responses", responses}});
        };
        signOn.begin();
        for (const char *password : {"wrong", "rarirev"}) {
            QTRY_COMPARE(window.methods(channel), QStringList{"showInteractiveTextWindow"});
            window.calls.clear();
            answer("user", QStringLiteral("demo"));
            QTRY_COMPARE(window.methods(channel), QStringList{"showInteractiveTextWindow"});
            QCOMPARE(passed.size(), 0);
            window.calls.clear();
            answer("password", QLatin1String(password));
        }
        QTRY_COMPARE(passed.size(), 1);
        QCOMPARE(window.methods(channel), QStringList{"endInteractiveTextConversation"});
    }

    void aComputerThatIsOffIsGivenUp()
    {
        FeatureFixture world;
        FakeHost &window = world.link;
        MessageBox box(world.window);
        Questions questions(world.window);
        SignOn signOn(world.window, device("offline", {}), box, questions);
        QSignalSpy givenUp(&signOn, &SignOn::givenUp);
        signOn.begin();
        QTRY_COMPARE(window.methods(messages), QStringList{"show"});
        // The box shows markup.
        QVERIFY(window.take(messages)[0].argument.toMap()[QStringLiteral("msg")].toString().startsWith(u"R&amp;D"));
        window.push(messages, QStringLiteral("msgBoxResult"), true);
        QTRY_COMPARE(givenUp.size(), 1);
    }
};

TEST_CASE(SignOnTest)
#include "SignOnTest.moc"
