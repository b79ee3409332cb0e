/*
 * Checks how typed text becomes a list of addresses, how a batch of them is sent to a team, and
 * how the host's reports change their state. Typed text goes in through edit or submitText, leaves
 * as a sendInvites call on one channel, and comes back as single notices and a closing report on
 * another. Those reports do not say which batch they mean, so much depends on the order in which
 * batches were sent. Each test has its own host and its own signed-in account.
 */
#include "home/add_device/InviteUsersBloc.h"
#include "support/TestAccount.h"
#include "support/TestCase.h"

namespace {

const QString fromHost = QStringLiteral("com.ostrane.dazozev/inviteUsersC2D");
const QString toHost = QStringLiteral("com.ostrane.dazozev/inviteUsersD2C");

using Input = InviteUsersBloc::Input;
using Batch = InviteUsersBloc::Batch;

struct Inviting : TestAccount
{
    // The bloc is a member and so is built before this body runs, which means that it is there
    // when the sign-in arrives.
    explicit Inviting(FakeHost &host) : TestAccount(host)
    {
        host.push("com.ostrane.dazozev/signInChannel", "signInSignedIn",
                  QVariantList{"Vav", "Vav", {}, "vav@example.com"});
    }

    // Each id is made from the name, so "Two" becomes "id-Two" and a test can tell which team a
    // batch was meant for.
    void pushTeams(const QStringList &names)
    {
        QVariantList teams;
        for (const QString &name : names)
            teams.append(QVariantMap{{"id", "id-" + name}, {"name", name}});
        host.push(fromHost, "teamsForInvites", teams);
    }
    // Feeds the text in one character at a time with the cursor at the end, as a keyboard would.
    void type(const QString &text)
    {
        QString whole = bloc.text();
        for (const QChar character : text) {
            whole += character;
            bloc.edit(whole, int(whole.size()));
            // Read back after each character, because the bloc takes finished addresses out of its
            // text. Going on with the old string would enter them again.
            whole = bloc.text();
        }
    }
    // The closing report of a batch. Each failure is a map with a message and the addresses it
    // applies to.
    void report(bool success, const QVariantList &failures = {})
    {
        host.push(fromHost, "invitesSent", QVariantList{success, failures});
    }
    QStringList emails() const
    {
        QStringList emails;
        // Appends one letter for the state, picked by the state plus 1: a state of 2 picks index 3
        // and gives "u". In these tests "u" is an address not yet sent, "s" one that was sent and
        // "F" one that failed.
        for (const InvitedEmail &email : bloc.items())
            emails.append(email.email + u" sSuF"[1 + email.state]);
        return emails;
    }
    // Those of the last batch.
    QStringList sent()
    {
        // Empties the record of that channel too, so a second call sees only what was sent since.
        const QList<FakeHost::Call> calls = host.take(toHost);
        return calls.isEmpty() ? QStringList() : calls.last().argument.toMap().value("emails").toStringList();
    }

    InviteUsersBloc bloc{module.invitations, model};
};

} // namespace

class InviteUsersBlocTest : public QObject
{
    Q_OBJECT

private slots:
    void turnsWhatIsTypedIntoAddresses()
    {
        FakeHost host;
        Inviting inviting(host);
        // Without a separator the address is still being edited. The comma that comes next
        // finishes it, and a blank or a line break does the same.
        inviting.type("a@example.com");
        QCOMPARE(inviting.bloc.input(), Input::Editing);
        inviting.type(",b@example.com ");
        QCOMPARE(inviting.emails(), (QStringList{"a@example.comu", "b@example.comu"}));
        QCOMPARE(inviting.bloc.text(), QString());
        // An address that is already listed is taken out of the text but not added twice, so the
        // count stays at 2.
        inviting.type("a@example.com\n");
        QCOMPARE(inviting.emails().size(), 2);

        // What follows a wrong one waits with it.
        inviting.bloc.edit("c@example.com; nobody d@example.com", 35);
        QCOMPARE(inviting.bloc.input(), Input::InvalidEmail);
        QCOMPARE(inviting.bloc.invalidEmail(), "nobody");
        QCOMPARE(inviting.bloc.text(), "nobody d@example.com");
        QCOMPARE(inviting.emails().size(), 3);
        // Submitting needs no separator behind the last address.
        inviting.bloc.submitText("d@example.com");
        QCOMPARE(inviting.bloc.input(), Input::Valid);
        inviting.bloc.remove("a@example.com");
        QCOMPARE(inviting.emails(), (QStringList{"b@example.comu", "c@example.comu", "d@example.comu"}));
    }

    void takesTwentyAtMost()
    {
        FakeHost host;
        Inviting inviting(host);
        QStringList many;
        for (int i = 0; i < 22; ++i)
            many.append(QStringLiteral("p%1@example.com").arg(i));
        // Of p0 to p21 the first twenty are taken, up to p19, and the last two stay in the text.
        // The cursor at 5 is inside the first address and does not hold it back.
        inviting.bloc.edit(many.join(' '), 5);
        QCOMPARE(inviting.emails().size(), 20);
        QCOMPARE(inviting.bloc.input(), Input::LimitReached);
        QCOMPARE(inviting.bloc.text(), "p20@example.com p21@example.com");
        // Nothing but separators leaves no address to refuse, so the limit is no longer reported
        // although the list is still full.
        inviting.bloc.submitText(" , ");
        QCOMPARE(inviting.bloc.input(), Input::Valid);
    }

    void sendsAgainOnlyWhatFailed()
    {
        FakeHost host;
        Inviting inviting(host);
        inviting.bloc.submitText("a@example.com b@example.com c@example.com");
        inviting.pushTeams({"One", "Two"});
        // With two teams none is chosen by itself, so nothing may be sent yet.
        inviting.bloc.sendInvites();
        QVERIFY(host.take(toHost).isEmpty());
        inviting.bloc.selectTeam(1);
        inviting.bloc.sendInvites();
        // The batch is already on its way, so asking again must not send it twice.
        inviting.bloc.sendInvites();
        const QList<FakeHost::Call> calls = host.take(toHost);
        QCOMPARE(calls.size(), 1);
        QCOMPARE(calls.constFirst().argument.toMap().value("teamId"), QVariant("id-Two"));

        host.push(fromHost, "singleInviteSent");
        QCOMPARE(inviting.bloc.sentCount(), 1);
        const QVariantMap failure{{"errorMessage", "Blocked"}, {"emails", QVariantList{"b@example.com"}}};
        // The report names only b, so a and c count as sent. The failed one moves behind them, and
        // goes back between them once it has been sent as well.
        inviting.report(false, {failure});
        QCOMPARE(inviting.bloc.batch(), Batch::Failed);
        QCOMPARE(inviting.bloc.failure(), "Blocked");
        QCOMPARE(inviting.emails(), (QStringList{"a@example.coms", "c@example.coms", "b@example.comF"}));
        inviting.bloc.sendInvites();
        QCOMPARE(inviting.sent(), QStringList{"b@example.com"});
        host.push(fromHost, "singleInviteSent");
        // The count covers the batch of one that was sent again, not all three addresses.
        QCOMPARE(inviting.bloc.batchCount(), 1);
        inviting.report(true);
        QCOMPARE(inviting.bloc.batch(), Batch::Sent);
        QCOMPARE(inviting.emails(), (QStringList{"a@example.coms", "b@example.coms", "c@example.coms"}));
    }

    // A report without a word and without a name is a failure all the same.
    void aSilentFailureIsOne()
    {
        FakeHost host;
        Inviting inviting(host);
        inviting.pushTeams({"One"});
        // A team that is the only one is chosen without selectTeam.
        QCOMPARE(inviting.bloc.teamName(), "One");
        inviting.bloc.submitText("a@example.com");
        inviting.bloc.sendInvites();
        // No address is named here, so the bloc cannot tell which one failed and has to keep
        // something unsent.
        inviting.report(false);
        QCOMPARE(inviting.bloc.batch(), Batch::Failed);
        QVERIFY(inviting.bloc.hasUnsent());
    }

    void whatWasLeftMarksNothing()
    {
        FakeHost host;
        Inviting inviting(host);
        inviting.pushTeams({"One"});
        inviting.bloc.submitText("a@example.com");
        inviting.bloc.sendInvites();
        // Clearing while a batch is under way gives that batch up but keeps the chosen team. Its
        // notice, which arrives after this, must not be counted for the new address.
        inviting.bloc.clearEmails();
        QVERIFY(inviting.bloc.hasTeam());
        inviting.bloc.submitText("b@example.com");
        host.push(fromHost, "singleInviteSent");
        inviting.bloc.sendInvites();
        // Of the first batch.
        inviting.report(true);
        QCOMPARE(inviting.bloc.batch(), Batch::Sending);
        QCOMPARE(inviting.bloc.sentCount(), 0);
        inviting.report(true);
        QCOMPARE(inviting.bloc.batch(), Batch::Sent);
        QCOMPARE(inviting.bloc.sentCount(), 1);

        // The host may never tell of the first: after a while the only report is that of the second.
        inviting.bloc.clearEmails();
        for (const char *email : {"a@example.com", "b@example.com"}) {
            // In the second round this gives up the batch of the first round, so two reports are
            // now due and only one is awaited.
            inviting.bloc.clearEmails();
            inviting.bloc.submitText(email);
            inviting.bloc.sendInvites();
        }
        // By order this belongs to the first batch and changes nothing at once. When no other
        // report follows for a while, it is taken as the answer to the second.
        inviting.report(true);
        QCOMPARE(inviting.bloc.batch(), Batch::Sending);
        QTRY_COMPARE(inviting.bloc.batch(), Batch::Sent);
        // It did, only late.
        inviting.report(false);
        // The later report is the true answer to the second batch, so it replaces the success that
        // was assumed.
        QCOMPARE(inviting.bloc.batch(), Batch::Failed);

        // After a cancel the host is told, and a report that still comes in must not turn the
        // batch into a failed one.
        inviting.bloc.cancel();
        QCOMPARE(host.methods(toHost).last(), "cancel");
        inviting.report(false);
        QCOMPARE(inviting.bloc.batch(), Batch::Unsent);
    }

    void invitesWhoeverWasTypedLast()
    {
        FakeHost host;
        Inviting inviting(host);
        inviting.pushTeams({"One"});
        // The blank finishes the first address, while "b@" stays in the text. The first invite
        // only points out that it is wrong.
        inviting.type("a@example.com b@");
        inviting.bloc.invite();
        QVERIFY(host.take(toHost).isEmpty());
        QCOMPARE(inviting.bloc.input(), Input::InvalidEmail);
        // Who has seen that invites the others.
        inviting.bloc.invite();
        QCOMPARE(inviting.sent(), QStringList{"a@example.com"});

        inviting.bloc.clearEmails();
        inviting.type("a@example.com b@example.com");
        // The last address has no separator behind it, so invite itself has to take it from the
        // text before it sends.
        inviting.bloc.invite();
        QCOMPARE(inviting.sent(), (QStringList{"a@example.com", "b@example.com"}));
    }

    void invitesToNoTeamThatHasGone()
    {
        FakeHost host;
        Inviting inviting(host);
        inviting.pushTeams({"One", "Two"});
        inviting.bloc.selectTeam(1);
        // The choice follows the team and not its place: "Two" was at index 1 and is now at 0.
        // Once it is missing, no other team may take its place unasked.
        inviting.pushTeams({"Two", "Three"});
        QCOMPARE(inviting.bloc.teamName(), "Two");
        inviting.pushTeams({"One", "Three"});
        QVERIFY(!inviting.bloc.hasTeam());
    }

    void theNextAccountFindsNothing()
    {
        FakeHost host;
        Inviting inviting(host);
        inviting.pushTeams({"One"});
        // Leaves one address in the list and a piece of text in the field, so that signing out has
        // both to clear.
        inviting.bloc.submitText("a@example.com b");
        host.push("com.ostrane.dazozev/signInChannel", "signInSignedOut");
        QVERIFY(inviting.emails().isEmpty() && inviting.bloc.text().isEmpty());
        QVERIFY(!inviting.bloc.hasTeam() && inviting.bloc.teamNames().isEmpty());
    }
};

TEST_CASE(InviteUsersBlocTest)
#include "InviteUsersBlocTest.moc"
