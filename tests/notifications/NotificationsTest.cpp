/*
 * Feeds lists of notifications to the module through a fake host and checks where they end up: on
 * the bell, in the server status, in the list for this device or among the resolved ones. Each
 * accepted update replaces the one before, so tests push one list after another and read the ids
 * that are left. Other tests cover what goes back to the host, the testers' own notifications and
 * the prompts for a master password. Each test builds its own Fixture, while the feature flags are
 * global and have to be reset.
 */
#include "notifications/NotificationsModule.h"
#include "notifications/server_status/StatusSeverity.h"
#include "platform/window/WindowAdaptor.h"
#include "support/TestCase.h"
#include "support/TestWindow.h"

#include <QSignalSpy>

namespace {

const QString channel = QStringLiteral("com.ostrane.dazozev/notifications-server");

QVariantMap sent(const QString &id, int severity, const QVariantMap &more = {})
{
    QVariantMap map{{"id", id},
                    {"title", id},
                    {"desc", ""},
                    {"recovery", 1},
                    {"resolveType", 0},
                    {"severity", severity},
                    {"destination", "serverStatus"}};
    // Entries in more replace the defaults of the same name, so a test can change the destination
    // or give a field a wrong type.
    map.insert(more);
    return map;
}

// Ids are single letters here, so one string shows both what is listed and in which order: bac is
// b, then a, then c.
QString ids(NotificationListModel &list)
{
    QString all;
    for (const NotificationData &event : list.items())
        all += event.id;
    return all;
}

} // namespace

class NotificationsTest : public QObject
{
    Q_OBJECT

    struct Fixture
    {
        QString push(const QVariantList &events)
        {
            const QString error = host.push(channel, "updateEvents", events).error;
            QCoreApplication::processEvents();
            return error;
        }

        // The order matters: the members below are built from those above them and destroyed
        // before them.
        FakeHost host;
        TestWindow window{host};
        MainShellModule shell{window.parts};
        NotificationsModule module{window.parts, shell};
        NotificationBellBloc &bell = module.bell;
        ServerStatusBloc &status = module.serverStatus;
    };

private slots:
    // Runs after a failed test too, so the testers' flag doesn't leak into the next one.
    void cleanup() { FeatureFlags::init({}); }

    void eachListHasItsOwnWorstFirst()
    {
        Fixture f;
        QCOMPARE(f.push({sent("a", 1), sent("b", 2), sent("c", 1), sent("d", 0),
                         sent("e", 0, {{"destination", "bell"}}), sent("f", 2, {{"destination", "x"}})}),
                 QString());
        // The highest severity goes first, and equals keep the order in which they came: b has 2,
        // a and c have 1. With 0, d isn't shown here, but it is in the list for this device, as is
        // f with its unknown destination.
        QCOMPARE(ids(*f.status.events()), "bac");
        QCOMPARE(ids(*f.bell.events()), "e");
        QCOMPARE(ids(*f.module.myDevice.events()), "bfacde");
        QCOMPARE(f.bell.highestSeverity(), int(NotificationSeverity::Info));
        QCOMPARE(f.status.highestSeverity(), NotificationSeverity::Error);
        QCOMPARE(StatusSeverity().labels().value(f.status.highestSeverity()), "Required");
        QCOMPARE(StatusSeverity().labels().value(NotificationSeverity::Warn), "Recommended");

        // One bad notification, and nothing changes.
        for (const QVariantMap &bad : {QVariantMap{{"severity", 3}}, QVariantMap{{"severity", -1}},
                                       QVariantMap{{"title", {}}}, QVariantMap{{"recovery", "1"}}})
            QVERIFY(!f.push({sent("z", 1), sent("y", 1, bad)}).isEmpty());
        // The z was valid each time, but it came together with a bad one, so the whole list was
        // refused.
        QCOMPARE(ids(*f.status.events()), "bac");
        f.push({});
        // An empty list is valid and clears what was there; -1 stands for no notification at all.
        QCOMPARE(f.bell.highestSeverity(), -1);
    }

    void whatHasGoneIsShownAsResolvedForAWhile()
    {
        Fixture f;
        f.push({sent("a", 2), sent("b", 1)});
        f.push({sent("b", 1)});
        QCOMPARE(ids(*f.status.resolved()), "a");
        // The host still sends b, but with severity 0 it has no place in the status, so it counts
        // as resolved and is listed before a.
        f.push({sent("b", 0)});
        QCOMPARE(ids(*f.status.resolved()), "ba");
        f.push({sent("a", 1)});
        QCOMPARE(ids(*f.status.resolved()), "b");
        f.status.dismissResolved(f.status.resolved()->items().first());
        QCOMPARE(ids(*f.status.resolved()), "");
    }

    void onlyWhatIsListedIsResolved()
    {
        Fixture f;
        f.push({sent("a", 2), sent("p", 2, {{"resolveType", 1}, {"destination", "bell"}})});
        const NotificationData seen = f.status.events()->items().first();
        f.status.resolve(seen);
        QCOMPARE(f.host.methods(channel), QStringList());
        f.host.push(channel, "setActive", true);
        f.status.resolve(seen);
        // It's resolved on a web page.
        f.bell.resolve(f.bell.events()->items().first());
        QCOMPARE(f.host.take(channel), (QList<FakeHost::Call>{{channel, "resolveEvent", "a"}}));
        f.push({sent("a", 2, {{"desc", "Another"}})});
        // The copy in seen is out of date, since the listed a now has another text, so nothing is
        // sent for it.
        f.status.resolve(seen);
        QCOMPARE(f.host.methods(channel), QStringList());
        f.host.push(WindowAdaptor::channel, "restored");
        QCOMPARE(f.host.methods(channel), QStringList("refreshEvents"));
    }

    void testersSeeTheirOwn()
    {
        FeatureFlags::init({"testFeaturesEnabled"});
        Fixture f;
        TestFeaturesNotificationService &tests = *f.module.tests;
        f.push({sent("a", 2)});
        QCoreApplication::processEvents();
        QCOMPARE(ids(*f.status.events()), "a");
        tests.setChecked(0, TestFeaturesNotificationTarget::Bell, true);
        QVERIFY(!tests.allOnBell());
        tests.setDebug(true);
        tests.setAllChecked(TestFeaturesNotificationTarget::Bell, true);
        QVERIFY(tests.allOnBell());
        tests.setChecked(1, TestFeaturesNotificationTarget::Bell, false);
        tests.setChecked(1, TestFeaturesNotificationTarget::ServerStatus, true);
        QCoreApplication::processEvents();
        // All of them were on the bell until row 1 was taken off. The host's own a is hidden as
        // long as debug is on, which leaves the status empty.
        QCOMPARE(f.bell.events()->count(), 11);
        QCOMPARE(f.status.events()->count(), 0);
        const NotificationData first = f.bell.events()->items().first();
        f.bell.resolve(first);
        // A resolved one stays for a while and then goes by itself: there are still 11 after 1.5
        // seconds, and 10 within another 5.
        QTest::qWait(1500);
        QCOMPARE(f.bell.events()->count(), 11);
        QTRY_COMPARE_WITH_TIMEOUT(f.bell.events()->count(), 10, 5000);
        tests.setDebug(false);
        QCoreApplication::processEvents();
        QCoreApplication::processEvents();
        QCOMPARE(ids(*f.status.events()), "a");
    }

    // Each attempt is sent once, and an answer concerns only the prompt that it belongs to.
    void asksForTheMasterPassword()
    {
        const QString questions = QStringLiteral("com.ostrane.dazozev/loomMasterPasswordGet");
        const QString answers = QStringLiteral("com.ostrane.dazozev/loomMasterPasswordGetCb");
        Fixture f;
        MasterPasswordPrompts &open = f.module.masterPassword;
        const auto prompt = [&](int row) {
            return open.data(open.index(row), Qt::UserRole).value<MasterPasswordPrompt *>();
        };
        f.host.push(questions, "getMasterPassword", "First?");
        f.host.push(questions, "getMasterPassword", "Second?");
        QCOMPARE(open.rowCount(), 2);
        f.host.answer(answers, "masterPasswordRes", [](const QVariant &password) {
            return QVariantMap{{"success", password == QVariant("right")}, {"error", "Wrong"}};
        });
        f.host.hold(answers, "masterPasswordRes");
        // Of these three only the second is sent. The empty one is no attempt, and the last comes
        // while the second still waits for its answer.
        prompt(0)->enter("");
        prompt(0)->enter("wrong");
        prompt(0)->enter("wrong");
        QCOMPARE(f.host.take(answers).size(), 1);
        f.host.release();
        QCOMPARE(prompt(0)->errorText(), "Wrong");
        f.host.hold(answers, "masterPasswordRes");
        prompt(0)->enter("right");
        prompt(1)->cancel();
        QCOMPARE(open.rowCount(), 1);
        QCOMPARE(f.host.take(answers).last().argument, QVariant());
        // Two answers are let go here: a success for the first prompt and a failure for the one
        // already cancelled, which must not touch the first.
        f.host.release();
        QCOMPARE(open.rowCount(), 0);
    }
};

TEST_CASE(NotificationsTest)
#include "NotificationsTest.moc"
