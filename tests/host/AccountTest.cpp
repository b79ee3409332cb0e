/*
 * Runs the host's side of accounts, joining and invitations without a window, by pushing requests
 * as the app would and reading what is sent back. Each test builds its own world and then the
 * objects in the order in which they need one another. Answers come some time after the request,
 * so the tests poll for them before they compare.
 */
#include "FeatureFixture.h"

#include "host/account/Account.h"
#include "host/account/Invitations.h"
#include "host/account/JoiningTeam.h"
#include "host/devices/DeviceSearch.h"
#include "host/my_device/People.h"
#include "host/my_device/Server.h"
#include "support/TestCase.h"

namespace {

const QString cloud = QStringLiteral("com.ostrane.dazozev/signInChannel");
const QString requests = QStringLiteral("com.ostrane.dazozev/signInCbChannel");

// Options with a single feature switched on by its name, without a value.
Options withOption(const char *name)
{
    Options options;
    options.ofFeatures.insert(QString::fromLatin1(name), {});
    return options;
}

} // namespace

class AccountTest : public QObject
{
    Q_OBJECT

private slots:
    // Set once for all the tests, so that steps do not add waiting time. They still come after the
    // request, which is why the polling stays.
    void initTestCase() { Later::stepTime = 0; }

    void theAddressSaysHowASignInGoes()
    {
        const struct
        {
            const char *address;
            const char *outcome;
        } people[] = {
            {"mara.lind@example.com", "signInSignedIn"},
            {"wrong@example.com", "signInFailed"},
            {"disabled@example.com", "signInFailed"},
            {"late@example.com", "signInTimedOut"},
            {"totp@example.com", "signInSecondFactorsRequired"},
        };
        for (const auto &person : people) {
            // A new world for each address, so that no outcome depends on the one before.
            FeatureFixture world(withOption("signed-out"));
            Account account(world.window);
            account.start();
            QCOMPARE(world.link.methods(cloud).last(), "signInSignedOut");
            // Drops the signInSignedOut that start sent. The outcome is then the first entry, and
            // value(0) gives an empty string while there is none, so it can be polled.
            world.link.calls.clear();
            world.link.push(requests, "beginSignIn", QVariantList{person.address, "any", true});
            QTRY_COMPARE(world.link.methods(cloud).value(0), person.outcome);
            // The outcomes are C strings and have to be compared by content. Only the first row
            // ends signed in: needing a second factor does not count as being in.
            QCOMPARE(account.isSignedIn(), qstrcmp(person.outcome, "signInSignedIn") == 0);
            // Only the demo account has the demo computers.
            QVERIFY(!account.hasDevices());
        }
    }

    void theNextAccountGetsNothingOfTheLast()
    {
        FeatureFixture world;
        Account account(world.window);
        DeviceSearch search(world.window, account);
        // Counts what a search finds for the current account, asked anew on each call.
        const auto found = [&] {
            return world.link.push("com.ostrane.viewer/searchMenu", "listServers", "Recep").result.toList().size();
        };
        account.start();
        // Shows that there was something to find, without which the 0 further down would prove
        // nothing.
        QVERIFY(found() > 0);
        // A stored password for the old account, which has to be gone when the next one is in.
        world.host.signOns.passwords.insert("reception");
        world.link.push(requests, "signOut");
        world.link.push(requests, "beginSignIn", QVariantList{"bob@example.com", "any", true});
        QTRY_VERIFY(account.isSignedIn());
        QCOMPARE(found(), 0);
        QVERIFY(world.host.signOns.passwords.isEmpty());
    }

    void othersReachAComputerThatWasSetUp()
    {
        FeatureFixture world(withOption("first-time"));
        Server server(world.window);
        People people(world.window, server);
        JoiningTeam joining(world.window, server, people);
        const QString setUp = QStringLiteral("com.ostrane.dazozev/setupFlowChannel");
        joining.start();
        // Reports that the setup is not done yet. Taking it empties the record, so the value read
        // at the end comes from the later steps.
        QCOMPARE(world.link.take(setUp).last().argument, QVariant(false));
        world.link.push(setUp, "joinDevice", QVariantList{"LumoAuth", "refused"});
        QTRY_VERIFY(world.link.methods(setUp).contains("setupFlowError"));
        // A failed attempt must not start the server, and it must leave the way open for the
        // second one, which does.
        QVERIFY(!server.isRunning());
        world.link.push(setUp, "joinDevice", QVariantList{"LumoAuth", "sixsix"});
        QTRY_VERIFY(server.isRunning());
        QCOMPARE(world.link.take(setUp).last().argument, QVariant(true));
    }

    void oneInvitationBouncesOnce()
    {
        FeatureFixture world;
        Account account(world.window);
        Invitations invitations(world.window, account);
        // Sends a batch and returns the success flag of the report. If none comes in time the
        // result is an invalid QVariant, which equals neither true nor false and so fails either
        // comparison.
        const auto invite = [&](const QVariantList &emails) {
            world.link.calls.clear();
            world.link.push("com.ostrane.dazozev/inviteUsersD2C", "sendInvites",
                            QVariantMap{{"teamId", "studio"}, {"emails", emails}});
            const QString push = QStringLiteral("com.ostrane.dazozev/inviteUsersC2D");
            return QTest::qWaitFor([&] { return world.link.methods(push).contains("invitesSent"); })
                ? world.link.take(push).last().argument.toList().value(0)
                : QVariant();
        };
        QCOMPARE(invite({"a@example.com", "bounce@example.com"}), QVariant(false));
        // The same address goes through the second time, since each one bounces only once.
        QCOMPARE(invite({"bounce@example.com"}), QVariant(true));
        // One that nobody waits for any more is answered all the same.
        world.link.push("com.ostrane.dazozev/inviteUsersD2C", "sendInvites",
                        QVariantMap{{"teamId", "studio"}, {"emails", QVariantList{"bounce2@example.com"}}});
        // The false is the answer to bounce2, which was sent first, as this batch has nothing that
        // bounces. Its own report comes afterwards, and it is the one counted below because invite
        // has already taken the first.
        QCOMPARE(invite({"a@example.com"}), QVariant(false));
        QTRY_COMPARE(world.link.methods("com.ostrane.dazozev/inviteUsersC2D").count("invitesSent"), 1);
    }
};

TEST_CASE(AccountTest)
#include "AccountTest.moc"
