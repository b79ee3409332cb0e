#include "TestDevices.h"

#include "devices/table/ListViewTableViewModel.h"
#include "support/TestCase.h"

#include <QSignalSpy>

namespace {

QStringList names(const DevicePages &pages)
{
    QStringList names;
    for (const DeviceViewModel &device : const_cast<DevicePages &>(pages).devices()->items())
        names.append(device.name());
    return names;
}

QStringList names(const ListColumnsModel &columns)
{
    QStringList names;
    for (int row = 0; row < columns.count(); ++row)
        names.append(columns.index(row).data(ListColumnsModel::NameRole).toString());
    return names;
}

} // namespace

class DevicePresentationTest : public QObject
{
    Q_OBJECT

private slots:
    void theFooterCountsWhatIsShown()
    {
        const struct
        {
            int devices;
            bool scrolls;
            int page;
            bool hasCounter;
            const char *text;
        } cases[] = {
            {0, true, 1, false, "Devices: 0 / 0"},     {10, false, 1, false, "Devices: 10 / 10"},
            {10, true, 1, true, "Devices: 1-10 / 10"}, {42, false, 3, true, "Devices: 31-42 / 42"},
            {31, false, 3, true, "Devices: 31 / 31"},
        };
        for (const auto &test : cases) {
            TestDevices devices;
            devices.push(deviceMaps(test.devices));
            devices.table.updateIsScrollable(test.scrolls);
            DevicePages &pages = *devices.table.pages();
            for (int i = 0; i < 5; ++i)
                pages.pageNext();
            QCOMPARE(pages.currentPage(), test.page);
            QCOMPARE(pages.totalPages(), test.page);
            QCOMPARE(pages.showPageCounter(), test.hasCounter);
            QCOMPARE(pages.footerText(), QLatin1StringView(test.text));
        }
    }

    void aPageStaysInRange()
    {
        TestDevices devices;
        devices.push(deviceMaps(31));
        devices.host.push(devicePushes, "updateUnfilteredServerCount", 250);
        DevicePages &pages = *devices.table.pages();
        pages.pageBack();
        QCOMPARE(pages.currentPage(), 1);
        pages.updateCurrentPageIndex(2);
        QCOMPARE(names(pages), QStringList{"office-pc-30"});
        devices.table.setDevicesPerPage(20);
        QCOMPARE(pages.currentPage(), 2);
        QCOMPARE(pages.devices()->count(), 11);
        // A push leaves the page, a filter begins anew.
        devices.push(deviceMaps(40));
        QCOMPARE(pages.currentPage(), 2);
        devices.model.selectFavorite("7");
        QCOMPARE(pages.currentPage(), 1);
    }

    void aPageHoldsFromOneToAHundredDevices()
    {
        TestDevices devices;
        devices.table.setDevicesPerPage(50);
        QCOMPARE(devices.table.devicesPerPage(), 1);
        devices.host.push(devicePushes, "updateUnfilteredServerCount", 250);
        devices.table.setDevicesPerPage(99999999999);
        QCOMPARE(devices.table.devicesPerPage(), 100);
        devices.table.setDevicesPerPage(0);
        QCOMPARE(devices.preferences.getInt("serverUiListDevicesPerPage"), 1);

        devices.preferences.setInt("serverUiListDevicesPerPage", -5);
        devices.model.initDeviceList();
        QCOMPARE(devices.table.devicesPerPage(), 1);
    }

    void onlyRowsThatDifferAreTouchedByAPush()
    {
        TestDevices devices;
        devices.grid.setGridScrollable(true);
        QVariantList maps = deviceMaps(1000);
        devices.push(maps);
        DeviceListModel &rows = *devices.grid.pages()->devices();
        QCOMPARE(rows.count(), 1000);
        QSignalSpy reset(&rows, &QAbstractItemModel::modelReset);
        QSignalSpy layout(&rows, &QAbstractItemModel::layoutChanged);
        QSignalSpy inserted(&rows, &QAbstractItemModel::rowsInserted);
        QSignalSpy removed(&rows, &QAbstractItemModel::rowsRemoved);
        QSignalSpy changed(&rows, &QAbstractItemModel::dataChanged);

        devices.push(maps);
        QCOMPARE(changed.count(), 0);
        maps.removeAt(10);
        maps.insert(500, deviceMap("new", "new"));
        maps[700] = deviceMap(maps.at(700).toMap()["uuid"].toString(), "changed");
        devices.push(maps);
        QCOMPARE(inserted.count(), 1);
        QCOMPARE(removed.count(), 1);
        QCOMPARE(changed.count(), 1);
        QCOMPARE(reset.count() + layout.count(), 0);
        QCOMPARE(names(*devices.grid.pages()).at(700), "changed");
    }

    void aRowStaysWhileItsNameIsChanged()
    {
        TestDevices devices;
        devices.push({deviceMap("a", "a"), deviceMap("b", "b"), deviceMap("c", "c"), deviceMap("d", "d")});
        devices.host.push(devicePushes, "updateUnfilteredServerCount", 4);
        devices.table.setDevicesPerPage(2);
        DevicePages &pages = *devices.table.pages();
        devices.model.beginRenaming(devices.model.getServers().first());
        // Its new name has another place, and then doesn't fit the filters.
        devices.push({deviceMap("b", "b"), deviceMap("c", "c"), deviceMap("d", "d"), deviceMap("a", "z")});
        QCOMPARE(names(pages), (QStringList{"z", "b"}));
        devices.push({deviceMap("b", "b"), deviceMap("c", "c")});
        QCOMPARE(names(pages), (QStringList{"z", "b"}));
        // Nor is it lost to a filter whose answer comes late, nor to a list without any other.
        devices.listed.clear();
        devices.model.selectFavorite("7");
        QCOMPARE(names(pages), QStringList{"z"});
        QCOMPARE(devices.page.placeholder(), DeviceAccessPageModel::NoPlaceholder);
        // There is one field, however often the host lists it.
        devices.push({deviceMap("b", "b"), deviceMap("a", "z"), deviceMap("c", "c"), deviceMap("a", "z")});
        QCOMPARE(devices.shownNames(), (QStringList{"z", "b", "c"}));
        const DeviceViewModel gone = devices.model.getServers().first();
        devices.model.renaming()->end("a");
        devices.push({deviceMap("b", "b"), deviceMap("c", "c")});
        QCOMPARE(names(pages), (QStringList{"b", "c"}));

        // One that has gone can't be renamed.
        devices.model.beginRenaming(gone);
        QCOMPARE(devices.model.renaming()->uuid(), QString());
    }

    void theKeyboardStaysWithItsDevice()
    {
        TestDevices devices;
        devices.push({deviceMap("a", "a"), deviceMap("b", "b"), deviceMap("c", "c")});
        DevicePages &pages = *devices.table.pages();
        pages.focusRow(1);
        devices.push({deviceMap("c", "c"), deviceMap("x", "x"), deviceMap("a", "a"), deviceMap("b", "b")});
        QCOMPARE(pages.focusedRow(), 3);
        devices.model.toggleSort(ListDisplayOptions::Name);
        QCOMPARE(pages.focusedDevice().uuid(), "b");
        QCOMPARE(pages.focusedRow(), 0);
        // Never at whatever comes into the place of one that goes.
        devices.push({deviceMap("a", "a"), deviceMap("c", "c")});
        QCOMPARE(pages.focusedRow(), -1);
        QCOMPARE(pages.focusedDevice().uuid(), QString());
        pages.focusRow(7);
        QCOMPARE(pages.focusedRow(), 1);
    }

    void nothingMovesUnderAPressedButton()
    {
        TestDevices devices;
        const QVariantList before = {deviceMap("a", "a"), deviceMap("b", "b")};
        const QVariantList after = {deviceMap("b", "b"), deviceMap("a", "a")};
        devices.push(before);
        DevicePages &pages = *devices.table.pages();
        pages.setPressed(true);
        devices.push(after);
        QCOMPARE(names(pages), (QStringList{"a", "b"}));
        // The second click of a double click means the same device.
        pages.setPressed(false);
        devices.listed = after;
        devices.model.selectFavorite("7");
        QCOMPARE(names(pages), (QStringList{"a", "b"}));
        QSignalSpy opened(&pages, &DevicePages::opened);
        QTRY_COMPARE(names(pages), (QStringList{"b", "a"}));
        QCOMPARE(opened.count(), 1);

        // What people ask for comes at once.
        pages.setPressed(true);
        pages.setPressed(false);
        devices.model.toggleSort(ListDisplayOptions::Name);
        QCOMPARE(names(pages), (QStringList{"a", "b"}));
    }

    void cardsFillThePage()
    {
        TestDevices devices;
        devices.push(deviceMaps(40));
        devices.grid.setGridScrollable(false);
        DevicePages &pages = *devices.grid.pages();
        QCOMPARE(pages.pageSize(), 18);
        QCOMPARE(pages.totalPages(), 3);
        pages.updateCurrentPageIndex(2);
        // The page is remembered while everything scrolls.
        devices.grid.setGridScrollable(true);
        QCOMPARE(pages.devices()->count(), 40);
        QVERIFY(!pages.showPageCounter());
        devices.grid.setGridScrollable(false);
        QCOMPARE(pages.currentPage(), 3);
        devices.grid.setViewSize(1000, 600);
        QCOMPARE(pages.pageSize(), 28);
        QCOMPARE(pages.currentPage(), 2);
        devices.grid.increaseZoom();
        devices.grid.increaseZoom();
        QCOMPARE(pages.pageSize(), 15);
        devices.grid.setViewSize(0, 0);
        QCOMPARE(pages.pageSize(), 1);
    }

    void theZoomHasBounds()
    {
        TestDevices devices;
        devices.grid.decreaseZoom();
        QVERIFY(!devices.preferences.containsKey("serverUiGridZoomLevel"));
        for (int i = 0; i < 6; ++i)
            devices.grid.increaseZoom();
        QCOMPARE(devices.grid.zoomLevel(), 2.0);
        QVERIFY(!devices.grid.canIncreaseZoom() && devices.grid.canDecreaseZoom());
        for (const double stored : {0.0, -1.0, 1e300, qQNaN(), qInf()}) {
            devices.preferences.setDouble("serverUiGridZoomLevel", stored);
            devices.model.initDeviceList();
            QCOMPARE(devices.grid.zoomLevel(), 1.0);
        }
    }

    void columnsAreChosenAndOrdered()
    {
        TestDevices devices;
        const QStringList usual = {"name", "onlineStatus", "lastSeen", "lastConn", "os", "version", "actions"};
        QCOMPARE(names(*devices.table.columns()), usual);
        devices.model.setShowConcurrentSessions(true);
        QCOMPARE(names(*devices.table.columns()).at(4), "concurrentSessions");

        devices.table.updateOptionsOrder(1, 4);
        QCOMPARE(devices.preferences.getStringList("serverUiListOptionsOrder"),
                 QStringList({"name", "lastSeen", "lastConn", "onlineStatus", "concurrentSessions", "os", "version",
                              "actions"}));
        // Nothing comes before the name.
        devices.table.updateOptionsOrder(5, 0);
        QCOMPARE(names(*devices.table.columns()).mid(0, 3), (QStringList{"name", "os", "lastSeen"}));
        devices.table.setSelectedOptions(ListDisplayOptions::Os);
        QVERIFY(!names(*devices.table.columns()).contains("os"));

        devices.signInToConsole();
        QVERIFY(!names(*devices.table.columns()).contains("onlineStatus"));
        devices.table.resetOptions();
        QCOMPARE(names(*devices.table.columns()),
                 (QStringList{"name", "lastSeen", "lastConn", "concurrentSessions", "os", "version", "actions"}));
        QVERIFY(devices.preferences.getStringList("serverUiListOptions")->contains("onlineStatus"));
    }

    void storedColumnsAreMended()
    {
        TestDevices devices;
        devices.preferences.setStringList("serverUiListOptions", {"os", "bogus"});
        devices.preferences.setStringList("serverUiListOptionsOrder", {"os", "name", "os"});
        devices.model.initDeviceList();
        QCOMPARE(names(*devices.table.columns()), (QStringList{"os", "name"}));
        // Those that the order lacks stand behind it.
        QCOMPARE(devices.table.columnChoice()->count(), 8);
        devices.table.setSelectedOptions(ListDisplayOptions::Version);
        QCOMPARE(names(*devices.table.columns()), (QStringList{"os", "name", "version"}));
    }

    void widthsShareTheSpace()
    {
        TestDevices devices;
        ListViewTableViewModel widths(devices.preferences);
        widths.fit(devices.table.columns(), 1000);
        QCOMPARE(widths.widths(), (QList<double>{210, 110, 110, 110, 110, 110, 240}));
        QCOMPARE(devices.preferences.getStringList("ListViewTableLayoutColumnWidth")->first(), "210.0");
        widths.updateInitialColumnWidths({300.5, 110, 110, 110, 110, 110, 240});
        widths.fit(devices.table.columns(), 500);
        QCOMPARE(ListViewTableViewModel(devices.preferences).widths().first(), 300.5);

        // A column that comes for a while takes its room from the names, and gives it back, over a new start too.
        devices.model.setShowConcurrentSessions(true);
        widths.fit(devices.table.columns(), 1000);
        QCOMPARE(widths.widths(), (QList<double>{220.5, 110, 110, 110, 80, 110, 110, 240}));
        devices.model.setShowConcurrentSessions(false);
        ListViewTableViewModel later(devices.preferences);
        later.fit(devices.table.columns(), 1000);
        QCOMPARE(later.widths(), (QList<double>{300.5, 110, 110, 110, 110, 110, 240}));

        // Names that have nothing left get back no more than there is.
        later.updateInitialColumnWidths({120, 110, 110, 110, 110, 110, 240});
        devices.model.setShowConcurrentSessions(true);
        later.fit(devices.table.columns(), 910);
        QCOMPARE(later.widths().first(), 100.0);
        devices.model.setShowConcurrentSessions(false);
        later.fit(devices.table.columns(), 910);
        QCOMPARE(later.widths().first(), 120.0);

        for (const char *broken : {"abc", "-1.0", "inf", "nan"}) {
            devices.preferences.setStringList("ListViewTableLayoutColumnWidth", {"120.0", broken});
            QCOMPARE(ListViewTableViewModel(devices.preferences).widths(), QList<double>());
        }
    }
};

TEST_CASE(DevicePresentationTest)
#include "DevicePresentationTest.moc"
