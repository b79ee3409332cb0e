/*
 * Drives the host's address book the way a window would: requests are pushed into a fake link, and
 * the replies, or the calls the host sends back, are compared with what is expected. World joins
 * the fixture with the account, the scopes and the device access, and holds 40 devices unless a
 * test asks for another number. The test of the folders builds its own, smaller set of objects on
 * the same fixture. What one request changes shows in later ones, so the steps within a test build
 * on each other and can't be reordered.
 */
#include "FeatureFixture.h"

#include "host/account/Account.h"
#include "host/devices/DeviceAccess.h"
#include "host/devices/DeviceSearch.h"
#include "host/devices/Folders.h"
#include "host/devices/Scopes.h"
#include "support/TestCase.h"

#include <QSignalSpy>

namespace {

const QString requests = QStringLiteral("com.ostrane.viewer/deviceAccessChannel");
const QString pushes = QStringLiteral("com.ostrane.dazozev/deviceAccessFromNative");

// Takes one field out of each record, in the order of the list. A record without the key gives an
// empty string instead of being left out, so the size is still the number of records.
QStringList each(const QVariant &records, const char *key)
{
    QStringList found;
    for (const QVariant &record : records.toList())
        found.append(record.toMap()[QLatin1String(key)].toString());
    return found;
}

// Members are built in the order in which they are declared, after the base with its window. The
// scopes take the account and the access takes both, so a new order here would pass on something
// that isn't built yet.
struct World : FeatureFixture
{
    explicit World(int devices = 40) : FeatureFixture({.devices = devices}) {}

    QStringList listed() { return each(link.push(requests, QStringLiteral("listFilteredServers")).result, "uuid"); }
    FakeHost::Reply ask(const char *method, const QVariant &argument)
    {
        return link.push(requests, QLatin1String(method), argument);
    }
    // Sends all four fields each time, and those that aren't chosen go out empty. So a call also
    // takes back what an earlier one had set: filter(1, {"offline"}) sends [0, []], [1,
    // ["offline"]], [2, []], [3, []].
    void filter(int field, const QStringList &wanted)
    {
        // Each pair is wrapped in a QVariant before it is appended. As a bare list its two items
        // would be added to the outer list one by one.
        QVariantList fields;
        for (int i = 0; i < 4; ++i)
            fields.append(QVariant(QVariantList{i, QVariant(i == field ? wanted : QStringList()).toList()}));
        QCOMPARE(ask("filterByFields", fields).error, QString());
    }

    Account account{window};
    Scopes scopes{window, account};
    DeviceAccess access{window, account, scopes};
};

} // namespace

class AddressBookTest : public QObject
{
    Q_OBJECT

private slots:
    void everyFilterNarrowsTheListByItself()
    {
        World world;
        QCOMPARE(world.listed().size(), 40);

        // Either word is enough, and case doesn't count: SPARE finds spare-phone.
        world.filter(0, {QStringLiteral("till"), QStringLiteral("SPARE")});
        // Numbers in names count as numbers.
        QCOMPARE(world.listed(), (QStringList{"till-1", "till-2", "till-10", "spare-phone"}));
        world.ask("filterByScopeAndGroup", values(QStringLiteral("org:south"), QString()));
        QCOMPARE(world.listed().size(), 3);
        // This empties field 0 again, as all four fields are sent. The scope has its own request
        // and stays as it was set above.
        world.filter(1, {QStringLiteral("offline")});
        QCOMPARE(world.listed(), QStringList{"till-10"});

        // No field has the index -1, so all four go out empty and none of them filters any longer.
        world.filter(-1, {});
        world.ask("filterByScopeAndGroup", values(QStringLiteral("team:studio"), QStringLiteral("studio-render")));
        QCOMPARE(world.listed(), (QStringList{"render-1", "render-2", "render-3"}));
        // Two empty strings lift the scope and the group. Otherwise the label could only find
        // something within studio-render.
        world.ask("filterByScopeAndGroup", values(QString(), QString()));
        world.ask("filterByLabel", QStringLiteral("family"));
        QCOMPARE(world.listed(), (QStringList{"home-pc", "parents"}));
        // An empty value takes the label from the device, and the very next listing has to follow
        // the changed record.
        world.ask("setUserRecParam", values(QStringLiteral("parents"), QStringLiteral("Labels"), QString()));
        QCOMPARE(world.listed(), QStringList{"home-pc"});

        // 9 is beyond the four fields and Colour is nothing that can be set. Both have to be
        // answered with an error, and the listing after them shows that the label still filters as
        // before.
        QVERIFY(!world.ask("filterByFields", QVariantList{QVariant(values(9, QVariantList()))}).error.isEmpty());
        QVERIFY(!world.ask("setUserRecParam", values(QStringLiteral("parents"), QStringLiteral("Colour"), QString()))
                     .error.isEmpty());
        QCOMPARE(world.listed(), QStringList{"home-pc"});

        // What is offered for a filter doesn't depend on what is filtered.
        const QStringList versions = world.ask("getValuesForFilterOption", 3).result.toStringList();
        // Compared as text, 7.10.3 would come first, since 1 sorts before 9. The parts of a
        // version have to be compared as numbers.
        QVERIFY(versions.indexOf(QStringLiteral("7.9.4")) < versions.indexOf(QStringLiteral("7.10.3")));
    }

    void recordsHoldWhatAWindowReads()
    {
        World world;
        // With an empty list value(0) is an invalid variant and the record an empty map, so a
        // missing record fails at the first comparison instead of reading past the end.
        const QVariantMap record = world.ask("listRecentServers", 1).result.toList().value(0).toMap();
        QCOMPARE(record[QStringLiteral("uuid")].toString(), QStringLiteral("reception"));
        // Four bytes for each pixel and no padding at the end of a row: 10 by 5 pixels would be
        // exactly 200 bytes.
        QCOMPARE(record[QStringLiteral("thumbnail")].toByteArray().size(),
                 record[QStringLiteral("width")].toInt() * record[QStringLiteral("height")].toInt() * 4);
        // Looks at the type because a missing key would also read as an empty string. The value
        // has to be there as a string, even if there is nothing in it.
        QCOMPARE(record[QStringLiteral("selectedPreview")].typeId(), int(QMetaType::QString));
        // 100 nanoseconds since 1601, 38 minutes ago.
        const qint64 ago =
            toFileTime(QDateTime::currentDateTime()) - record[QStringLiteral("lastConnEpoch")].toLongLong();
        // A minute has 600,000,000 of these units, so 38 minutes are 22,800,000,000. One minute
        // more or less is allowed, for the time the test takes and for the division, which rounds
        // down.
        QVERIFY(qAbs(ago / 600'000'000 - 38) <= 1);
        // From 1601 to 1970 there are 11,644,473,600 seconds, and each of them has 10,000,000
        // units.
        QCOMPARE(toFileTime(QDateTime::fromSecsSinceEpoch(0)), Q_INT64_C(116444736000000000));
    }

    void changesAreToldOnceAndSorted()
    {
        World world;
        QSignalSpy changed(&world.host.book, &AddressBook::changed);
        // A name as it is typed, letter by letter. These three changes and the deletion below have
        // to end in a single signal.
        for (const char *typed : {"Z", "Za", "Zan"}) {
            world.ask("setUserRecParam",
                      values(QStringLiteral("reception"), QStringLiteral("FriendlyName"), QString::fromLatin1(typed)));
        }
        QCOMPARE(world.ask("deleteUserRec", QStringLiteral("home-pc")).result, QVariant(true));
        // A team's computer is the team's.
        QCOMPARE(world.ask("deleteUserRec", QStringLiteral("harbour-1")).result, QVariant(false));
        // The signal still has to be on its way here. wait() only notices one that comes while it
        // runs, so a book that told of its changes within the requests would fail after three
        // seconds.
        QVERIFY(changed.wait(3000));
        QCOMPARE(changed.size(), 1);
        QCOMPARE(world.listed().size(), 39);
        // The last name typed, Zan, sorts behind all others, so the device has moved to the end.
        // 39 are left, because only one of the two deletions was accepted.
        QCOMPARE(world.listed().last(), QStringLiteral("reception"));
        QCOMPARE(world.link.take(pushes).constFirst().argument, QVariant(39));
    }

    void thousandsAreFoundByAPartOfTheirName()
    {
        World world(10'000);
        DeviceSearch search(world.window, world.account);
        const QStringList listed = world.listed();
        QCOMPARE(listed.size(), 10'000);
        // A set drops duplicates, so the same size means that no id is listed twice.
        QCOMPARE(QSet<QString>(listed.begin(), listed.end()).size(), 10'000);
        const auto find = [&](const char *text) {
            const auto reply = world.link.push(QStringLiteral("com.ostrane.viewer/searchMenu"),
                                               QStringLiteral("listServers"), QString::fromLatin1(text));
            return each(reply.result, "name");
        };
        // The text is found in the middle of a name and without regard to case.
        QCOMPARE(find("lighth"), QStringList{"Meeting Room Lighthouse"});
        // Names that begin with it come first.
        QVERIFY(find("d").constFirst().startsWith(u'D'));
        QCOMPARE(find("no such computer"), QStringList());
    }

    void foldersAnswerWithTheirLevelAsItIsNow()
    {
        FeatureFixture world;
        FakeHost &window = world.link;
        Account account(world.window);
        Folders folders(world.window, account);
        const QString channel = QStringLiteral("com.ostrane.viewer/labels");
        folders.start();
        // Parents come before what is in them.
        const QList<FakeHost::Call> calls = window.take(channel);
        // Holds the ids met so far. The empty one stands for the top level, so that folders
        // without a parent pass too.
        QSet<QString> known{QString()};
        // The first call isn't a folder and is skipped. In the others the id of the parent comes
        // first and the folder's own second.
        for (const FakeHost::Call &call : calls.mid(1)) {
            QVERIFY(known.contains(call.argument.toStringList().at(0)));
            known.insert(call.argument.toStringList().at(1));
        }
        // The empty id and four folders.
        QCOMPARE(known.size(), 5);

        const auto created =
            window.push(channel, QStringLiteral("createLabel"), values(QStringLiteral("Garden"), QString()));
        // The answer holds one level only, sorted by name. The fourth of the earlier folders lies
        // inside Media and isn't in it.
        QCOMPARE(each(created.result, "name"), (QStringList{"Every day", "Family", "Garden", "Media"}));
        // What it can't do it says, and leaves everything as it was.
        const struct
        {
            const char *method;
            QVariant argument;
        } refused[] = {
            {"createLabel", values(QStringLiteral("Garden"), QString())},
            {"createLabel", values(QStringLiteral("Lost"), QStringLiteral("nowhere"))},
            {"editLabel", values(QStringLiteral("media"), QStringLiteral("Garden"), QString())},
            {"editLabel", values(QStringLiteral("nowhere"), QStringLiteral("Lost"), QString())},
            {"deleteLabel", QStringLiteral("nowhere")},
        };
        // A name that its level already has, a parent that isn't there and a folder that isn't
        // there. The method is printed with a failure, to tell which entry it was.
        for (const auto &test : refused)
            QVERIFY2(!window.push(channel, QLatin1String(test.method), test.argument).error.isEmpty(), test.method);

        const AddressBook &book = world.host.book;
        const auto inside = [&] {
            return std::count_if(book.devices().begin(), book.devices().end(),
                                 [](const Device &device) { return device.folder == u"media-editing"; });
        };
        QVERIFY(inside() > 0);
        // media-editing goes along with the folder it is in. Its devices lose their folder but
        // stay in the book, which still has 40.
        window.push(channel, QStringLiteral("deleteLabel"), QStringLiteral("media"));
        QCOMPARE(inside(), 0);
        QCOMPARE(book.devices().size(), 40);
        folders.start();
        // The opening call, then three folders: four at first, Garden added, Media and the one
        // inside it gone.
        QCOMPARE(window.take(channel).size(), 1 + 3);
    }
};

TEST_CASE(AddressBookTest)
#include "AddressBookTest.moc"
