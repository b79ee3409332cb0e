#include "DeviceWindow.h"

#include "devices/IbConnsModel.h"
#include "devices/ObConnsModel.h"
#include "devices/device/DaDazozevHelper.h"
#include "devices/side_column/DaExtraSideBarViewModel.h"
#include "support/TestCase.h"

#include <QQmlComponent>
#include <QQmlEngine>
#include <QQuickItem>
#include <QSignalSpy>

class DevicePageTest : public QObject
{
    Q_OBJECT

private slots:
    void anEmptyListSaysWhy()
    {
        enum { Filter = 1, Folder = 2, Org = 4, Limited = 8, Groups = 16, Console = 32 };
        const struct
        {
            int state;
            const char *subtitle;
            const char *instruction;
            bool offersAddDevice;
        } cases[] = {
            {0, "No devices in your device list yet...", "Install Ostrane", true},
            {Filter, "No devices were found", "", false},
            {Filter | Folder, "No devices were found", "", false},
            {Folder, "This folder is empty.", "Add your devices to Favorites", false},
            {Folder | Console, "This folder is empty.", "Add your devices to Favorites", false},
            {Org, "There are currently no device", "", false},
            {Org | Limited, "You do not have access", "", false},
            {Groups, "There are currently no device", "", false},
            {Console, "No devices in your device list yet...", "", false},
        };
        for (const auto &test : cases) {
            TestPage devices;
            devices.push({});
            devices.pushScope({{"limitedAccess", bool(test.state & Limited)}});
            if (test.state & Filter)
                devices.filters.updateAppliedFilters(FilterOption::Os, {"BeOS"});
            if (test.state & Console)
                devices.signInToConsole();
            // What another page has selected doesn't matter.
            devices.favorites.updateSelected("7");
            devices.scopes.updateShowGroups(true);
            devices.scopes.selectScope("team:1");
            if (test.state & Folder)
                devices.navigation.setDaExtraPage(DAExtraPages::Favorites);
            if (test.state & Groups)
                devices.navigation.setDaExtraPage(DAExtraPages::Groups);
            if (test.state & Org) {
                devices.scopes.updateShowGroups(false);
                devices.scopes.selectScope("team:1");
                devices.navigation.setDaExtraPage(DAExtraPages::Org);
            }
            QCOMPARE(devices.page.placeholder(), DeviceAccessPageModel::Empty);
            QVERIFY2(devices.page.emptySubtitle().startsWith(test.subtitle), test.subtitle);
            const QLatin1StringView instruction(test.instruction);
            QCOMPARE(devices.page.emptyInstruction().left(instruction.size()), instruction);
            QCOMPARE(devices.page.emptyInstruction().isEmpty(), instruction.isEmpty());
            QCOMPARE(devices.page.offerAddDevice(), test.offersAddDevice);
            QCOMPARE(devices.page.isFolderSelected(), bool(test.state & Folder));
        }
    }

    void restrictionsComeBeforeTheDevices()
    {
        TestPage devices;
        devices.push(deviceMaps(2));
        devices.pushScope();
        devices.scopes.selectScope("team:1");
        devices.navigation.setDaExtraPage(DAExtraPages::Org);
        QCOMPARE(devices.page.placeholder(), DeviceAccessPageModel::NoPlaceholder);
        devices.pushScope({{"restrictions", QVariantList{"x"}}});
        QCOMPARE(devices.page.placeholder(), DeviceAccessPageModel::AccessDenied);
        devices.pushScope({{"restrictions", QVariantList{"x", "2FARequired"}}});
        QCOMPARE(devices.page.placeholder(), DeviceAccessPageModel::TwoStepVerification);

        // Among all devices, a closed team only explains why there are none.
        devices.navigation.setDaExtraPage(DAExtraPages::AllDevices);
        QCOMPARE(devices.page.placeholder(), DeviceAccessPageModel::NoPlaceholder);
        devices.push({});
        QCOMPARE(devices.page.placeholder(), DeviceAccessPageModel::TwoStepVerification);
    }

    void theTitleNamesTheOrganisation()
    {
        TestPage devices;
        devices.pushScope();
        devices.scopes.selectScope("team:1");
        QCOMPARE(devices.page.title(), "Devices");
        QSignalSpy changed(&devices.page, &DeviceAccessPageModel::changed);
        devices.navigation.setDaExtraPage(DAExtraPages::Org);
        QVERIFY(changed.count() > 0);
        QCOMPARE(devices.page.title(), "Support");

        devices.host.push("com.ostrane.dazozev/kelSignInChannel", "showManualSessionRefresh", true);
        QVERIFY(!devices.page.showSessionRefresh());
        devices.signInToConsole();
        QVERIFY(devices.page.showSessionRefresh());
    }

    void viewsReachTheModels()
    {
        DeviceWindow &devices = deviceWindow();
        devices.push({deviceMap("1", "one", {{"os", "b"}}), deviceMap("2", "two", {{"os", "a"}})});
        devices.host.push("com.ostrane.viewer/labels", "addLabel", QVariantList{"", "7", "Servers"});

        QQmlEngine engine;
        engine.addImportPath("qrc:/");
        QQmlComponent component(&engine);
        component.setData(R"(
            import QtQuick
            import Ostrane.Devices
            Item {
                id: view
                property deviceViewModel held
                readonly property string chips: chipTexts.count + DeviceFilters.all[FilterOption.Os].title
                readonly property string folder: FavoritesModel.rootNode.folders[0].title
                readonly property bool isEmpty: DeviceAccessPageModel.placeholder === DeviceAccessPageModel.Empty
                Repeater {
                    id: chipTexts
                    model: DeviceFilters.selected
                    delegate: Item {
                        id: chip
                        required property DeviceFilter filter
                        FilterValuesModel { filter: chip.filter }
                    }
                }
                Repeater {
                    id: table
                    model: DeviceAccessListViewModel.pages.devices
                    delegate: Item {
                        id: row
                        required property deviceViewModel device
                        required property int index
                        Repeater {
                            model: DeviceAccessListViewModel.columns
                            delegate: Item {
                                required property int option
                                required property string name
                                objectName: "listDeviceItem_" + row.index + "_" + name
                                readonly property string text: DeviceAccessListViewModel.cellText(row.device, option)
                            }
                        }
                    }
                }
                function hold(row) { held = table.itemAt(row).device }
                function rename(name) { DeviceAccessModel.beginRenaming(held); DeviceAccessModel.renaming.type(name) }
                function sort() { DeviceAccessModel.toggleSort(ListDisplayOptions.Os) }
            })",
                          {});
        const std::unique_ptr<QObject> view(component.create());
        QVERIFY2(view, qPrintable(component.errorString()));
        const auto cell = [&](const char *name) {
            for (const QQuickItem *row : view->findChild<QQuickItem *>()->parentItem()->childItems()) {
                for (const QQuickItem *item : row->childItems()) {
                    if (item->objectName() == QLatin1StringView(name))
                        return item->property("text").toString();
                }
            }
            return QString();
        };
        QCOMPARE(cell("listDeviceItem_1_name"), "two");
        QCOMPARE(view->property("folder"), "Servers");
        QCOMPARE(view->property("isEmpty"), false);
        devices.filters.setFilters(FilterOption::Os);
        QCOMPARE(view->property("chips"), "1Operating system");

        // What a view holds is still the same device when its row shows another one.
        QMetaObject::invokeMethod(view.get(), "hold", Q_ARG(QVariant, 1));
        QMetaObject::invokeMethod(view.get(), "sort");
        QCOMPARE(cell("listDeviceItem_1_name"), "one");
        QMetaObject::invokeMethod(view.get(), "rename", Q_ARG(QVariant, "deux"));
        QCOMPARE(cell("listDeviceItem_0_name"), "deux");
        QCOMPARE(devices.host.calls.last().argument, QVariant(QVariantList{"2", "FriendlyName", "deux"}));
        devices.model.renaming()->end("2");
    }

    void connectsAgainAndMarksTheLast()
    {
        FakeHost host;
        DazozevToDeviceService service(host);
        auto helper = std::make_unique<DaDazozevHelper>();
        helper->setService(&service);
        helper->startDazozeving("b");
        // Two quick presses are one, but not those on two devices.
        for (int i = 0; i < 2; ++i)
            helper->startDazozeving("a");
        QCOMPARE(helper->loadingDeviceUuid(), "a");
        QCOMPARE(host.calls.size(), 2);
        // Whoever got no session tries again.
        QTest::qWait(1100);
        helper->startDazozeving("a");
        QCOMPARE(host.calls.size(), 3);
        QTRY_COMPARE_WITH_TIMEOUT(helper->loadingDeviceUuid(), QString(), 2200);
        helper.reset();
        QTest::qWait(10);
    }

    void connectionsAreAllowedOneWayOrTheOther()
    {
        FakeHost host;
        IbConnsModel inbound(host);
        ObConnsModel outbound(host);
        QVERIFY(!inbound.enabled() && !outbound.enabled());
        host.push("com.ostrane.dazozev/obConns", "paramChanged", true);
        QVERIFY(!inbound.enabled() && outbound.enabled());
        QVERIFY(!host.push("com.ostrane.dazozev/obConns", "paramChanged", 0).error.isEmpty());
        host.push("com.ostrane.dazozev/ibConns", "paramChanged", true);
        QVERIFY(inbound.enabled() && outbound.enabled());
    }

    void theSideColumnKeepsItsWidth()
    {
        TestDevices devices;
        DaExtraSideBarViewModel column(devices.preferences);
        QCOMPARE(column.property("width").toDouble(), 200.0);
        column.setProperty("width", 320.0);
        QVERIFY(!devices.preferences.containsKey("DaExtraSideBarWidth"));
        column.setWidth();
        QCOMPARE(DaExtraSideBarViewModel(devices.preferences).property("width").toDouble(), 320.0);
    }
};

TEST_CASE(DevicePageTest)
#include "DevicePageTest.moc"
