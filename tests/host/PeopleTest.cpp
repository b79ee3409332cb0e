/*
 * Asks the host, through a fake link, to remove people from the list of those who may connect and
 * to look up groups. A refusal is the error of the request itself, while new lists and the results
 * of lookups come later as calls, so the tests poll for them. The server is built before the
 * people, who take it.
 */
#include "FeatureFixture.h"

#include "host/my_device/People.h"
#include "host/my_device/Server.h"
#include "support/TestCase.h"

// Who may connect to this computer, as the host keeps it.
class PeopleTest : public QObject
{
    Q_OBJECT

private:
    static constexpr auto channel = "com.ostrane.dazozev/serverUi";

    // What the window was told last.
    static QStringList names(const FakeHost &link, const char *list)
    {
        // Each call brings the whole list, so the names start again with each. A list that was
        // never sent gives no names.
        QStringList names;
        for (const FakeHost::Call &call : link.calls) {
            if (call.method != list)
                continue;
            names.clear();
            for (const QVariant &person : call.argument.toList())
                names.append(person.toMap()["name"].toString());
        }
        return names;
    }

private slots:
    void commandsCountWithoutTheEntryForEverybody()
    {
        FeatureFixture world;
        Server server(world.window);
        People people(world.window, server);
        const auto remove = [&world](int index) {
            return world.link.push(channel, "remove", QVariantMap{{"index", index}, {"authType", "SystemAuth"}}).error;
        };
        QCOMPARE(remove(0), QString());
        // The entry with the empty name is the one for everybody and isn't counted. So 0 was
        // administrators, and now robin is 0, former-staff 1, Guest 2, and 3 is past the end.
        QTRY_COMPARE(names(world.link, "updateSystemAuthPrincipals"),
                     QStringList({"", "robin", "former-staff", "Guest"}));
        // The guest stays, and so does whoever isn't there.
        QVERIFY(!remove(2).isEmpty());
        QVERIFY(!remove(3).isEmpty());
        people.refuse();
        // Robin could have been removed before the refusal. The changes name only the one removal
        // that was carried out.
        QVERIFY(!remove(0).isEmpty());
        QCOMPARE(people.changes(), QStringLiteral("removed administrators"));
    }

    void groupsAreFoundOrNot()
    {
        FeatureFixture world;
        Server server(world.window);
        const People people(world.window, server);
        const std::pair<const char *, const char *> groups[] = {{"design", ""},
                                                                {"Nobody", "notFound"},
                                                                {"Board", "permissionDenied"},
                                                                {"Branch office", "connectionError"}};
        // One that never gets an answer, before all others.
        world.link.push(channel, "lookupGroupByName", QVariantMap{{"name", "Archive"}, {"requestId", "never"}});
        // The expected error goes along as the id of the request, so each answer brings what it
        // has to be compared with, in whatever order they come. Nobody is sent with notFound and
        // has to come back with it; for design both are empty, which means success.
        for (const auto &[name, error] : groups)
            world.link.push(channel, "lookupGroupByName", QVariantMap{{"name", name}, {"requestId", error}});
        // Five were asked for, and four answers come.
        QTRY_COMPARE(world.link.calls.size(), 4);
        for (const FakeHost::Call &call : std::as_const(world.link.calls)) {
            const QVariantMap result = call.argument.toMap();
            QCOMPARE(result["error"].toString(), result["requestId"].toString());
            QCOMPARE(result["success"].toBool(), result["requestId"].toString().isEmpty());
        }
    }
};

TEST_CASE(PeopleTest)
#include "PeopleTest.moc"
