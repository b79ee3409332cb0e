/*
 * Checks how device lists are read from a message into DeviceViewModel records and how those
 * records reach QML. Maps are written with MessageWriter, read back with DeviceListReader and
 * compared with the records that come out. One test keeps its reader from list to list, because a
 * later read may hand out records of the one before. The last test pushes records into a
 * DeviceListModel and looks at them through QML delegates.
 */
#include "devices/list/DeviceListModel.h"
#include "devices/list/DeviceListReader.h"
#include "platform/messages/MessageError.h"
#include "platform/messages/MessageWriter.h"
#include "support/DeviceMaps.h"
#include "support/TestCase.h"

#include <QQmlComponent>
#include <QQmlEngine>

namespace {

// A new reader for each call, so no record can come from an earlier list.
QList<DeviceViewModel> read(const QVariantList &maps)
{
    MessageWriter writer;
    writer.writeValue(maps);
    return DeviceListReader().read(MessageReader(writer.bytes()));
}

DeviceViewModel readOne(const QVariantMap &map)
{
    return read(QVariantList{map}).constFirst();
}

// Copies of a QString share one buffer, while equal texts that were decoded apart have one each.
// Equal addresses therefore show that a record was handed on and not read again.
bool isSameObject(const DeviceViewModel &a, const DeviceViewModel &b)
{
    return a.uuid().constData() == b.uuid().constData();
}

} // namespace

class DeviceViewModelTest : public QObject
{
    Q_OBJECT

private slots:
    void whatIsMissingIsEmpty()
    {
        // Name and sessions are there without a value, and the rest is left out; both ways must
        // give the defaults.
        const DeviceViewModel device = readOne({{"uuid", "1"}, {"name", {}}, {"activeSessions", {}}});
        QCOMPARE(device.uuid(), "1");
        QCOMPARE(device.name(), QString());
        QCOMPARE(device.activeSessions(), 0);
        QCOMPARE(device.presence(), PresenceState::Unknown);
        QCOMPARE(device.selectedPreview(), DeviceScreenPreview::Thumbnail);
        QVERIFY(device.canRename() && !device.canDelete());
        QVERIFY(device.sessionsText().isEmpty() && !device.lastConnTime().isValid());
    }

    void neighboursDontMixUpTheirTexts()
    {
        const QVariantList maps = deviceMaps(300);
        const QList<DeviceViewModel> devices = read(maps);
        QCOMPARE(devices.size(), maps.size());
        for (int i = 0; i < devices.size(); ++i) {
            const QVariantMap map = maps.at(i).toMap();
            // Each field is compared with the map at the same index, so a text taken from a
            // neighbour fails wherever the two differ.
            const DeviceViewModel &device = devices.at(i);
            QCOMPARE(device.name(), map["name"].toString());
            QCOMPARE(device.onlineStatus(), map["onlineStatus"].toString());
            QCOMPARE(device.lastSeen(), map["lastSeen"].toString());
            QCOMPARE(device.lastConn(), map["lastConn"].toString());
            QCOMPARE(device.host(), map["host"].toString());
            QCOMPARE(device.os(), map["os"].toString());
            QCOMPARE(device.serverVersion(), map["serverVersion"].toString());
            QCOMPARE(device.teamName(), map["teamName"].toString());
            QCOMPARE(device.lastConnEpoch(), map["lastConnEpoch"].toLongLong());
            QCOMPARE(device.activeSessions(), map["activeSessions"].toLongLong());
        }
    }

    void whatIsAsItWasStaysTheSameObject()
    {
        // One reader for all the reads below, including the one that throws. With a new one each
        // time there would be nothing to reuse.
        DeviceListReader reader;
        // Puts as many nulls in front as shift says and starts reading behind them, so the same
        // list lies at another offset. This counts on a null taking one byte.
        const auto read = [&](const QVariantList &maps, int shift) {
            MessageWriter writer;
            for (int i = 0; i < shift; ++i)
                writer.writeNull();
            writer.writeValue(maps);
            return reader.read(MessageReader(writer.bytes(), nullptr, shift));
        };
        QVariantList maps = deviceMaps(100);
        // Where this stands decides how it's written.
        QVariantMap padded = maps.at(3).toMap();
        // With no nulls in front and then five, this number is written differently, so the record
        // counts as changed though its values are the same.
        padded["unknown"] = QVariantList{1.5};
        maps[3] = padded;
        const QList<DeviceViewModel> before = read(maps, 0);

        // Many in a row, as when a whole office has gone offline.
        for (int i = 60; i < 80; ++i)
            maps[i] = deviceMap(maps.at(i).toMap()["uuid"].toString(), "changed");
        maps[10] = deviceMap("new", "new");
        maps.insert(20, deviceMap("inserted", "inserted"));
        // Takes away nine records that were neither replaced nor changed, so the sum below needs
        // no allowance for them.
        maps.remove(50, 9);
        maps.move(80, 30);
        const QList<DeviceViewModel> after = read(maps, 5);
        QCOMPARE(after.size(), maps.size());
        int kept = 0;
        for (int i = 0; i < after.size(); ++i) {
            QCOMPARE(after.at(i).uuid(), maps.at(i).toMap()["uuid"].toString());
            QCOMPARE(after.at(i).name(), maps.at(i).toMap()["name"].toString());
            kept += std::any_of(before.begin(), before.end(),
                                [&](const DeviceViewModel &device) { return isSameObject(device, after.at(i)); });
        }
        // All but the new ones, the padded and the changed.
        QCOMPARE(kept, maps.size() - 3 - 20);

        QCOMPARE(read(maps, 2), after);

        maps[7] = deviceMap("wrong", "wrong", {{"os", 1}});
        // The error comes in the middle of the list, and the same reader must still read the next
        // list in full.
        QVERIFY_THROWS_EXCEPTION(MessageError, read(maps, 0));
        maps.removeAt(7);
        QCOMPARE(read(maps, 1).size(), maps.size());
    }

    void presenceIsReadWhateverItsCase()
    {
        QCOMPARE(readOne({{"onlineStatus", "ONLINE"}}).presence(), PresenceState::Online);
        QCOMPARE(readOne({{"onlineStatus", "Offline"}}).presence(), PresenceState::Offline);
        QCOMPARE(readOne({{"onlineStatus", "away"}}).presence(), PresenceState::Unknown);
    }

    void onlyTheConsoleNamesAndRemovesItsDevices()
    {
        const DeviceViewModel fromConsole = readOne({{"browserSource", "KEL"}, {"notInTeam", true}});
        QVERIFY(!fromConsole.canRename() && !fromConsole.canDelete());
        // Unlike the presence, the source is compared by case: kel isn't KEL, so both are allowed.
        const DeviceViewModel other = readOne({{"browserSource", "kel"}, {"notInTeam", true}});
        QVERIFY(other.canRename() && other.canDelete());
    }

    void aValueOfAnotherTypeFailsTheList_data()
    {
        QTest::addColumn<QVariantMap>("map");
        const QByteArray pixels(4, 'x');
        QTest::newRow("name") << QVariantMap{{"name", 5}};
        QTest::newRow("sessions") << QVariantMap{{"activeSessions", 1.0}};
        QTest::newRow("team") << QVariantMap{{"notInTeam", 1}};
        QTest::newRow("unused") << QVariantMap{{"deviceName", false}};
        QTest::newRow("unknown picture") << QVariantMap{{"selectedPreview", "4"}};
        QTest::newRow("no picture") << QVariantMap{{"selectedPreview", ""}};
        // A null fails here, though it passes for a name, and leaving the key out gives Thumbnail.
        QTest::newRow("picture null") << QVariantMap{{"selectedPreview", {}}};
        QTest::newRow("pixels without height") << QVariantMap{{"thumbnail", pixels}, {"width", 1}};
        QTest::newRow("pixels with a width that is a text")
            << QVariantMap{{"thumbnail", pixels}, {"width", "1"}, {"height", 1}};
    }
    void aValueOfAnotherTypeFailsTheList()
    {
        QFETCH(QVariantMap, map);
        // The good record comes first and is lost as well: the read throws and gives no shorter
        // list.
        QVERIFY_THROWS_EXCEPTION(MessageError, read(QVariantList{deviceMap("1", "good"), map}));
    }

    void aBadgeCountsToThree()
    {
        QCOMPARE(readOne({{"activeSessions", 3}}).sessionsText(), "3");
        QCOMPARE(readOne({{"activeSessions", 4}}).sessionsText(), "3+");
    }

    void aPictureHasAllItsPixels()
    {
        const auto hasPicture = [](int bytes, int width, int height) {
            const QVariantMap map = {{"thumbnail", QByteArray(bytes, 'x')}, {"width", width}, {"height", height}};
            return !readOne(map).thumbnail().isNull();
        };
        // Four bytes a pixel: 3 x 2 x 4 = 24.
        QVERIFY(hasPicture(24, 3, 2));
        // One byte short, one pixel too many, two negative sides whose product would still fit 24
        // bytes, and no pixels at all.
        QVERIFY(!hasPicture(23, 3, 2) && !hasPicture(28, 3, 2) && !hasPicture(24, -3, -2) && !hasPicture(0, 0, 0));
    }

    void theIconFollowsTheSystem()
    {
        QCOMPARE(DeviceViewModel::getOsIcon("iOS 17"), "apple");
        QCOMPARE(DeviceViewModel::getOsIcon("Mac OS X 10.15"), "apple");
        QCOMPARE(DeviceViewModel::getOsIcon("Windows 11 Pro"), "microsoft-windows");
        QCOMPARE(DeviceViewModel::getOsIcon("Ubuntu 22.04"), "linux");
        QCOMPARE(DeviceViewModel::getOsIcon("Debian"), "monitor");
    }

    void aDelegateHoldsItsRecord()
    {
        // Made before the engine and the object, so it's destroyed after the delegates that show
        // it.
        DeviceListModel model;
        model.push(read(QVariantList{deviceMap("1", "first", {{"selectedPreview", "3"}}), deviceMap("2", "second")}));
        QQmlEngine engine;
        engine.addImportPath("qrc:/");
        QQmlComponent component(&engine);
        component.setData(R"(
            import QtQml
            import Ostrane.Devices
            Instantiator {
                delegate: QtObject {
                    required property deviceViewModel device
                    readonly property string text: device.name + (device.selectedPreview === DeviceScreenPreview.Laptop ? " on a lap" : "")
                }
                property int rows: model.count
            })",
                          {});
        const std::unique_ptr<QObject> object(
            component.createWithInitialProperties({{"model", QVariant::fromValue(&model)}}));
        QVERIFY2(object, qPrintable(component.errorString()));
        const auto text = [&](int row) {
            QObject *delegate = nullptr;
            QMetaObject::invokeMethod(object.get(), "objectAt", Q_RETURN_ARG(QObject *, delegate), Q_ARG(int, row));
            return delegate->property("text").toString();
        };
        QCOMPARE(text(0), "first on a lap");
        // A push replaces the list, so there are still two rows. The first record comes without a
        // preview now, which takes it back to Thumbnail and drops the ending.
        model.push(read(QVariantList{deviceMap("1", "first"), deviceMap("2", "renamed")}));
        QCOMPARE(text(0), "first");
        QCOMPARE(text(1), "renamed");
        QCOMPARE(object->property("rows").toInt(), 2);
    }
};

TEST_CASE(DeviceViewModelTest)
#include "DeviceViewModelTest.moc"
