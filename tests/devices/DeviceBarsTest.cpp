/*
 * Drives the bars around the table of devices by mouse and keyboard: filters, page size, paging
 * and columns. A QML scene is built for each test and shows the models of one shared DeviceWindow,
 * which init() fills anew beforehand. Actions go in through the scene, and results are read from
 * its items or from the window's models. Popups and layout need time, so settle() stands between
 * an action and a check that depends on them.
 */
#include "DeviceWindow.h"

#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"
#include "support/QmlScene.h"
#include "support/TestCase.h"

namespace {

// The bars take 40 pixels each, above and below the table's 340, which fills the 420 of the scene.
// The lower bar gets the table's pages, so turning them there moves this table.
const QByteArray page = R"(
    import Ostrane.Devices
    Item {
        width: 1000; height: 420
        DeviceListSubMenuBar { width: 1000 }
        DeviceAccessListView { y: 40; width: 1000; height: 340 }
        DeviceAccessBottomBar { y: 380; width: 1000; pages: DeviceAccessListViewModel.pages }
    })";

} // namespace

class DeviceBarsTest : public QObject
{
    Q_OBJECT
private slots:
    // Qt Test calls this before each test. The window outlives them all, so without it one test's
    // devices and filters would reach the next.
    void init() { window.start(deviceMaps(100)); }

    void filters()
    {
        // Set before the push, because a push is what makes the filters ask for their values.
        window.host.answer(deviceChannel, "getValuesForFilterOption", QVariantList{"Ubuntu", "Windows"});
        window.push(deviceMaps(100));
        QmlScene scene(page, {1000, 420});
        open(scene, "daFilterButton");
        scene.click("daFilterOptionName");
        scene.click("daFilterOptionOs");
        scene.click("daFilterOptionStatus");
        scene.key(Qt::Key_Escape);

        // Typed values: the Enter key applies one, again no longer, and its icon forgets it.
        open(scene, "daActiveFilternameButton");
        scene.type("desk");
        scene.key(Qt::Key_Return);
        // The pointer on a value doesn't take the keyboard from the field.
        scene.settle();
        scene.hover("filterValue_0");
        scene.type("till");
        scene.key(Qt::Key_Return);
        QCOMPARE(applied(FilterOption::Name), QStringList({"desk", "till"}));
        // Return on a name that is applied takes it back but leaves it in the menu, which is why
        // row 0 can still be removed below.
        scene.type("desk");
        scene.key(Qt::Key_Return);
        QCOMPARE(applied(FilterOption::Name), QStringList("till"));
        scene.settle();
        scene.click("filterValue_0.removeFilterValue");
        scene.settle();
        // With "desk" gone, "till" moves up from row 1 to row 0.
        QCOMPARE(scene.property("filterValue_0", "text").toString(), QStringLiteral("till"));
        QVERIFY(!scene.find("filterValue_1"));
        // Another one can be typed at once.
        scene.type("pos");
        scene.key(Qt::Key_Return);
        // "pos" was typed last but stands first, since the names are sorted.
        QCOMPARE(applied(FilterOption::Name), QStringList({"pos", "till"}));
        scene.key(Qt::Key_Escape);

        // Offered ones: the field narrows them, and the arrow keys lead to them.
        open(scene, "daActiveFilterosButton");
        scene.type("WIN");
        scene.settle();
        // "WIN" leaves just Windows of the two systems, whatever the case.
        QVERIFY(!scene.find("filterValue_1"));
        QVERIFY(scene.evaluate("filterValue_0", "contentItem.children[0].visible").toBool());
        // Leads from the field to the first row that is left, and Return then applies that row,
        // not the typed "WIN".
        scene.key(Qt::Key_Down);
        scene.key(Qt::Key_Return);
        QCOMPARE(applied(FilterOption::Os), QStringList("Windows"));
        scene.key(Qt::Key_Escape);

        open(scene, "daActiveFilterstatusButton");
        scene.click("filterStatusOnlineBtn");
        scene.click("filterStatusOfflineBtn");
        QCOMPARE(applied(FilterOption::Status), QStringList("offline"));
        // Also in a language that is chosen while it's open.
        LocalizationContext::instance().setPreferredLocales({"fr"});
        QCOMPARE(scene.property("filterStatusOnlineBtn", "text").toString(),
                 AppLocalizations::current().da_presence_online());
        // The language is shared by the whole process, so it has to be put back for the tests that
        // follow.
        LocalizationContext::instance().setPreferredLocales({});
        scene.key(Qt::Key_Escape);
        scene.settle();

        // The same press twice in a second counts once.
        QTest::qWait(1000);
        open(scene, "daFilterButton");
        // A second press drops a filter together with its values: all three had some, and
        // isFiltered() is false afterwards.
        for (const char *option : {"daFilterOptionName", "daFilterOptionOs", "daFilterOptionStatus"})
            scene.click(option);
        scene.settle();
        QVERIFY(!scene.find("daActiveFilternameButton"));
        QVERIFY(!window.filters.isFiltered());
        // A broken QML binding gives a warning and doesn't stop the scene, so warnings are checked
        // as well.
        QCOMPARE(scene.warnings(), QStringList());
    }

    void theFieldOfAFilterStaysWhileItsValuesScroll()
    {
        QVariantList systems;
        // Thirty values in rows 0 to 29. Two digits throughout keep the order the same, whether
        // sorted by number or by character.
        for (int i = 10; i < 40; ++i)
            systems.append(QStringLiteral("System %1").arg(i));
        window.host.answer(deviceChannel, "getValuesForFilterOption", systems);
        window.push(deviceMaps(100));
        QmlScene scene(page, {1000, 420});
        window.filters.setFilters(FilterOption::Os);
        open(scene, "daActiveFilterosButton");
        const QPoint field = scene.centre("filterOsTextField");
        // Up from the field goes round to the last value, which takes the longest scroll. The
        // field has to be in the same place afterwards.
        scene.key(Qt::Key_Up);
        scene.settle();
        QCOMPARE(scene.focused(), "filterValue_29");
        QCOMPARE(scene.centre("filterOsTextField"), field);
        // The row is also in sight, close below the field, and doesn't just have the focus.
        QVERIFY(scene.centre("filterValue_29").y() < field.y() + 200);
        scene.key(Qt::Key_Up);
        QCOMPARE(scene.focused(), "filterValue_28");
        QCOMPARE(scene.warnings(), QStringList());
    }

    // Where the chips don't fit, the one that was chosen last is seen, and the mouse wheel leads to the others.
    void showsTheLastChosenFilter()
    {
        // At 340 pixels the three chips don't fit side by side.
        QmlScene scene("import Ostrane.Devices\n DeviceListSubMenuBar { width: 340 }", {340, 300});
        // True if the whole chip lies within the strip; one that is cut off counts as unseen. The
        // strip is found four parents up, so another level of items in the QML would break this.
        const auto isSeen = [&](const char *chip) {
            const QQuickItem &item = scene.item(chip);
            const QQuickItem *strip = item.parentItem()->parentItem()->parentItem()->parentItem();
            return strip->boundingRect().contains(item.mapRectToItem(strip, item.boundingRect()));
        };
        // The same press twice in a second counts once.
        QTest::qWait(1000);
        open(scene, "daFilterButton");
        for (const char *option : {"daFilterOptionName", "daFilterOptionOs", "daFilterOptionStatus"})
            scene.click(option);
        // The strip may still be moving, so this is tried again until it holds or time runs out.
        QTRY_VERIFY(isSeen("daActiveFilterstatusButton") && !isSeen("daActiveFilternameButton"));
        scene.key(Qt::Key_Escape);
        scene.settle();

        const QPointF chip = scene.centre("daActiveFilterstatusButton");
        // A turn of 1200 is ten notches of 120, enough to reach the other end. It's a vertical
        // turn, though the chips lie side by side.
        QWheelEvent wheel(chip, chip, {}, {0, 1200}, Qt::NoButton, Qt::NoModifier, Qt::NoScrollPhase, false);
        QCoreApplication::sendEvent(&scene.window(), &wheel);
        QTRY_VERIFY(isSeen("daActiveFilternameButton"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    // The number is kept from 1 to 100: 0 becomes 1, 500 becomes 100, and "3o" loses its letter.
    void choosesHowManyDevicesAPageHas()
    {
        QmlScene scene(page, {1000, 420});
        const auto shown = [&] { return scene.property("devicesPerPage", "text").toString(); };
        scene.click("devicesPerPage");
        scene.enter("devicesPerPageTextField", "0");
        QCOMPARE(shown(), "1");
        scene.enter("devicesPerPageTextField", "500");
        QCOMPARE(shown(), "100");
        scene.enter("devicesPerPageTextField", "3o");
        QCOMPARE(shown(), "3");
        scene.enter("devicesPerPageTextField", "");
        QCOMPARE(shown(), "");
        // An empty field is allowed while typing, and leaving it brings back the last valid
        // number.
        scene.item("daFilterButton").forceActiveFocus();
        QCOMPARE(shown(), "3");
        scene.click("increaseDevicesPerPage");
        QCOMPARE(shown(), "4");
        scene.click("decreaseDevicesPerPage");
        scene.click("decreaseDevicesPerPage");
        // 4 less two presses is 2, and the table below has the same number as the field.
        QCOMPARE(shown(), "2");
        QCOMPARE(window.table.devicesPerPage(), 2);
        QCOMPARE(scene.warnings(), QStringList());
    }

    void turnsPages()
    {
        // 10000 devices with 2 on a page make 5000 pages, a long menu to open and to find a page
        // in.
        window.start(deviceMaps(10000));
        window.table.setDevicesPerPage(2);
        QmlScene scene(page, {1000, 420});
        const auto shown = [&] { return scene.property("daListFooterDevices", "text").toString(); };
        QVERIFY(!scene.property("daListFooterBack", "enabled").toBool());
        scene.click("daListFooterNext");
        QCOMPARE(shown(), "Devices: 3-4 / 10000");
        scene.click("daListFooterBack");
        QCOMPARE(shown(), "Devices: 1-2 / 10000");

        // The menu has every page, and starts at the one that is shown.
        window.table.pages()->updateCurrentPageIndex(4000);
        open(scene, "daListFooterMenu");
        // The menu's items count from 1 and the page index from 0. Index 4000 is page 4001, and
        // item 4002 shows the devices from 4001 * 2 + 1 = 8003 on.
        scene.click("daListFooterMenuItem_4002");
        QCOMPARE(shown(), "Devices: 8003-8004 / 10000");
        window.table.pages()->updateCurrentPageIndex(0);
        open(scene, "daListFooterMenu");
        // The menu opens at page 1, so two steps down reach page 3 with the devices 5 and 6.
        scene.key(Qt::Key_Down);
        scene.key(Qt::Key_Down);
        scene.key(Qt::Key_Return);
        QCOMPARE(shown(), "Devices: 5-6 / 10000");

        window.table.setDevicesPerPage(15);
        window.push(deviceMaps(3));
        scene.settle();
        // Three devices fit on one page of 15: there is nothing to turn, and the text gives a
        // plain number instead of a range.
        QVERIFY(!scene.find("daPageNavigatorKey"));
        QCOMPARE(shown(), "Devices: 3 / 3");
        QCOMPARE(scene.warnings(), QStringList());
    }

    void choosesColumns()
    {
        QmlScene scene(page, {1000, 420});
        open(scene, "daListViewSectionMenuKey");
        // The first press hides the column of the systems, and the same press further down shows
        // it again before the dragging starts.
        scene.click("listOptionMenuItem5");
        scene.settle();
        QVERIFY(!scene.find("listSectionTitle_os"));
        scene.click("listOptionMenuItem5");

        // Dragged to the very top, a column still stands behind the name.
        const QPoint top = scene.centre("listOptionMenuItem1");
        scene.press(scene.centre("listOptionMenuItem6"));
        // Moves in steps of 9 pixels, as a drag is followed by its moves; a single jump would skip
        // the places between. It ends 40 pixels above the first item.
        for (int y = scene.centre("listOptionMenuItem6").y(); y > top.y() - 40; y -= 9)
            scene.moveTo({top.x(), y});
        scene.release({top.x(), top.y() - 40});
        scene.settle();
        QVERIFY(scene.item("listSectionTitle_version").mapToScene({}).x()
                < scene.item("listSectionTitle_onlineStatus").mapToScene({}).x());
        // Resetting undoes the dragging: the column is behind the systems again.
        scene.click("resetListOptions");
        scene.settle();
        QVERIFY(scene.item("listSectionTitle_version").mapToScene({}).x()
                > scene.item("listSectionTitle_os").mapToScene({}).x());
        QCOMPARE(scene.warnings(), QStringList());
    }

private:
    // Settles before the click, so that the button is in its final place, and after it, so that
    // the menu can be used at once.
    static void open(QmlScene &scene, const QString &button)
    {
        scene.settle();
        scene.click(button);
        scene.settle();
    }
    // Reads the model and not the screen, so it shows that a press really took effect.
    const QStringList &applied(FilterOption::Value option) const { return window.filters.appliedFilters(option); }

    DeviceWindow &window = deviceWindow();
};

TEST_CASE(DeviceBarsTest)
#include "DeviceBarsTest.moc"
