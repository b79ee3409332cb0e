/*
 * Drives the search bar and its results page in a real QML scene by key and by mouse, and reads
 * from the shared window what was connected to. The scene holds only the view: text, filters and
 * results live in the window's models and outlast it, so init() resets them before each test.
 */
#include "DeviceWindow.h"

#include "support/QmlScene.h"
#include "support/TestCase.h"

namespace {

// The page is bound to isMenuShown, so finding its items tells whether the menu is open.
const QByteArray menu = R"(
    import Ostrane.Devices
    Item {
        width: 403; height: 301
        DevicesSearchBar { x: 24; y: 12 }
        SearchMenuDevicesPage { x: 24; y: 68; width: 355; height: 221; visible: SearchMenuModel.isMenuShown }
    })";

} // namespace

class SearchMenuTest : public QObject
{
    Q_OBJECT
private slots:
    void init()
    {
        window.start(deviceMaps(14));
        // Clears the text that the test before has typed.
        window.search.setSearchText({});
        // All fourteen come back for any query, so an address typed below has results too.
        window.host.answer("com.ostrane.viewer/searchMenu", "listServers", deviceMaps(14));
    }

    void connectsByKey()
    {
        QmlScene scene(menu, {403, 301});
        scene.click("searchOverlayDeviceSearchBar");
        scene.type("off c");
        // Nothing is chosen yet, and the next one isn't held back for it.
        scene.key(Qt::Key_Return);
        // Takes off " c". The "off" that is left could be an address, which is then the first stop
        // for the arrows.
        scene.key(Qt::Key_Backspace);
        scene.key(Qt::Key_Backspace);
        for (int i = 0; i < 8; ++i)
            scene.key(Qt::Key_Down);
        scene.settle();
        // The selection has turned the page.
        QCOMPARE(scene.property("searchMenuDeviceItem_1", "isSelected").toBool(), true);
        // The first Down leaves the address, so the eighth reaches the device with index 7: with
        // six a page, the second on page two.
        QCOMPARE(scene.property("searchMenuDeviceItem_1", "text").toString(), "office-pc-7");
        QCOMPARE(scene.focused(), "searchOverlayDeviceSearchBar");
        // Twice is no more than once.
        scene.key(Qt::Key_Return);
        scene.key(Qt::Key_Return);
        QCOMPARE(window.connected(), QVariantList{window.model.getServers().at(7).uuid()});
        QVERIFY(!scene.find("searchMenuDeviceItem_0"));

        scene.type("x");
        scene.settle();
        QVERIFY(scene.find("searchMenuDeviceItem_0"));
        scene.key(Qt::Key_Escape);
        QVERIFY(!scene.find("searchMenuDeviceItem_0"));
        // Escape closes the menu but leaves the text, and the "x" went into the bar although the
        // menu was closed.
        QCOMPARE(scene.property("searchOverlayDeviceSearchBar", "text").toString(), "offx");
        QCOMPARE(scene.warnings(), QStringList());
    }

    void connectsByMouse()
    {
        QmlScene scene(menu, {403, 301});
        scene.enter("searchOverlayDeviceSearchBar", "10.9.9.9");
        scene.settle();
        scene.click("daListFooterNext");
        scene.settle();
        scene.click("searchMenuDeviceItem_0");
        // The first item on the second page has index 6.
        QCOMPARE(window.connected(), QVariantList{window.model.getServers().at(6).uuid()});

        scene.enter("searchOverlayDeviceSearchBar", "10.9.9.8");
        scene.settle();
        // No device is called that or has it as its host, so the address is selected without any
        // arrow.
        QCOMPARE(scene.property("searchMenuDazozevToAddressButton", "isSelected").toBool(), true);
        scene.click("searchMenuDazozevToAddressButton");
        QCOMPARE(window.connected(), QVariantList{QVariant(QVariantList{"10.9.9.8"})});

        // All that was found, in the list.
        scene.enter("searchOverlayDeviceSearchBar", "office");
        scene.settle();
        scene.click("viewInDeviceListButton");
        QCOMPARE(window.filters.appliedFilters(FilterOption::Name), QStringList("office"));
        // The filter belongs to the window and not to the scene, so it would outlast this test.
        window.filters.setFilters(FilterOption::Name);
        QCOMPARE(scene.warnings(), QStringList());
    }

private:
    // One window for all tests of the class.
    DeviceWindow &window = deviceWindow();
};

TEST_CASE(SearchMenuTest)
#include "SearchMenuTest.moc"
