/*
 * Checks what the search menu finds, selects and connects to as text, arrow keys and Enter reach
 * it. Setting the text asks the fake host for devices and opens the menu; the answer decides the
 * selection, and submit() sends the selected device or the text as an address over connectChannel.
 * The host answers at once unless hold() keeps the reply until release(), which is how late
 * answers are tested. Changed answers are seen only after a new text or an "updatedServers" push
 * makes the model ask again.
 */
#include "TestDevices.h"

#include "support/TestCase.h"

#include <QSignalSpy>

namespace {

const QString searchChannel = QStringLiteral("com.ostrane.viewer/searchMenu");
const QString connectChannel = QStringLiteral("com.ostrane.dazozev/abDazozevToDeviceD2C");

// Puts the shell, the module and the fake host of TestDevices together with shortcuts for
// searching and for reading what was connected to.
struct TestSearch : TestDevices
{
    // The host finds what is named like the query.
    void find(const QVariantList &maps)
    {
        // The handler runs whenever the model asks, long after find() has returned, so it holds
        // the maps by value. Calling find() again replaces it.
        host.answer(searchChannel, "listServers", [maps](const QVariant &query) {
            QVariantList found;
            for (const QVariant &map : maps) {
                if (map.toMap()["name"].toString().contains(query.toString(), Qt::CaseInsensitive))
                    found.append(map);
            }
            return found;
        });
    }
    // What was connected to since the last time.
    QVariantList connected()
    {
        // A device arrives as its id, an address as a list with the text in it. take() also
        // removes the calls, so a second look finds nothing.
        QVariantList arguments;
        for (const FakeHost::Call &call : host.take(connectChannel))
            arguments.append(call.argument);
        return arguments;
    }

    // References into members of the base, which is constructed before them.
    AppNavigationViewModel &navigation = shell.navigation;
    SearchMenuModel &search = module.search;
};

} // namespace

class SearchMenuModelTest : public QObject
{
    Q_OBJECT

private slots:
    void enterConnectsToWhatTheTextNames()
    {
        // "old" comes first and contains "pc1", but isn't named so. "1" and "2" have the same name
        // but for case, and the first of them must win. "3" has an address as its name, not as its
        // host.
        const QVariantList devices = {deviceMap("old", "pc1-old", {{"host", "10.0.0.5"}}), deviceMap("1", "PC1"),
                                      deviceMap("2", "pc1"), deviceMap("3", "10.0.0.7")};
        const struct
        {
            const char *text;
            const char *selected;
            bool offersAddress;
            QVariantList connected;
        } cases[] = {
            {"pc1", "1", true, {"1"}},
            {" PC1 ", "1", true, {"1"}},
            {"pc", "", true, {QVariant(QVariantList{"pc"})}},
            {"10.0.0.7", "3", true, {"3"}},
            {"office pc", "", false, {}},
            {"  ", "", false, {}},
        };
        for (const auto &test : cases) {
            // A fresh menu for each case, since the text, the page and the recorded calls would
            // carry over.
            TestSearch menu;
            menu.find(devices);
            menu.search.setSearchText(test.text);
            // Setting a text opens the menu, even if it is blank.
            QVERIFY(menu.search.isMenuShown());
            QCOMPARE(menu.search.selectedUuid(), QLatin1StringView(test.selected));
            QCOMPARE(menu.search.showDazozevToAddressItem(), test.offersAddress);
            menu.search.submit();
            QCOMPARE(menu.connected(), test.connected);
            // With nothing to connect to, it stays.
            QCOMPARE(menu.search.isMenuShown(), test.connected.isEmpty());
            QCOMPARE(menu.navigation.currentPage(), test.connected.isEmpty() ? AppPages::Home : AppPages::DeviceAccess);
        }
    }

    void aDeviceAtTheAddressTakesItsPlace()
    {
        TestSearch menu;
        // Answers the same whatever is asked: the name "pc" doesn't contain the query, the host is
        // what matches it.
        menu.host.answer(searchChannel, "listServers", QVariantList{deviceMap("1", "pc", {{"host", "10.0.0.5"}})});
        menu.search.setSearchText("10.0.0.5");
        QVERIFY(!menu.search.showDazozevToAddressItem());
        QCOMPARE(menu.search.selectedUuid(), "1");
    }

    void nothingIsConnectedToThatWasFoundForAnotherText()
    {
        TestSearch menu;
        menu.find({deviceMap("1", "pc1"), deviceMap("2", "pc12")});
        // Both names contain "pc1", but only the first is equal to it.
        menu.search.setSearchText("pc1");
        QCOMPARE(menu.search.selectedUuid(), "1");

        // The answer is late: Enter waits for it.
        menu.host.hold(searchChannel, "listServers");
        menu.search.setSearchText("pc12");
        // While the answer is out, the results still belong to "pc1", and an arrow must not select
        // one of them.
        menu.search.selectNext();
        QCOMPARE(menu.search.selectedUuid(), QString());
        menu.search.submit();
        QCOMPARE(menu.connected(), QVariantList());
        // The Enter from before is carried out now, on the new results.
        menu.host.release();
        QCOMPARE(menu.connected(), QVariantList{"2"});

        // Who goes on typing hasn't meant it.
        menu.host.hold(searchChannel, "listServers");
        menu.search.setSearchText("pc1");
        menu.search.submit();
        // Two answers are held back here. The Enter belonged to the first text and lapses with it,
        // and only the results for "pc12" may remain.
        menu.search.setSearchText("pc12");
        menu.host.release();
        QCOMPARE(menu.connected(), QVariantList());
        QCOMPARE(menu.search.pages()->deviceCount(), 1);
        QCOMPARE(menu.search.selectedUuid(), "2");

        // Nor has who turns to something else.
        for (const bool leavesPage : {true, false}) {
            menu.host.hold(searchChannel, "listServers");
            // Each round sets another text than the one before, so that there is a new answer to
            // wait for.
            menu.search.setSearchText(leavesPage ? "pc1" : "pc12");
            menu.search.submit();
            QVERIFY(menu.search.isMenuShown());
            if (leavesPage)
                menu.navigation.setCurrentPage(AppPages::CodeDazozev);
            else
                menu.search.hideSearchMenu();
            menu.host.release();
            QCOMPARE(menu.connected(), QVariantList());
        }

        // After a failure the old results are shown, but not connected to. The text may well be an address.
        menu.host.refuse(searchChannel, "listServers", "Busy");
        // Has to stand before the call that logs. It also fails the test if the warning doesn't
        // come.
        QTest::ignoreMessage(QtWarningMsg, "Could not list servers in search menu: 'Busy'.");
        menu.search.setSearchText("pc2");
        // The one device is still "pc12" from the search before.
        QCOMPARE(menu.search.pages()->deviceCount(), 1);
        menu.search.showSearchMenu();
        // The old device isn't selected for the new text, so Enter means the address.
        QVERIFY(menu.search.isAddressSelected());
        menu.search.submit();
        QCOMPARE(menu.connected(), QVariantList{QVariant(QVariantList{"pc2"})});
    }

    void enterDoesWhatCanBeSeen()
    {
        TestSearch menu;
        menu.find({deviceMap("1", "pc1"), deviceMap("2", "pc2"), deviceMap("3", "pc3")});
        menu.search.setSearchText("pc");
        // No name equals "pc", so the address is selected first. The arrows go on from there, to
        // "1" and then to "2".
        menu.search.selectNext();
        menu.search.selectNext();
        // Makes the model search again. The choice made by arrow is kept, though the text alone
        // wouldn't select "2".
        menu.host.push(searchChannel, "updatedServers");
        QCOMPARE(menu.search.selectedUuid(), "2");

        // A closed panel opens first, with the same choice.
        menu.search.hideSearchMenu();
        // This arrow only opens the panel. Had it moved on as well, the last submit() would
        // connect to "3".
        menu.search.selectNext();
        QVERIFY(menu.search.isMenuShown());
        menu.search.hideSearchMenu();
        menu.search.submit();
        QCOMPARE(menu.connected(), QVariantList());
        QVERIFY(menu.search.isMenuShown());
        menu.search.submit();
        QCOMPARE(menu.connected(), QVariantList{"2"});

        // One that isn't found any more was chosen by nobody.
        menu.search.showSearchMenu();
        menu.find({deviceMap("3", "pc3")});
        menu.host.push(searchChannel, "updatedServers");
        QVERIFY(menu.search.isAddressSelected());
    }

    void arrowsGoThroughTheResults()
    {
        TestSearch menu;
        QVariantList devices;
        for (int i = 1; i <= 7; ++i)
            devices.append(deviceMap(QString::number(i), QStringLiteral("pc %1").arg(i)));
        menu.find(devices);
        menu.search.setSearchText("pc");
        DevicePages &pages = *menu.search.pages();
        // A page holds six, so the seventh device is alone on the second.
        QCOMPARE(pages.totalPages(), 2);
        menu.search.selectPrevious();
        // The address is the first stop, and there is nothing before it.
        QCOMPARE(menu.search.selectedUuid(), QString());
        // Seven steps lead from the address to the last device. The other two must neither wrap
        // round nor lose the selection.
        for (int i = 0; i < 9; ++i)
            menu.search.selectNext();
        QCOMPARE(menu.search.selectedUuid(), "7");
        QCOMPARE(pages.currentPage(), 2);
        menu.search.selectPrevious();
        QCOMPARE(menu.search.selectedUuid(), "6");
        // The page follows the selection back as well as forward.
        QCOMPARE(pages.currentPage(), 1);

        menu.host.push(searchChannel, "updatedServers");
        QCOMPARE(menu.search.selectedUuid(), "6");

        // Without an address to offer, either arrow takes the first.
        menu.search.setSearchText("pc ");
        menu.find(devices);
        menu.search.setSearchText("pc 3 ");
        // Trimmed, the text is the name of a device. The blank inside it rules out an address.
        QCOMPARE(menu.search.selectedUuid(), "3");
        menu.search.hideSearchMenu();
        menu.search.selectPrevious();
        QCOMPARE(menu.search.selectedUuid(), "3");
    }

    void whatTheHostCantAnswer()
    {
        TestSearch menu;
        menu.find({deviceMap("1", "pc")});
        menu.search.setSearchText("pc");
        // The second entry isn't a device. The whole reply is dropped with it, so "1" stays and
        // "2" isn't taken.
        menu.host.answer(searchChannel, "listServers", QVariantList{deviceMap("2", "pc"), 7});
        QTest::ignoreMessage(QtWarningMsg, QRegularExpression("can't be used"));
        menu.host.push(searchChannel, "updatedServers");
        QCOMPARE(menu.search.selectedUuid(), "1");
        menu.host.answer(searchChannel, "listServers", "nothing");
        // A new answer alone changes nothing until the model asks.
        QCOMPARE(menu.search.pages()->deviceCount(), 1);
        QTest::ignoreMessage(QtWarningMsg, "Unexpected reply listing servers in search menu: 'nothing'.");
        menu.host.push(searchChannel, "updatedServers");
        // A reply that isn't a list empties the results, unlike a list with a bad entry, which
        // keeps them.
        QCOMPARE(menu.search.pages()->deviceCount(), 0);
    }

    void theTextBecomesTheOnlyFilter()
    {
        TestSearch menu;
        menu.find({});
        // A filter left from before would narrow the list further than the menu did, so it has to
        // go.
        menu.filters.updateAppliedFilters(FilterOption::Os, {"macOS"});
        menu.search.setSearchText(" pc ");
        menu.search.viewInDeviceList();
        // The filter gets the text as typed, with its blanks, though the search trims it.
        QCOMPARE(menu.filters.appliedFilters(FilterOption::Name), QStringList{" pc "});
        QCOMPARE(menu.filters.appliedFilters(FilterOption::Os), QStringList());
        QVERIFY(menu.filters.selectedFilterOptions().contains(FilterOption::Name));
        QCOMPARE(menu.navigation.currentPage(), AppPages::DeviceAccess);
    }

    void aDeletedDeviceLeavesTheResults()
    {
        TestSearch menu;
        menu.find({deviceMap("1", "pc"), deviceMap("2", "pc2")});
        menu.search.setSearchText("pc");
        menu.host.answer(deviceChannel, "deleteUserRec", true);
        menu.model.removeServer(menu.search.pages()->allDevices().first());
        // The handler would still find both, so the count shows that the device was dropped from
        // the results and not searched for again.
        QCOMPARE(menu.search.pages()->deviceCount(), 1);
        // The next Enter isn't meant for the text as an address.
        menu.search.submit();
        QCOMPARE(menu.connected(), QVariantList());
    }
};

TEST_CASE(SearchMenuModelTest)
#include "SearchMenuModelTest.moc"
