/*
 * Checks listing, sorting, filtering and renaming of devices against a fake host, with no QML
 * scene. A fresh TestDevices for a test, or for a case of a loop, holds the models and the host. A
 * test pushes a list or sets what the host answers, acts on a model, and then compares what is
 * shown with the calls that the host got. Refusals are set before the action that meets them, and
 * held answers come with release(), so that a test can place a late answer after the event it
 * competes with.
 */
#include "TestDevices.h"

#include "devices/filters/FilterValuesModel.h"
#include "platform/messages/MessageWriter.h"
#include "support/TestCase.h"

#include <QSignalSpy>

namespace {

// The values are picked so that the orders differ: as pushed it's one, two, three, while both the
// systems by character (Zeta, macOS, windows) and the times (0, 20, 30) give two, three, one.
const QVariantList three = {
    deviceMap("1", "one", {{"os", "windows"}, {"lastConnEpoch", 30}, {"onlineStatus", "online"}}),
    deviceMap("2", "two", {{"os", "Zeta"}, {"lastConnEpoch", 0}, {"onlineStatus", "offline"}}),
    deviceMap("3", "three", {{"os", "macOS"}, {"lastConnEpoch", 20}, {"onlineStatus", "online"}}),
};

// Builds the argument that the host gets for the field filters: four pairs of a field's number and
// its values. A field without values stays in as an empty list, so clearing a filter is sent as
// {2, {}} and not by leaving the pair out.
QVariant fieldFilters(const QVariantList &name, const QVariantList &status, const QVariantList &os,
                      const QVariantList &version)
{
    return QVariantList{QVariantList{0, name}, QVariantList{1, status}, QVariantList{2, os}, QVariantList{3, version}};
}

// Gives the menu's rows in their order, with '*' before those that are applied, so that one
// comparison covers the order, the text and the mark.
QStringList values(const FilterValuesModel &model)
{
    QStringList values;
    for (const FilterValue &value : model.items())
        values.append(value.isApplied ? '*' + value.value : value.value);
    return values;
}

} // namespace

class DeviceAccessModelTest : public QObject
{
    Q_OBJECT

private slots:
    // A push replaces the list only if all of it can be read. Device 4 is fine in each bad push
    // below, and still mustn't show up.
    void aPushCountsAsAWholeOrNotAtAll()
    {
        TestDevices devices;
        devices.push(three);
        QCOMPARE(devices.shownNames(), (QStringList{"one", "two", "three"}));
        // One push makes the model ask for filter values twice, and for nothing else on this
        // channel.
        QCOMPARE(devices.host.methods(deviceChannel),
                 (QStringList{"getValuesForFilterOption", "getValuesForFilterOption"}));

        // The second device has a number where its system should be a string, so the first one is
        // refused along with it.
        const QVariantList withABadOne = {deviceMap("4", "four"), deviceMap("5", "five", {{"os", 5}})};
        const FakeHost::Reply reply = devices.host.push(devicePushes, "updateServerList", withABadOne);
        QVERIFY(!reply.error.isEmpty());

        // Written by hand, since the broken forms below can't be made from values: they are wrong
        // in their bytes.
        MessageWriter push;
        push.writeString(QLatin1StringView("updateServerList"));
        push.writeValue(QVariantList{deviceMap("4", "four"), deviceMap("5", "five")});
        const QByteArray whole = push.bytes();
        QByteArray withoutText = whole;
        // Four bytes take the place of four, so the sizes still fit and only the text is wrong:
        // 0xC3 opens a two-byte UTF-8 character, and '!' can't continue it.
        withoutText.replace("five", "fi\xc3!");
        // In turn: the last byte is missing, a byte is left over at the end, and a text isn't
        // UTF-8.
        for (const QByteArray &bytes : {whole.chopped(1), whole + '\0', withoutText})
            QVERIFY(!devices.host.pushBytes(devicePushes, bytes).error.isEmpty());
        QCOMPARE(devices.shownNames(), (QStringList{"one", "two", "three"}));

        // An empty list is a valid push, unlike the broken ones, and does clear the devices.
        devices.push({});
        QCOMPARE(devices.model.deviceCount(), 0);
    }

    void sortingIsAscendingFirst()
    {
        TestDevices devices;
        devices.push(three);
        devices.model.toggleSort(ListDisplayOptions::Os);
        // By character, capitals first.
        QCOMPARE(devices.shownNames(), (QStringList{"two", "three", "one"}));
        // The same column again turns the order round. Another column, as below, starts ascending
        // again whatever the last one's direction was.
        devices.model.toggleSort(ListDisplayOptions::Os);
        QCOMPARE(devices.shownNames(), (QStringList{"one", "three", "two"}));
        devices.model.toggleSort(ListDisplayOptions::LastConn);
        QCOMPARE(devices.shownNames(), (QStringList{"two", "three", "one"}));
        // A new list comes in the chosen order.
        devices.push(three + QVariantList{deviceMap("4", "four", {{"lastConnEpoch", 25}})});
        // The new device's 25 falls between three's 20 and one's 30, though it was pushed last.
        QCOMPARE(devices.shownNames(), (QStringList{"two", "three", "four", "one"}));
        // This is the pushed order backwards. Turning round what was shown just before would have
        // given one, four, three, two.
        devices.model.sortDevices(ListDisplayOptions::Actions, false);
        QCOMPARE(devices.shownNames(), (QStringList{"four", "three", "two", "one"}));
    }

    // The host keeps the filter and lists by it, so the filter has to be sent first; a list asked
    // for earlier would answer the previous question.
    void theHostFiltersBeforeItLists()
    {
        TestDevices devices;
        devices.listed = three;
        devices.host.answer(deviceChannel, "listRecentServers", QVariantList{three.first()});
        QSignalSpy changed(&devices.model, &DeviceAccessModel::changed);
        devices.model.selectScope("team:1", "g");
        const QList<FakeHost::Call> calls = devices.host.take(deviceChannel);
        QCOMPARE(calls.at(0), (FakeHost::Call{deviceChannel, "filterByScopeAndGroup", QVariantList{"team:1", "g"}}));
        QCOMPARE(calls.at(1).method, "listFilteredServers");
        // Looked for anywhere among the calls, as its place among them doesn't matter, unlike that
        // of the two above.
        QVERIFY(calls.contains(FakeHost::Call{deviceChannel, "listRecentServers", 4}));
        QVERIFY(changed.count() > 0);
        QCOMPARE(devices.model.deviceCount(), 3);
        QCOMPARE(devices.model.recentServers()->count(), 1);

        devices.host.refuse(deviceChannel, "listFilteredServers", "Not now");
        // One warning for each listing that is refused below: the direct one, then those for the
        // favourites 7 and 8. Qt Test fails a test whose expected message doesn't come, so the
        // number has to match.
        for (int i = 0; i < 3; ++i)
            QTest::ignoreMessage(QtWarningMsg, "Failed to connect: 'Not now'.");
        // The filter is the same as for the last good answer, so a refusal leaves those three
        // devices in place.
        devices.model.listFilteredServers();
        QCOMPARE(devices.model.deviceCount(), 3);
        // Those of another question aren't shown for this one.
        devices.host.calls.clear();
        devices.model.selectFavorite("7");
        QCOMPARE(devices.host.take(deviceChannel).at(0), (FakeHost::Call{deviceChannel, "filterByLabel", "7"}));
        QCOMPARE(devices.model.deviceCount(), 0);

        // Of two answers the one to the last question counts.
        devices.host.hold(deviceChannel, "listFilteredServers");
        devices.model.selectFavorite("8");
        devices.host.release();
        QVERIFY(devices.model.isRefused());
    }

    // Nobody connects to devices of another team than the chosen one.
    void aRefusedFilterShowsNoDevices()
    {
        TestDevices devices;
        devices.push(three);
        // The filter is refused but the listing isn't. Both answers are held, so that the next
        // choice is made before the refusal is known. That later choice mustn't wipe the refusal
        // out, or the list that arrives with it would be shown.
        devices.host.refuse(deviceChannel, "filterByScopeAndGroup", "No");
        devices.host.hold(deviceChannel, "filterByScopeAndGroup");
        devices.host.hold(deviceChannel, "listFilteredServers");
        devices.model.selectScope("team:1");
        devices.model.selectFavorite({});
        devices.host.release();
        QVERIFY(devices.model.isRefused());
        QCOMPARE(devices.model.deviceCount(), 0);
    }

    // Follows the page through three states: nothing asked yet, a refused listing, and a list that
    // is known to be empty.
    void nothingIsSaidOfDevicesThatNobodyKnows()
    {
        TestDevices devices;
        // Before the first answer the page says nothing at all, not even that there are no
        // devices.
        QCOMPARE(devices.page.placeholder(), DeviceAccessPageModel::NoPlaceholder);
        devices.host.refuse(deviceChannel, "listFilteredServers", "locked");
        QTest::ignoreMessage(QtWarningMsg, "Failed to connect: 'locked'.");
        devices.model.initDeviceList();
        QCOMPARE(devices.page.placeholder(), DeviceAccessPageModel::Empty);
        QCOMPARE(devices.page.emptySubtitle(), "Your devices can't be listed right now.");
        // A refusal doesn't prove that the list is empty, so the page neither explains how to add
        // a device nor offers it.
        QCOMPARE(devices.page.emptyInstruction(), QString());
        QVERIFY(!devices.page.offerAddDevice());
        // Now the host itself says that there are none, and the usual text for an empty list takes
        // over.
        devices.push({});
        QCOMPARE(devices.page.emptySubtitle(), "No devices in your device list yet...");
    }

    void aFilterIsChosenAppliedAndForgotten()
    {
        TestDevices devices;
        // Option 2 is the system. The 7 among its values isn't a string, and the menu below leaves
        // it out while keeping the others.
        devices.host.answer(deviceChannel, "getValuesForFilterOption", [](const QVariant &option) {
            return option == 2 ? QVariantList{"Windows 11", 7, "macOS"} : QVariantList{"7.1"};
        });
        devices.push(three);
        devices.host.calls.clear();

        DeviceFilter *os = devices.filters.all().at(FilterOption::Os);
        os->toggle();
        QVERIFY(os->isSelected());
        QCOMPARE(devices.filters.selected()->items(), QList{os});
        // Choosing a filter without a value narrows nothing yet, so the host isn't told.
        QCOMPARE(devices.host.calls.size(), 0);

        FilterValuesModel menu;
        menu.setFilter(os);
        QCOMPARE(values(menu), (QStringList{"Windows 11", "macOS"}));
        // The search ignores case: "WIN" finds "Windows 11".
        menu.setSearchText("WIN");
        QCOMPARE(values(menu), QStringList{"Windows 11"});
        os->toggleValue("Windows 11");
        // The search hides this value in the menu, yet it can be applied: the text below has both
        // values while the menu still has one row.
        os->toggleValue("macOS");
        QCOMPARE(values(menu), QStringList{"*Windows 11"});
        QCOMPARE(os->appliedText(), "Windows 11 | macOS");
        // The first call already went out with the first value alone, so a toggle is sent at once
        // and doesn't wait for the next.
        QCOMPARE(devices.host.take(deviceChannel).at(0).argument, fieldFilters({}, {}, {"Windows 11"}, {}));
        QCOMPARE(devices.preferences.getStringList("serverUiFilterByosInput"), QStringList({"Windows 11", "macOS"}));

        // Dropping the filter takes its values along, both the stored ones and those at the host,
        // which gets four empty fields.
        os->toggle();
        QVERIFY(!os->isSelected() && !devices.preferences.containsKey("serverUiFilterByosInput"));
        QCOMPARE(devices.host.take(deviceChannel).at(0).argument, fieldFilters({}, {}, {}, {}));
    }

    void typedNamesAreKeptUntilTheyAreRemoved()
    {
        TestDevices devices;
        DeviceFilter *name = devices.filters.all().at(FilterOption::Name);
        name->toggle();
        FilterValuesModel menu;
        menu.setFilter(name);
        // The empty text isn't kept. The second "Zeta" takes back the first: it stays in the menu
        // but loses its mark. The rows are sorted by character, so Beta and Zeta stand before
        // alpha.
        for (const char *typed : {"Zeta", "alpha", "Beta", "", "Zeta"})
            name->toggleValue(typed);
        QCOMPARE(values(menu), (QStringList{"*Beta", "Zeta", "*alpha"}));
        name->removeValue("Zeta");
        // This one was still applied. Removing it from the menu also ends its effect, which leaves
        // just Beta.
        name->removeValue("alpha");
        QCOMPARE(values(menu), QStringList{"*Beta"});
        QCOMPARE(name->appliedText(), "Beta");

        // A device is in one state at a time.
        DeviceFilter *status = devices.filters.all().at(FilterOption::Status);
        // A second state replaces the first instead of joining it, unlike names and systems. The
        // same state once more leaves none.
        status->toggleValue("online");
        status->toggleValue("offline");
        QCOMPARE(status->appliedText(), "offline");
        status->toggleValue("offline");
        QCOMPARE(status->appliedText(), QString());
    }

    void openingTheDevicesAgainRestoresEachFilterOnce()
    {
        TestDevices devices;
        // The stored list holds two entries that aren't filters to restore, "bogus" and "none".
        // They are skipped, and the rest keep their stored order.
        devices.preferences.setStringList("serverUiFilterOptions", {"os", "bogus", "none", "name", "status"});
        devices.preferences.setStringList("serverUiFilterByosInput", {"macOS"});
        devices.preferences.setInt("serverUiListTotalUnfilteredServers", 42);
        devices.model.initDeviceList();
        // The second start mustn't add the filters again, nor toggle them off.
        devices.model.initDeviceList();
        QCOMPARE(devices.filters.selectedFilterOptions(),
                 (QList{FilterOption::Os, FilterOption::Name, FilterOption::Status}));
        QCOMPARE(devices.host.take(deviceChannel).at(0).argument, fieldFilters({}, {}, {"macOS"}, {}));
        // The stored count stands in until the host sends one.
        QCOMPARE(devices.model.totalUnfilteredServers(), 42);

        // A console knows no presence.
        devices.filters.updateAppliedFilters(FilterOption::Status, {"online"});
        devices.host.calls.clear();
        devices.signInToConsole();
        devices.model.initDeviceList();
        // Status is dropped from the chosen filters, and "online", applied just before, is no
        // longer sent either. The system filter survives the change.
        QCOMPARE(devices.filters.selectedFilterOptions(), (QList{FilterOption::Os, FilterOption::Name}));
        QCOMPARE(devices.host.take(deviceChannel).at(0).argument, fieldFilters({}, {}, {"macOS"}, {}));
    }

    void manyDevicesStartInTheTable()
    {
        // The view has to come out the same whether the page opens before or after its devices
        // arrive. The limit lies between 100, which still gets the grid, and 101, which gets the
        // table.
        for (const bool openedFirst : {true, false}) {
            for (const int count : {100, 101}) {
                TestDevices devices;
                if (openedFirst)
                    devices.model.initDeviceList();
                devices.push(deviceMaps(count));
                if (!openedFirst)
                    devices.model.initDeviceList();
                QCOMPARE(devices.model.isGridView(), count == 100);
                QCOMPARE(devices.grid.isScrollable(), count == 100);
                // Picks the view that the number alone wouldn't give: the table for 100, the grid
                // for 101. A chosen view outlasts the next start.
                devices.model.setViewOption(count != 100);
                devices.model.initDeviceList();
                QCOMPARE(devices.model.isGridView(), count != 100);
            }
        }
    }

    void aFilterDoesntChangeTheView()
    {
        TestDevices devices;
        devices.push(deviceMaps(150));
        devices.filters.updateAppliedFilters(FilterOption::Os, {"macOS"});
        // Fifty would start in the grid, but here the number is small because of the filter. The
        // table that 150 devices led to has to stay.
        devices.push(deviceMaps(50));
        devices.model.initDeviceList();
        QVERIFY(!devices.model.isGridView() && !devices.grid.isScrollable());
    }

    // Fills all the state that belongs to an account, signs out with answers still under way,
    // signs in again and lets those answers in. Nothing of the first account may show, neither
    // from memory nor from preferences nor from a late answer.
    void nothingOfOneAccountReachesTheNext()
    {
        const QString account = QStringLiteral("com.ostrane.dazozev/signInChannel");
        // Runs with and without a list, as there may be nothing to clear when the account leaves.
        for (const bool wasListed : {true, false}) {
            TestDevices devices;
            ScopesModel &scopes = devices.module.scopes;
            devices.host.push(account, "signInChanged", 1);
            devices.host.push(
                "com.ostrane.viewer/updateScopes", "updatedScopes",
                QVariantList{QVariantMap{{"id", "team:1"}, {"name", "Ann's"}, {"groups", QVariantList()}}});
            if (wasListed)
                devices.push(three);
            // A name filter leaves three traces: that it's chosen, the value offered in its menu,
            // and the value applied.
            devices.filters.setFilters(FilterOption::Name);
            devices.filters.saveEditableFilters(FilterOption::Name, {"till"});
            devices.filters.updateAppliedFilters(FilterOption::Name, {"till"});
            devices.module.shown.openPage(DAExtraPages::Groups);
            devices.module.shown.chooseGroup("team:1");
            devices.module.favorites.updateSelected("7");

            // These are on their way when Ann leaves.
            devices.host.refuse(deviceChannel, "filterByLabel", "No");
            devices.host.hold(deviceChannel, "filterByLabel");
            devices.model.selectFavorite("7");
            devices.listed = three;
            devices.host.answer(deviceChannel, "listRecentServers", three);
            devices.host.hold(deviceChannel, "listFilteredServers");
            devices.host.hold(deviceChannel, "listRecentServers");
            devices.model.listFilteredServers();
            devices.model.updateRecentServers();
            // Empties the record of calls, so that the next take() has just those that signing out
            // causes.
            devices.host.take(deviceChannel);
            devices.host.push(account, "signInSignedOut");
            QVariantList narrowed;
            for (const FakeHost::Call &call : devices.host.take(deviceChannel))
                narrowed.append(call.argument);
            // Signing out widens the host's filter again: the four fields, then team and group,
            // then the label. Left as they were, they would narrow the next account's list.
            QCOMPARE(narrowed, (QVariantList{fieldFilters({}, {}, {}, {}), QVariantList{"", ""}, ""}));
            // Signs in before the answers are released, so that being signed out can't be what
            // keeps them away.
            devices.host.push(account, "signInChanged", 1);
            devices.host.release();

            QVERIFY(!devices.model.isRefused());
            QCOMPARE(devices.model.deviceCount(), 0);
            QCOMPARE(devices.table.pages()->devices()->count(), 0);
            QCOMPARE(devices.model.recentServers()->count(), 0);
            QCOMPARE(devices.shell.navigation.daExtraPage(), DAExtraPages::AllDevices);
            // Joined, the two are empty only if both are.
            QCOMPARE(scopes.selectedGroupsScopeId() + devices.module.favorites.selectedFavoriteId(), QString());
            // Reads the stored filters back, which would uncover any that were cleared in memory
            // but not in the preferences.
            devices.filters.restore();
            QVERIFY(!devices.filters.hasSelected() && !devices.filters.isFiltered());
            QCOMPARE(devices.filters.editableFilters(FilterOption::Name), QStringList());
        }
    }

    void renamingShowsAtOnceAndLeavesTheOthersAlone()
    {
        TestDevices devices;
        devices.push(three);
        // A copy from before the renaming. The list gets the new name, but this one keeps "two",
        // as checked below.
        const DeviceViewModel held = devices.model.getServers().at(1);
        QSignalSpy rows(devices.table.pages()->devices(), &QAbstractItemModel::dataChanged);
        devices.model.beginRenaming(held);
        devices.model.renaming()->type("deux");
        QCOMPARE(devices.host.calls.last().argument, QVariant(QVariantList{"2", "FriendlyName", "deux"}));
        QCOMPARE(devices.shownNames(), (QStringList{"one", "deux", "three"}));
        // One change for one row: the views needn't rebuild the others.
        QCOMPARE(rows.count(), 1);
        QCOMPARE(rows.at(0).at(0).toModelIndex().row(), 1);
        QCOMPARE(held.name(), "two");

        // It may have gone meanwhile.
        devices.push({});
        // The renaming holds on to the device's id, not its row, so the name still goes to device
        // 2 when the list is empty.
        devices.model.renaming()->type("zwei");
        QCOMPARE(devices.host.calls.last().argument, QVariant(QVariantList{"2", "FriendlyName", "zwei"}));
    }

    void anOldNameComesBack()
    {
        const struct
        {
            // What the field holds after each keystroke, in order.
            QStringList typed;
            // Whether takeBack() is called before the field closes, as opposed to leaving the
            // field with what was typed.
            bool isTakenBack;
            bool isRefused;
            // The names that the host gets, in order. Blank ones aren't sent. The old name follows
            // only if another was sent before it: {"n", "", " "} sends n and then two, while {""}
            // alone sends nothing.
            QStringList sent;
            // The name in the list in the end, whatever was shown on the way.
            const char *name;
        } cases[] = {
            {{"n", "ne", "new"}, false, false, {"n", "ne", "new"}, "new"},
            {{"new"}, true, false, {"new", "two"}, "two"},
            {{}, true, false, {}, "two"},
            // Nobody wants a device without a name.
            {{"n", "", " "}, false, false, {"n", "two"}, "two"},
            {{"n", "", "m"}, false, false, {"n", "m"}, "m"},
            {{""}, false, false, {}, "two"},
            {{"n", "new"}, false, true, {"n", "new"}, "two"},
        };
        for (const auto &test : cases) {
            TestDevices devices;
            devices.push(three);
            devices.host.calls.clear();
            if (test.isRefused)
                devices.host.refuse(deviceChannel, "setUserRecParam", "No");
            devices.model.beginRenaming(devices.model.getServers().at(1));
            for (const QString &name : test.typed)
                devices.model.renaming()->type(name);
            if (test.isTakenBack)
                devices.model.renaming()->takeBack();
            // The host may have refused already, but nobody is told while the field is open.
            QCOMPARE(devices.refused.size(), 0);
            devices.model.renaming()->end("2");
            QStringList sent;
            // The argument is the id, the parameter and its value, so the name is the third part.
            for (const FakeHost::Call &call : devices.host.take(deviceChannel))
                sent.append(call.argument.toList().value(2).toString());
            QCOMPARE(sent, test.sent);
            // People are told once the field has gone.
            QCOMPARE(devices.refused.size(), 0);
            // The message is queued by end() and comes with the event loop, hence nothing before
            // this line and one entry after it, even when two names were refused.
            QCoreApplication::processEvents();
            QCOMPARE(devices.shownNames().at(1), QLatin1StringView(test.name));
            QCOMPARE(devices.refused, test.isRefused ? QStringList("two") : QStringList());
        }
    }

    void aNameThatIsTakenBackLeavesItsRowInPlace()
    {
        const QVariantList before = {deviceMap("1", "one"), deviceMap("2", "two"), deviceMap("3", "three")};
        // The host sorts by name, so the abandoned "zoo" moves device 2 behind three.
        const QVariantList abandoned = {deviceMap("1", "one"), deviceMap("3", "three"), deviceMap("2", "zoo")};
        TestDevices devices;
        devices.push(before);
        // Leaves the model in the state that matters here: the host's latest list has the
        // abandoned name and the order that goes with it, while the old name has been asked for
        // again.
        const auto takeBack = [&] {
            devices.model.beginRenaming(devices.model.getServers().at(1));
            devices.model.renaming()->type("zoo");
            devices.push(abandoned);
            devices.model.renaming()->takeBack();
            devices.model.renaming()->end("2");
            QCoreApplication::processEvents();
        };
        takeBack();
        QCOMPARE(devices.shownNames(), (QStringList{"one", "two", "three"}));
        // The host was already on its way with this one.
        devices.push(abandoned);
        // The late list brings its name but not its order: the row stays second, so it doesn't
        // jump away and back.
        QCOMPARE(devices.shownNames(), (QStringList{"one", "zoo", "three"}));
        devices.push(before);
        // The list with the old name ended the wait, so the host's order counts again, even for a
        // new one.
        devices.push({before.at(1), before.at(0), before.at(2)});
        QCOMPARE(devices.shownNames(), (QStringList{"two", "one", "three"}));

        // It's never kept when the host has none of it.
        devices.push(before);
        takeBack();
        // Device 2 is gone from this list. Keeping its row in place mustn't bring it back.
        devices.push({before.at(0)});
        QCOMPARE(devices.shownNames(), QStringList{"one"});
        devices.push(before);
        // The same with an account: signing out while a row is being kept has to clear that row
        // too.
        devices.host.push("com.ostrane.dazozev/signInChannel", "signInChanged", 1);
        takeBack();
        devices.host.push("com.ostrane.dazozev/signInChannel", "signInSignedOut");
        QCOMPARE(devices.model.deviceCount(), 0);
    }

    // The signals tell others that the change is done, so they come after the host agrees. A
    // refusal gives a message and no signal.
    void removingAndFavouritesWaitForTheHost()
    {
        TestDevices devices;
        devices.push(three);
        const DeviceViewModel device = devices.model.getServers().first();
        QSignalSpy removed(&devices.model, &DeviceAccessModel::serverRemoved);
        QSignalSpy favorite(&devices.model, &DeviceAccessModel::favoriteChanged);

        // The host can say no in two ways: by answering false, as here, or with an error, as for
        // the favourite below. Both are told.
        devices.host.answer(deviceChannel, "deleteUserRec", false);
        devices.model.removeServer(device);
        QCOMPARE(removed.count(), 0);
        QCOMPARE(devices.refused.size(), 1);
        devices.host.answer(deviceChannel, "deleteUserRec", true);
        devices.model.removeServer(device);
        QCOMPARE(removed.count(), 1);

        devices.host.refuse(deviceChannel, "setUserRecParam", "No");
        devices.model.addToFavorites(device, "7");
        QCOMPARE(favorite.count(), 0);
        QCOMPARE(devices.refused.size(), 2);
        devices.host.answer(deviceChannel, "setUserRecParam");
        devices.model.addToFavorites(device, "7");
        QCOMPARE(favorite.count(), 1);
        // With nothing left to list, the three pushed devices mustn't remain once the favourite
        // has changed.
        devices.listed.clear();
        devices.model.removeFromFavorites(device);
        QCOMPARE(favorite.count(), 2);
        QCOMPARE(devices.model.deviceCount(), 0);
    }

    // A fraction is refused instead of being rounded, and the earlier 12 stays.
    void onlyAWholeNumberCountsDevices()
    {
        TestDevices devices;
        devices.host.push(devicePushes, "updateUnfilteredServerCount", 12);
        QCOMPARE(devices.host.push(devicePushes, "updateUnfilteredServerCount", 12.5).error,
                 QString("Expected an integer, found a floating-point number"));
        QCOMPARE(devices.model.totalUnfilteredServers(), 12);
    }
};

// The class with Q_OBJECT is declared in a .cpp file, so moc's output has to be included below it,
// where the class is complete.
TEST_CASE(DeviceAccessModelTest)
#include "DeviceAccessModelTest.moc"
