#include "DeviceWindow.h"

#include "support/QmlScene.h"
#include "support/TestCase.h"

namespace {

const QByteArray page = R"(
    import Ostrane.Devices
    import Ostrane.LumoTheme
    Rectangle {
        width: 1000; height: 420
        color: Theme.colors.surfaceContainerLowest
        DeviceListSubMenuBar { width: 1000 }
        DeviceAccessListView { objectName: 'view'; y: 40; width: 1000; height: 340 }
        DeviceAccessBottomBar { y: 380; width: 1000; pages: DeviceAccessListViewModel.pages }
    })";

} // namespace

class DeviceTableTest : public QObject
{
    Q_OBJECT
private slots:
    void init() { window.start(deviceMaps(42)); }

    void connects()
    {
        QmlScene scene(page, {1000, 420});
        recorded();
        scene.hover("listDeviceItem_1_actions.dazozev");
        scene.click("listDeviceItem_1_actions.dazozev");
        QCOMPARE(window.connected(), QVariantList{uuid(1)});
        QCOMPARE(recorded(), QStringList("dazozev"));
        // The row says so, and takes no second press.
        QVERIFY(scene.find("dazozevingIndicator"));
        scene.click("listDeviceItem_1_actions.dazozev");
        QCOMPARE(window.connected(), QVariantList());

        // Nothing that a finger needs waits for a pointer.
        scene.touch("listDeviceItem_2_actions.dazozev");
        QCOMPARE(window.connected(), QVariantList{uuid(2)});
        scene.click("listDeviceItem_3_name");
        scene.doubleClick("listDeviceItem_3_name");
        QCOMPARE(window.connected(), QVariantList{uuid(3)});
        QCOMPARE(recorded().last(), "devicesDazozev-onDoubleTap");
        openMenu(scene, 4);
        QCOMPARE(recorded(), QStringList());
        scene.key(Qt::Key_Escape);
        QTRY_VERIFY_WITH_TIMEOUT(!scene.find("dazozevingIndicator"), 3000);

        // By key the devices are one stop behind the titles. Without a row there's nothing to connect to.
        window.table.pages()->focusDevice({});
        scene.item("listSectionTitle_version").forceActiveFocus(Qt::TabFocusReason);
        scene.key(Qt::Key_Tab);
        scene.key(Qt::Key_Return);
        QCOMPARE(window.connected(), QVariantList());
        for (const Qt::Key key : {Qt::Key_Down, Qt::Key_Down, Qt::Key_Down, Qt::Key_Up})
            scene.key(key);
        scene.key(Qt::Key_Return);
        QCOMPARE(window.connected(), QVariantList{uuid(1)});
        scene.key(Qt::Key_Space);
        scene.settle();
        QVERIFY(scene.find("contextMenuRename"));
        scene.key(Qt::Key_Escape);
        scene.key(Qt::Key_Tab);
        QVERIFY(!scene.focused().startsWith("listDeviceItem"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    // Whatever the host does, the next Enter reaches the same device or none.
    void theKeyboardIsNotAtTheNeighbour()
    {
        QmlScene scene(page, {1000, 420});
        openMenu(scene, 2);
        scene.click("contextMenuRename");
        scene.settle();
        scene.type("zz");
        QVariantList devices = deviceMaps(42);
        devices.move(2, 41);
        window.push(devices);
        scene.key(Qt::Key_Return);
        QTRY_COMPARE(window.table.pages()->focusedRow(), -1);
        scene.key(Qt::Key_Return);
        QCOMPARE(window.connected(), QVariantList());
        scene.key(Qt::Key_Home);
        scene.key(Qt::Key_Down);
        devices.move(1, 4);
        window.push(devices);
        scene.settle();
        scene.key(Qt::Key_Return);
        QCOMPARE(window.connected(), QVariantList{uuid(1)});
        QCOMPARE(scene.warnings(), QStringList());
    }

    void anOpenMenuStaysWithItsDevice()
    {
        QmlScene scene(page, {1000, 420});
        openMenu(scene, 1);
        // The press is over.
        QTest::qWait(500);
        const qreal before = scene.item("deviceOptionsMenu").mapToScene({0, 0}).y();
        QVariantList devices = deviceMaps(42);
        devices.move(1, 4);
        window.push(devices);
        QTRY_COMPARE(scene.item("deviceOptionsMenu").mapToScene({0, 0}).y(), before + 3 * 31);
        devices.removeAt(4);
        window.push(devices);
        QTRY_VERIFY(!scene.find("deviceOptionsMenu"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    // Such as the row whose renaming that press has ended.
    void whatHasWaitedForAPressWaitsForItsMenu()
    {
        for (const bool goes : {false, true}) {
            QVariantList devices = deviceMaps(42);
            window.push(devices);
            QmlScene scene(page, {1000, 420});
            openMenu(scene, 4);
            const QPoint entry = scene.centre("contextMenuRename");
            devices.move(1, 7);
            window.push(devices);
            QTest::qWait(1000);
            QCOMPARE(scene.centre("contextMenuRename"), entry);
            if (goes) {
                devices.removeAt(3);
                window.push(devices);
            } else {
                scene.key(Qt::Key_Escape);
            }
            QTRY_VERIFY(!scene.find("deviceOptionsMenu"));
            QTRY_COMPARE(text(scene, "listDeviceItem_1_name"), "office-pc-2");
        }
    }

    // After a filter without an answer the rows are those of the next one.
    void showsTheRowsOfTheLastFilter()
    {
        QmlScene scene(R"(
            import Ostrane.Devices
            DeviceAccessListView {
                width: 1000; height: 340
                placeholder: DeviceAccessPageModel.placeholder === DeviceAccessPageModel.Empty ? nothing : null
                Component { id: nothing; Item { objectName: 'nothing' } }
            })",
                       {1000, 340});
        scene.settle();
        for (const QVariantList &devices : {QVariantList(), deviceMaps(42).mid(20, 2)}) {
            window.listed = devices;
            window.model.selectFavorite("7");
            scene.settle();
            QCOMPARE(bool(scene.find("nothing")), devices.isEmpty());
            QCOMPARE(bool(scene.find("listDeviceItem_0_name")), !devices.isEmpty());
        }
        QCOMPARE(text(scene, "listDeviceItem_0_name"), "office-pc-20");
        QCOMPARE(text(scene, "listDeviceItem_1_name"), "office-pc-21");
        window.model.selectFavorite({});
        QCOMPARE(scene.warnings(), QStringList());
    }

    void renames()
    {
        QmlScene scene(page, {1000, 420});
        openMenu(scene, 3);
        scene.click("contextMenuRename");
        scene.settle();
        QCOMPARE(scene.focused(), "serverNameTextField");
        scene.type("Till");
        scene.key(Qt::Key_Left);
        // The host's list has an older name by now, and another order.
        QVariantList devices = deviceMaps(42);
        devices.move(3, 5);
        window.push(devices);
        scene.settle();
        scene.type("l");
        QCOMPARE(scene.property("serverName", "text").toString(), QStringLiteral("Tilll"));
        QCOMPARE(lastCall("setUserRecParam"), QVariant(QVariantList{uuid(3), "FriendlyName", "Tilll"}));
        // Nobody's row runs away while they type in it.
        QTRY_COMPARE(text(scene, "listDeviceItem_3_name"), QStringLiteral("Tilll"));

        scene.key(Qt::Key_Return);
        scene.settle();
        QVERIFY(!scene.find("serverName"));
        QTRY_COMPARE(text(scene, "listDeviceItem_5_name"), QStringLiteral("Tilll"));
        QCOMPARE(window.table.pages()->focusedRow(), 5);

        // A press elsewhere ends it too, and nothing is left of one whose device has gone.
        openMenu(scene, 1);
        scene.click("contextMenuRename");
        scene.settle();
        scene.clickAt({500, 398});
        QTRY_VERIFY(!scene.find("serverName"));
        // The same press twice in a second counts once.
        QTest::qWait(1000);
        openMenu(scene, 1);
        scene.click("contextMenuRename");
        scene.settle();
        scene.type("Till");
        scene.key(Qt::Key_Escape);
        QCOMPARE(lastCall("setUserRecParam"), QVariant(QVariantList{uuid(1), "FriendlyName", "office-pc-1"}));
        QTRY_VERIFY(!scene.find("serverName"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    // Its field goes with the page.
    void renamingEndsWithThePage()
    {
        for (const char *view : {"DeviceAccessListView", "DeviceAccessGridView"}) {
            QmlScene scene(QByteArray("import Ostrane.Devices\n") + view + " { width: 1000; height: 400 }",
                           {1000, 400});
            window.push(deviceMaps(42));
            scene.settle();
            window.table.pages()->focusRow(1);
            window.grid.pages()->focusRow(1);
            window.model.beginRenaming(window.model.getServers().at(1));
            scene.settle();
            QVERIFY(scene.find("serverName"));
            window.push({});
            scene.settle();
            QVERIFY(scene.find("serverName"));
        }
        QTRY_COMPARE(window.model.renaming()->uuid(), QString());
    }

    // As the folders beside the devices take them.
    void areCarriedElsewhere()
    {
        for (const auto &[view, held] : {std::pair("DeviceAccessListView", "listDeviceItem_1_os"),
                                         std::pair("DeviceAccessGridView", "gridDeviceItem_1")}) {
            window.start(deviceMaps(42));
            QmlScene scene(QByteArray(R"(
                import Ostrane.Devices
                Item {
                    width: 1000; height: 420
                    VIEW { width: 800; height: 420 }
                    DropArea {
                        property string taken
                        objectName: 'folder'
                        x: 800; width: 200; height: 420
                        keys: ['device']
                        onDropped: drop => taken = drop.source.device.uuid
                    }
                })")
                               .replace("VIEW", view),
                           {1000, 420});
            const auto carry = [&, held = held](int wait) {
                scene.press(scene.centre(held));
                QTest::qWait(wait);
                scene.moveTo({700, 200});
                scene.moveTo({900, 200});
            };
            // A press that is none but a bit long.
            carry(200);
            QVERIFY(!scene.find("draggedDevice"));
            scene.release({900, 200});

            carry(600);
            QVERIFY(scene.find("draggedDevice"));
            // It may have gone meanwhile.
            window.push({});
            scene.release({900, 200});
            QCOMPARE(scene.property("folder", "taken").toString(), uuid(1));
            scene.settle();
            QVERIFY(!scene.find("draggedDevice"));
            QCOMPARE(window.connected(), QVariantList());
            QCOMPARE(scene.warnings(), QStringList());
        }
    }

    void removesOnlyWhatIsConfirmed()
    {
        window.host.answer(deviceChannel, "deleteUserRec", true);
        window.start({deviceMap("mine", "mine", {{"notInTeam", true}}), deviceMap("team", "team"),
                      deviceMap("too", "mine too", {{"notInTeam", true}}),
                      deviceMap("console", "console", {{"notInTeam", true}, {"browserSource", "KEL"}})});
        QmlScene scene(page, {1000, 420});
        openMenu(scene, 1);
        QVERIFY(scene.find("contextMenuRename") && !scene.find("contextMenuDelete"));
        scene.key(Qt::Key_Escape);
        openMenu(scene, 3);
        QVERIFY(!scene.find("contextMenuRename") && !scene.find("contextMenuDelete"));
        scene.key(Qt::Key_Escape);

        for (const auto &[row, answer] : {std::pair(0, "dialogNoButton"), std::pair(2, "dialogYesButton")}) {
            openMenu(scene, row);
            // The same press twice in a second counts once.
            QTest::qWait(row * 500);
            scene.click("contextMenuDelete");
            scene.settle();
            QCOMPARE(lastCall("deleteUserRec"), QVariant());
            // The menu is long gone, and its row shows another device.
            window.model.toggleSort(ListDisplayOptions::Name);
            scene.click(answer);
            scene.settle();
            window.model.toggleSort(ListDisplayOptions::Name);
        }
        QCOMPARE(lastCall("deleteUserRec"), QVariant("too"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    void putsIntoFavorites()
    {
        const QString labels = QStringLiteral("com.ostrane.viewer/labels");
        window.host.push(labels, "addLabel", QVariantList{"", "7", "Servers"});
        window.host.push(labels, "addLabel", QVariantList{"7", "8", "Old <b>ones</b>"});
        window.host.push(labels, "addLabel", QVariantList{"", "9", "Tills"});
        window.host.answer(deviceChannel, "setUserRecParam", true);
        QmlScene scene(page, {1000, 420});
        openMenu(scene, 0);
        QVERIFY(!scene.find("contextMenuRemoveFromFavorites"));
        scene.click("contextMenuAddToFavorites");
        scene.settle();
        scene.click("favoriteFolder_9");
        QCOMPARE(lastCall("setUserRecParam"), QVariant(QVariantList{uuid(0), "Labels", "9"}));
        scene.settle();
        QVERIFY(!scene.find("deviceOptionsMenu"));

        // Everything by key, into a folder's folder. A refusal leaves the menu open.
        window.host.refuse(deviceChannel, "setUserRecParam", "no");
        openMenu(scene, 1);
        for (const Qt::Key key : {Qt::Key_Up, Qt::Key_Right})
            scene.key(key);
        scene.settle();
        scene.key(Qt::Key_Right);
        scene.settle();
        scene.key(Qt::Key_Return);
        QCOMPARE(lastCall("setUserRecParam"), QVariant(QVariantList{uuid(1), "Labels", "8"}));
        scene.settle();
        QVERIFY(scene.find("deviceOptionsMenu"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    void sortsByItsTitles()
    {
        QmlScene scene(page, {1000, 420});
        scene.click("listSectionTitle_os");
        QCOMPARE(window.model.getServers().first().os(), "Ubuntu 22.04 LTS");
        scene.click("listSectionTitle_os");
        QCOMPARE(window.model.getServers().first().os(), "macOS 14.2");
        scene.settle();
        QCOMPARE(scene.evaluate("listDeviceItem_0_os", "item.text").toString(), "macOS 14.2");
    }

    // However narrow it is, the way to connect stays in sight.
    void keepsTheButtonsInSight()
    {
        QmlScene scene(page, {1000, 420});
        const auto end = [&] {
            const QQuickItem &button = scene.item("listDeviceItem_0_actions.menuButton");
            return button.mapToScene({button.width(), 0}).x();
        };
        QCOMPARE(end(), 980.0);
        scene.item("view").setWidth(450);
        scene.settle();
        QCOMPARE(end(), 430.0);
        scene.hover("listDeviceItem_0_actions.dazozev");
        scene.click("listDeviceItem_0_actions.dazozev");
        QCOMPARE(window.connected(), QVariantList{uuid(0)});

        // Too wide isn't too many: there are no pages to turn.
        window.push(deviceMaps(3));
        scene.settle();
        QVERIFY(!scene.find("daPageNavigatorKey"));
    }

private:
    void openMenu(QmlScene &scene, int row)
    {
        const QString button = QStringLiteral("listDeviceItem_%1_actions.menuButton").arg(row);
        scene.hover(button);
        scene.click(button);
        scene.settle();
    }
    QVariant lastCall(const QString &method) const
    {
        for (qsizetype i = window.host.calls.size(); i-- > 0;) {
            if (window.host.calls.at(i).method == method)
                return window.host.calls.at(i).argument;
        }
        return {};
    }
    // The events since the last time.
    static QStringList recorded()
    {
        QStringList events;
        for (const FakeHost::Call &call : windowHost().take("com.ostrane.dazozev/analytics"))
            events.append(call.argument.toString());
        return events;
    }
    static QString text(const QmlScene &scene, const QString &cell)
    {
        return scene.property(cell + ".name", "text").toString();
    }
    static QString uuid(int device) { return deviceMaps(device + 1).last().toMap()["uuid"].toString(); }

    DeviceWindow &window = deviceWindow();
};

TEST_CASE(DeviceTableTest)
#include "DeviceTableTest.moc"
