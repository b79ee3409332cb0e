/*
 * Tests three helpers for a host whose replies come late, out of turn or not at all. HostList
 * holds edits back until the host's own list is up to date, LaterAnswers matches answers to
 * requests by their order, and MethodChannel reports the orders that the host refused. Each test
 * lets small lambdas note what reaches them and compares the notes with the order expected.
 */
#include "platform/link/HostList.h"
#include "platform/link/LaterAnswers.h"
#include "platform/link/MethodChannel.h"
#include "support/FakeHost.h"
#include "support/TestCase.h"

using namespace std::chrono_literals;

// What keeps a late host's answers and lists from being taken for others.
class LateHostTest : public QObject
{
    Q_OBJECT

private slots:
    // Two people are removed at once, and the host's list has changed meanwhile.
    void editsWaitForTheHostsOwnList()
    {
        QStringList there{"ann", "bob", "eve"};
        QList<int> removed;
        int requests = 0;
        HostList list([&] { ++requests; });
        const auto remove = [&](const QString &name) {
            // The place is looked up when the edit runs, not when it is queued, so it fits the
            // list of that moment. An edit whose name has gone returns before beginChange and so
            // starts no change.
            list.edit([&, name] {
                if (!there.contains(name))
                    return;
                list.beginChange();
                removed.append(int(there.indexOf(name)));
            });
        };
        const auto tell = [&](const QStringList &names) {
            there = names;
            list.update();
        };

        list.outdate();
        remove("bob");
        remove("eve");
        remove("ann");
        QVERIFY(removed.isEmpty());
        // Bob's edit runs and finds him at 0. The change it begins keeps eve and ann waiting until
        // endChange and a newer list.
        tell({"bob", "eve"});
        QCOMPARE(removed, QList{0});

        // One that was on its way before the host had heard of it.
        tell({"bob", "eve"});
        QCOMPARE(removed, QList{0});
        requests = 0;
        list.endChange();
        QCOMPARE(requests, 1);
        tell({"eve"});
        QCOMPARE(removed, (QList{0, 0}));

        // Ann has gone by herself, so nobody waits any more.
        list.endChange();
        tell({"carol"});
        QVERIFY(!list.hasWaiting());
        QCOMPARE(removed, (QList{0, 0}));
    }

    void answersComeInTheOrderOfTheRequests()
    {
        LaterAnswers<QString> answers(50ms);
        QStringList heard;
        const auto ask = [&](const QString &who, QObject *context) {
            return answers.wait(context, [&heard, who](const QString &answer) { heard.append(who + ' ' + answer); });
        };
        auto gone = std::make_unique<QObject>();
        ask("gone", gone.get());
        const int refused = ask("refused", this);
        ask("first", this);
        ask("second", this);
        gone.reset();
        answers.refuse(refused, "no");
        // Answers don't say whom they are for. "1" is used up by the request whose context has
        // gone, the refused one was settled by its number and takes none, and "4" finds nobody
        // waiting.
        for (const char *answer : {"1", "2", "3", "4"})
            answers.take(answer);
        QCOMPARE(heard, (QStringList{"refused no", "first 2", "second 3"}));

        // One that never came.
        heard.clear();
        ask("forgotten", this);
        QTest::qWait(60);
        ask("next", this);
        // After 60 ms of the 50 allowed, the older request gives way to the newer one, so it can't
        // swallow "5".
        answers.take("5");
        QCOMPARE(heard, QStringList{"next 5"});

        // Nobody else waits, so a late one is still right.
        ask("patient", this);
        QTest::qWait(60);
        answers.take("6");
        QCOMPARE(heard.last(), "patient 6");
    }

    void refusedOrdersAreTold()
    {
        FakeHost host;
        QStringList told;
        host.orderRefused = [&](const QString &name, const QString &reason) { told.append(name + ": " + reason); };
        const QString people = QStringLiteral("people");
        host.answer(people, "rename");
        host.refuse(people, "remove", "Not today");
        QList<bool> outcomes;
        const auto note = [&](const MethodReply &reply) { outcomes.append(reply.isSuccess()); };
        {
            MethodChannel channel(host, people);
            channel.order(QLatin1StringView("rename"), 1, "ann", this, note);
            channel.order(QLatin1StringView("remove"), 1, "bob", this, note);
            // The host was given neither an answer nor a refusal for this one, so the reason told
            // is empty.
            channel.order(QLatin1StringView("nobody knows"), 1, "eve");
            host.hold(people, "remove");
            channel.order(QLatin1StringView("remove"), 1, "whose page has gone");
            QObject asker;
            channel.order(QLatin1StringView("remove"), 1, "whose asker has gone", &asker, note);
        }
        // Channel and asker are both gone by now. The held refusals are still told, but `note`
        // isn't called for them, which leaves two outcomes.
        host.release();
        QCOMPARE(told,
                 (QStringList{"bob: Not today", "eve: ", "whose page has gone: Not today",
                              "whose asker has gone: Not today"}));
        QCOMPARE(outcomes, (QList{true, false}));
    }
};

TEST_CASE(LateHostTest)
#include "LateHostTest.moc"
