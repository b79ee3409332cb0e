/*
 * Works the grid of devices, and the table where the two share a duty, through real clicks, keys
 * and a screen reader's interface. Each test starts from 42 devices in a scrolling grid, set by
 * init() on a window that the tests share. The scene shows that window's models, so a test can act
 * on either side and check the other. The numbers in the tests follow from the grid's size: six
 * cards in a row and three whole rows in sight.
 */
#include "DeviceWindow.h"

#include "shell/pictures/RawImageLoader.h"
#include "support/QmlScene.h"
#include "support/TestCase.h"

#include <QAccessible>

#include <functional>

namespace {

// The grid has the 420 pixels from 40 to 460, between two bars. The checks of what is in sight use
// these limits.
const QByteArray page = R"(
    import Ostrane.Devices
    Item {
        width: 800; height: 500
        DeviceListSubMenuBar { width: 800 }
        DeviceAccessGridView { y: 40; width: 800; height: 420 }
        DeviceAccessBottomBar { y: 460; width: 800; pages: DeviceAccessGridViewModel.pages }
    })";

} // namespace

class DeviceGridTest : public QObject
{
    Q_OBJECT
private slots:
    void init()
    {
        // The view and the scrolling are set after the devices, because a new list can choose them
        // by its length. The size is that of the grid in the page above.
        window.start(deviceMaps(42));
        window.model.setViewOption(true);
        window.grid.setGridScrollable(true);
        window.grid.setViewSize(800, 420);
    }

    void connectsAndRenames()
    {
        QmlScene scene(page, {800, 500});
        // A single click doesn't connect, nor does a double click on the menu button, which lies
        // on the card. Only the double click on the card itself does.
        scene.click("gridDeviceItem_3");
        QCOMPARE(window.connected(), QVariantList());
        scene.hover("gridDeviceItem_3.menuButton");
        scene.doubleClick("gridDeviceItem_3.menuButton");
        QCOMPARE(window.connected(), QVariantList());
        scene.key(Qt::Key_Escape);
        scene.settle();
        scene.doubleClick("gridDeviceItem_3");
        QCOMPARE(window.connected(), QVariantList{window.model.getServers().at(3).uuid()});

        enterByKey(scene);
        scene.key(Qt::Key_Right);
        scene.key(Qt::Key_Return);
        // Holds just this device, not the one from before: connected() gives those since it was
        // last asked.
        QCOMPARE(window.connected(), QVariantList{window.model.getServers().at(1).uuid()});
        scene.key(Qt::Key_Space);
        scene.settle();
        scene.click("contextMenuRename");
        scene.settle();
        // Typing replaces the old name, so the field must open with its text selected.
        scene.type("Till");
        scene.key(Qt::Key_Return);
        scene.settle();
        // The keyboard is back on the renamed card, so that the walk can go on from there.
        QCOMPARE(window.grid.pages()->focusedRow(), 1);
        QCOMPARE(window.model.getServers().at(1).name(), "Till");
        QVERIFY(!scene.find("serverName"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    void isWalkedByKey()
    {
        QmlScene scene(page, {800, 500});
        enterByKey(scene);
        // Six in a row. The last ones are out of sight at first.
        for (const Qt::Key key : {Qt::Key_Right, Qt::Key_Right, Qt::Key_Down, Qt::Key_Left})
            scene.key(key);
        for (int i = 0; i < 5; ++i)
            scene.key(Qt::Key_Down);
        scene.settle();
        const qreal place = scene.item("gridDeviceItem_37").mapToScene({0, 0}).y();
        // The card's top has to lie within the grid, not under one of the bars.
        QVERIFY2(place > 40 && place < 460, qPrintable(QString::number(place)));

        // Scrolling on is for looking elsewhere: nothing scrolls back, and no key reaches what can't be seen.
        auto *list = scene.item("gridDeviceItem_37").parentItem()->parentItem();
        // Back near the top, where card 37 is far out of sight although it has the focus.
        list->setProperty("contentY", 10);
        scene.settle();
        const QVariant top = list->property("contentY");
        // Opening and closing a menu on a visible card mustn't scroll to the focused one.
        openMenu(scene, 3);
        scene.key(Qt::Key_Escape);
        scene.settle();
        QCOMPARE(list->property("contentY"), top);
        window.grid.pages()->focusRow(37);
        // The first Return doesn't connect, since the card can't be seen; the second one does.
        scene.key(Qt::Key_Return);
        QCOMPARE(window.connected(), QVariantList());
        scene.key(Qt::Key_Return);
        QCOMPARE(window.connected(), QVariantList{window.model.getServers().at(37).uuid()});
        QCOMPARE(scene.warnings(), QStringList());
    }

    void zoomsAndTurnsPages()
    {
        QmlScene scene(page, {800, 500});
        // The grid starts at its smallest size.
        QVERIFY(!scene.property("zoomOutButton", "enabled").toBool());
        // Measured in the scene and not in the card, because a scaled item keeps its own width.
        const auto width = [&] {
            const QQuickItem &card = scene.item("gridDeviceItem_0.gridDeviceName");
            return card.mapRectToScene(card.boundingRect()).width();
        };
        const qreal before = width();
        scene.click("zoomInButton");
        scene.settle();
        // One step makes a card a quarter wider. The 2 pixels allow for rounding.
        QVERIFY(qAbs(width() - before * 1.25) < 2);
        scene.click("zoomOutButton");

        scene.click("pageViewButton");
        scene.settle();
        // Six by three fit, whole.
        QVERIFY(scene.find("gridDeviceItem_17") && !scene.find("gridDeviceItem_18"));
        const QQuickItem &last = scene.item("gridDeviceItem_17");
        QVERIFY(last.mapToScene({0, last.height()}).y() <= 460);
        scene.click("daListFooterNext");
        scene.settle();
        // The items of a page count from 0 again while the devices run on: 18 on the first page,
        // so the second starts with number 18.
        QCOMPARE(scene.property("gridDeviceItem_0.name", "text").toString(), "office-pc-18");
        QCOMPARE(scene.warnings(), QStringList());
    }

    void hasNothingToScrollOnAPage()
    {
        // Just high enough for three rows.
        window.grid.setViewSize(800, 393);
        window.grid.setGridScrollable(false);
        QmlScene scene("import Ostrane.Devices\n DeviceAccessGridView { width: 800; height: 393 }", {800, 393});
        QVERIFY(scene.find("gridDeviceItem_17"));
        // A ratio of 1 means that all of the content is in view, so a drag or the wheel has
        // nothing to move.
        QCOMPARE(scene.evaluate("gridDeviceItem_17", "parent.parent.visibleArea.heightRatio"), 1);
    }

    // A screen reader gets to all of a device, and to its menu.
    void isReadOut()
    {
        window.start({deviceMap("1", "Till", {{"onlineStatus", "online"}, {"os", "Windows"}})});
        const std::pair<const char *, QStringList> views[] = {
            {"DeviceAccessGridView", {"ListItem Till", "Indicator ONLINE", "StaticText Till", "Button Actions"}},
            {"DeviceAccessListView", {"Row Till", "StaticText Till", "StaticText ONLINE", "Button Actions"}}};
        for (const auto &[view, parts] : views) {
            QmlScene scene(QByteArray("import Ostrane.Devices\n") + view + " { width: 1000; height: 400 }",
                           {1000, 400});
            scene.settle();
            QStringList told;
            QAccessibleInterface *menuButton = nullptr;
            // Walks the whole tree of what a screen reader is told, noting role and name of each
            // part, and remembers the menu button on the way.
            const std::function<void(QAccessibleInterface *)> read = [&](QAccessibleInterface *part) {
                const QString role = QVariant::fromValue(part->role()).toString();
                told += role + u' ' + part->text(QAccessible::Name);
                if (told.last() == "Button Actions")
                    menuButton = part;
                for (int i = 0; i < part->childCount(); ++i)
                    read(part->child(i));
            };
            read(QAccessible::queryAccessibleInterface(&scene.window()));
            for (const QString &part : parts)
                QVERIFY2(told.contains(part), qPrintable(part + " isn't in " + told.join(", ")));
            // The button was found: without "Button Actions" among the parts, the check above
            // would have ended the test.
            QAccessibleActionInterface *actions = menuButton->actionInterface();
            // Presses the button as a screen reader does, with no pointer involved.
            actions->doAction(actions->actionNames().value(0));
            scene.settle();
            QVERIFY(scene.find("deviceOptionsMenu"));
            QCOMPARE(scene.warnings(), QStringList());
        }
    }

    void changesToATable()
    {
        QmlScene scene(page, {800, 500});
        scene.click("daViewOptionKey");
        scene.settle();
        scene.click("daMenuList");
        QVERIFY(!window.model.isGridView());
    }

    void showsADevicesScreen()
    {
        window.start({});
        QmlScene scene(page, {800, 500});
        RawImageLoader::install(scene.engine());
        // The length is given because the bytes start with zeros, which would end a plain string.
        // The third byte of a pixel is its red and the fourth its opacity.
        const QByteArray red = QByteArray("\0\0\xff\xff", 4).repeated(224 * 126);
        const QVariantMap screen = {{"thumbnail", red}, {"width", 224}, {"height", 126}, {"activeSessions", 4}};
        window.push({deviceMap("1", "one", screen), deviceMap("2", "two", {{"selectedPreview", "3"}})});
        window.model.setViewOption(true);
        // Four sessions are shown as "3+", and a device that reports none has no such mark at all.
        QCOMPARE(scene.property("gridDeviceItem_0.activeSessions", "text").toString(), "3+");
        QVERIFY(!scene.find("gridDeviceItem_1.activeSessions"));

        // Whole, and as wide as it gets in 70 by 131.
        const QImage picture = scene.picture();
        const QQuickItem &card = scene.item("gridDeviceItem_0");
        // The middle of the picture's area, which is 70 high. At 224 by 126 the full 131 pixels of
        // width would need a height of about 74, so the height decides: the picture is 70 high and
        // about 124 wide. That is 62 to either side, hence red at 60 but not at 64, and 35 up and
        // down, hence red at 33 but not at 36.
        const QPoint top = card.mapToScene({card.width() / 2, 35}).toPoint();
        const auto isRed = [&](int dx, int dy) { return picture.pixelColor(top + QPoint(dx, dy)) == QColor(Qt::red); };
        QVERIFY(isRed(0, 0) && isRed(-60, 0) && isRed(0, 33));
        QVERIFY(!isRed(-64, 0) && !isRed(0, 36));
        QCOMPARE(scene.warnings(), QStringList());
    }

private:
    // To the first device.
    static void enterByKey(QmlScene &scene)
    {
        // Starts from a button in the upper bar, so that Tab enters the grid as a person would.
        // Home then goes to card 0, whichever card had the focus.
        scene.item("daViewOptionKey").forceActiveFocus(Qt::TabFocusReason);
        scene.key(Qt::Key_Tab);
        scene.key(Qt::Key_Home);
    }
    static void openMenu(QmlScene &scene, int row)
    {
        const QString button = QStringLiteral("gridDeviceItem_%1.menuButton").arg(row);
        scene.hover(button);
        scene.click(button);
        scene.settle();
    }
    // One window for all tests, so what a test changes stays until init() sets it again.
    DeviceWindow &window = deviceWindow();
};

TEST_CASE(DeviceGridTest)
#include "DeviceGridTest.moc"
