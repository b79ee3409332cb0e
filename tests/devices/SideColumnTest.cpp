/*
 * Runs the organisation, group and folder columns beside the device list and checks what they ask
 * of the host. Clicks and keys go through a QmlScene into the models of a shared window; filters()
 * and folderCalls() then read the calls the fake host has recorded. Both remove what they return,
 * so each comparison covers only the steps since the last one, and some calls serve only to
 * discard. The window outlives each scene, so init() sets it up anew and some tests undo what they
 * leave in it.
 */
#include "DeviceWindow.h"

#include "support/QmlScene.h"
#include "support/TestCase.h"

#include <QSignalSpy>

namespace {

const QString folderChannel = QStringLiteral("com.ostrane.viewer/labels");

QByteArray page(const char *column)
{
    // The upper-case COLUMN stands for the type under test. The replacement minds case, so the id
    // and the object name stay as they are, and the list takes the width that the column leaves.
    return QByteArray(R"(
        import Ostrane.Devices
        Item {
            width: 1000; height: 420
            COLUMN { id: column; objectName: 'column'; height: 420; maxWidth: 500 }
            DeviceAccessListView { x: column.width; width: 1000 - x; height: 420 }
        })")
        .replace("COLUMN", column);
}

// The root is "top" unless more says otherwise. "top" thus names itself and still counts as one,
// while team:1 replaces it by null.
QVariantMap scope(const char *id, const QVariantMap &more)
{
    QVariantMap map = {{"id", id},
                       {"name", id},
                       {"rootId", "top"},
                       {"groups", QVariantList()},
                       {"children", QVariantList()},
                       {"restrictions", QVariantList()}};
    map.insert(more);
    return map;
}

} // namespace

class SideColumnTest : public QObject
{
    Q_OBJECT
private slots:
    void init()
    {
        window.start(deviceMaps(42));
        window.host.push(
            "com.ostrane.viewer/updateScopes", "updatedScopes",
            QVariantList{
                scope("top", {{"children", QVariantList{"north", "south"}}}), scope("north", {}),
                scope("south", {{"entriesSize", 12}}),
                scope("team:1",
                      {{"rootId", {}}, {"maxSessions", 3}, {"groups", QVariantList{QVariantMap{{"id", "g"}}}}})});
        // "11" is put below "1", and "2" stands beside them.
        pushFolders({"1", "11", "2"});
        // Drops what the setup has sent, so that the tests see only their own calls.
        window.host.calls.clear();
    }

    void narrowsTheDevicesToAnOrganisation()
    {
        window.shown.openPage(DAExtraPages::Org);
        // Opening the page selects the default, which is team:1 as it sorts before "top", and
        // takes away the folder filter. The part behind the slash is the group, empty here.
        QCOMPARE(filters(), QStringList({"team:1/", "-"}));
        QVERIFY(window.model.showConcurrentSessions());
        QmlScene scene(page("OrganizationSidebar"), {1000, 420});
        scene.settle();
        // A double click opens the branch, and only then is there a row for "south".
        scene.doubleClick("orgItem_top");
        scene.settle();
        QCOMPARE(text(scene, "orgItem_south_devicesCount"), "12");
        scene.click("orgItem_south");
        QCOMPARE(filters(), QStringList("south/"));
        QCOMPARE(window.page.title(), "south");
        // maxSessions came with team:1 alone, so leaving it turns this off.
        QVERIFY(!window.model.showConcurrentSessions());

        // By key, from the search to the one that was found.
        scene.click("orgSideBarPageSearchBarSearchbar");
        scene.type("nor");
        scene.settle();
        // The hit stands without the organisation that holds it.
        QVERIFY(!scene.find("orgItem_top"));
        // Tab leaves the search field for the tree, where Down reaches the hit and Return chooses
        // it.
        scene.key(Qt::Key_Tab);
        scene.key(Qt::Key_Down);
        scene.key(Qt::Key_Return);
        QCOMPARE(filters(), QStringList("north/"));
        scene.click("orgSideBarPageSearchBarSearchbar");
        // Adds to "nor", and nothing matches any more.
        scene.type("x");
        scene.settle();
        QVERIFY(scene.find("sideBarNoResults"));

        scene.click("orgSideBarPageBackTextButton");
        QCOMPARE(window.navigation.daExtraPage(), DAExtraPages::AllDevices);
        // Going back lifts both filters, scope and folder.
        QCOMPARE(filters(), QStringList({"/", "-"}));
        // The search text is kept in the shared model and would hide rows from the next test.
        window.scopes.searchOrganizations({});
        QCOMPARE(scene.warnings(), QStringList());
    }

    void narrowsTheDevicesToAGroup()
    {
        window.shown.openPage(DAExtraPages::Groups);
        QmlScene scene(page("GroupsSidebar"), {1000, 420});
        scene.settle();
        scene.click("groupItem_team:1_expandButton");
        scene.settle();
        // Discards what opening the page has sent.
        filters();
        scene.click("groupItem_g");
        QCOMPARE(filters(), QStringList("team:1/g"));
        // Chosen again, each is let go.
        for (const char *key : {"team:1\ng", "team:1", "top", "\nall"})
            window.shown.chooseGroup(key);
        QCOMPARE(filters(), QStringList({"team:1/", "/", "top/", "/"}));
        QVERIFY(!window.model.showConcurrentSessions());
        // With no scope left, the row for all devices counts as selected.
        QCOMPARE(scene.evaluate("groupsSidebarAllDevices", "selected"), QVariant(true));
        QCOMPARE(scene.warnings(), QStringList());
    }

    void foldersAreMadeAndFilledByPointer()
    {
        window.shown.openPage(DAExtraPages::Favorites);
        window.host.answer(folderChannel, "createLabel",
                           QVariantList{QVariantMap{{"id", "1"}}, QVariantMap{{"id", "2"}},
                                        QVariantMap{{"id", "9"}, {"name", "Lab"}}});
        QmlScene scene(page("FavoritesSidebar"), {1000, 420});
        scene.settle();
        // A point below the rows, so the menu isn't that of a folder.
        scene.clickAt({100, 350}, Qt::RightButton);
        scene.settle();
        scene.click("favoritesAddFolder");
        scene.settle();
        QCOMPARE(scene.focused(), "favoriteNameTextField");
        // Neither a name that can't be, nor a push, ends the typing.
        scene.type("a/b");
        scene.key(Qt::Key_Return);
        // A slash isn't allowed in a name, so Return sends nothing and the field stays open.
        QCOMPARE(folderCalls(), QVariantList());
        pushFolders({"1", "2"});
        // Gives the view time to rebuild its rows, which is when the field could be lost.
        QTest::qWait(100);
        scene.enter("favoriteNameTextField", "Lab");
        scene.key(Qt::Key_Return);
        // The name and the folder it goes into, empty for the top level.
        QCOMPARE(folderCalls(), QVariantList({QVariant(QVariantList{"Lab", ""})}));
        scene.settle();
        QVERIFY(!scene.find("favoriteName"));

        const QPoint device = scene.centre("listDeviceItem_1_name");
        scene.press(device);
        // The button has to be held for a while before a move counts as dragging the device.
        QTest::qWait(600);
        // A first short move gets the drag going before the pointer reaches the folder.
        scene.moveTo(device - QPoint(50, 0));
        scene.moveTo(scene.centre("groupItem_9"));
        // Cleared just before the release, so that the first call on the device channel is that of
        // the drop.
        window.host.calls.clear();
        scene.release(scene.centre("groupItem_9"));
        QCOMPARE(window.host.take(deviceChannel).value(0).argument,
                 QVariant(QVariantList{window.model.getServers().at(1).uuid(), "Labels", "9"}));

        scene.click("groupItem_9");
        QCOMPARE(filters(), QStringList("9"));
        // A press elsewhere gives up the new name.
        scene.click("groupItem_9", Qt::RightButton);
        scene.settle();
        scene.click("favoritesRename");
        scene.settle();
        scene.type("Other");
        scene.clickAt({100, 350});
        scene.settle();
        QVERIFY(!scene.find("favoriteName"));
        QCOMPARE(folderCalls(), QVariantList());
        QCOMPARE(scene.warnings(), QStringList());
        // The chosen folder would otherwise stay chosen in the shared window.
        window.favorites.clearSelected();
    }

    void foldersAreManagedByKey()
    {
        window.shown.openPage(DAExtraPages::Favorites);
        QmlScene scene(page("FavoritesSidebar"), {1000, 420});
        scene.settle();
        // Focus as if by Tab, so that the keys go to the tree.
        scene.item("favoritesTree").forceActiveFocus(Qt::TabFocusReason);
        scene.key(Qt::Key_Down);
        scene.key(Qt::Key_Menu);
        scene.settle();
        QVERIFY(scene.find("favoritesAddNested"));
        scene.key(Qt::Key_Down);
        scene.key(Qt::Key_Return);
        scene.settle();
        QCOMPARE(scene.focused(), "favoriteNameTextField");
        scene.type("x");
        // The second Left finds the cursor at the start of the text already. It must stay in the
        // field and not reach the tree, which would move the current row.
        scene.key(Qt::Key_Left);
        scene.key(Qt::Key_Left);
        scene.key(Qt::Key_Escape);
        scene.settle();
        // Escape gives up the name without telling the host.
        QCOMPARE(folderCalls(), QVariantList());

        // The keyboard is where it was, and it shows.
        QCOMPARE(scene.evaluate("groupItem_1", "hasKeys"), QVariant(true));
        window.host.answer(folderChannel, "editLabel",
                           QVariantList{QVariantMap{{"id", "1"}}, QVariantMap{{"id", "2"}}});
        scene.key(Qt::Key_F2);
        scene.settle();
        scene.type("Till");
        scene.key(Qt::Key_Return);
        scene.settle();
        // The id, the new name and the folder above, empty as "1" stands at the top.
        QCOMPARE(folderCalls(), QVariantList({QVariant(QVariantList{"1", "Till", ""})}));
        // The reply holds only ids, so the new name has to come from what was typed.
        QCOMPARE(text(scene, "groupItem_1_name"), "Till");
        QCOMPARE(scene.evaluate("groupItem_1", "hasKeys"), QVariant(true));
        // Its row has made room for the field, and takes it back.
        QCOMPARE(scene.item("groupItem_1").height(), scene.item("groupItem_2").height());
        // Empties the record, so that the next look shows only what Return sends.
        filters();
        scene.key(Qt::Key_Return);
        QCOMPARE(filters(), QStringList("1"));

        window.host.answer(folderChannel, "deleteLabel");
        // The first round declines and the second agrees, and only one deletion may reach the
        // host. Delete works again after the first dialog because the row still has the keys.
        for (const char *answer : {"dialogNoButton", "dialogYesButton"}) {
            scene.key(Qt::Key_Delete);
            scene.settle();
            scene.click(answer);
            scene.settle();
        }
        QCOMPARE(folderCalls(), QVariantList{QVariant("1")});
        // The list has let go of it.
        QCOMPARE(filters(), QStringList("-"));
        QVERIFY(!scene.find("groupItem_1"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    void severalFoldersAreDeletedTogether()
    {
        window.shown.openPage(DAExtraPages::Favorites);
        window.host.answer(folderChannel, "deleteLabel");
        QmlScene scene(page("FavoritesSidebar"), {1000, 420});
        scene.settle();
        // The menu for the empty space holds the bulk deletion too.
        scene.clickAt({100, 350}, Qt::RightButton);
        scene.settle();
        scene.click("favoritesBulkDelete");
        scene.settle();
        // What is taken back at once is taken back.
        for (const char *tick : {"groupItem_1_tick", "groupItem_2_tick", "groupItem_2_tick"})
            scene.click(tick);
        // "11" lies below "1" but isn't listed as ticked.
        QCOMPARE(window.favorites.tickedFolders(), QStringList("1"));
        // In this mode a click on the row ticks it, as one on its box does.
        scene.click("groupItem_2");
        QCOMPARE(window.favorites.tickedFolders(), QStringList({"1", "2"}));
        scene.click("favoritesDeleteTicked");
        scene.settle();
        scene.click("dialogYesButton");
        scene.settle();
        // One call for each ticked folder, in the order of the ticks. "11" goes with "1" and gets
        // no call of its own.
        QCOMPARE(folderCalls(), QVariantList({"1", "2"}));
        QVERIFY(!window.favorites.bulkSelectionMode());
        // Shown once no folder is left, so "11" is gone as well.
        QVERIFY(scene.find("favoritesAddFirst"));
        QCOMPARE(scene.warnings(), QStringList());
    }

private:
    void pushFolders(const QStringList &ids)
    {
        // wait() notices only what is emitted while it waits. The model thus has to announce the
        // change from the event loop, after the pushes have returned.
        QSignalSpy changed(&window.favorites, &FavoritesModel::changed);
        window.host.push(folderChannel, "clearLabels");
        // The folder above is the id without its last character: "1" for "11", nothing for "1".
        // One that holds others has to come before them in the list.
        for (const QString &id : ids)
            window.host.push(folderChannel, "addLabel", QVariantList{id.chopped(1), id, "Folder " + id});
        QVERIFY(changed.wait());
    }
    // What the list was narrowed to since the last call: "scope/group", a folder, or "-" for none.
    QStringList filters()
    {
        QStringList sent;
        for (const FakeHost::Call &call : window.host.take(deviceChannel)) {
            // The argument is a list of scope and group, so {"south", ""} becomes "south/". Calls
            // of other methods are taken too, but left out.
            if (call.method == "filterByScopeAndGroup")
                sent.append(call.argument.toStringList().join('/'));
            else if (call.method == "filterByLabel")
                sent.append(call.argument == "" ? QStringLiteral("-") : call.argument.toString());
        }
        return sent;
    }
    // Only the arguments, without the methods, so a test has to know which request it has caused.
    QVariantList folderCalls()
    {
        QVariantList arguments;
        for (const FakeHost::Call &call : window.host.take(folderChannel))
            arguments.append(call.argument);
        return arguments;
    }
    static QString text(const QmlScene &scene, const QString &name) { return scene.property(name, "text").toString(); }

    DeviceWindow &window = deviceWindow();
};

TEST_CASE(SideColumnTest)
#include "SideColumnTest.moc"
