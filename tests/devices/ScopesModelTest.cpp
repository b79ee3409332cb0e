/*
 * Checks how ScopesModel turns the scope lists that a host pushes into roots, a default,
 * selections and two trees. Each test makes its own FakeHost and model, pushes maps made by
 * scope() over one channel and compares right after, so a push has to take effect before it
 * returns. Tree expectations go through shown() and rowAt(), which read the flattened rows of a
 * TreeModel. Those rows depend on what was opened and searched before, so the steps within a test
 * can't change places.
 */
#include "devices/side_column/ScopesModel.h"
#include "devices/side_column/SideRow.h"
#include "support/FakeHost.h"
#include "support/TestCase.h"

#include <QSignalSpy>

namespace {

const QString scopesChannel = QStringLiteral("com.ostrane.viewer/updateScopes");

// The entries of more go in last and replace those with the same key. That is how a test closes a
// scope, gives it a root or spoils it: {"id", {}} leaves a map that is complete but has a null id.
QVariantMap scope(const QString &id, const QString &name, const QVariantList &children = {},
                  const QVariantMap &more = {})
{
    QVariantMap map = {{"id", id},
                       {"name", name},
                       {"groups", QVariantList()},
                       {"children", children},
                       {"restrictions", QVariantList()}};
    map.insert(more);
    return map;
}

const QVariantMap limited = {{"limitedAccess", true}};

// Takes the map by value, so adding the root leaves shared ones such as limited as they were.
QVariantMap inside(const char *top, QVariantMap more = {})
{
    more.insert("rootId", top);
    return more;
}

// An index out of range gives a default row, so a wrong index ends in a failed comparison and not
// in a crash.
SideRow rowAt(const TreeModel &tree, int row)
{
    return tree.items().value(row).value.value<SideRow>();
}

// As people see it: "Way > Name", further in by one blank a level.
QStringList shown(const TreeModel &tree)
{
    QStringList rows;
    for (const TreeRow &item : tree.items()) {
        const SideRow row = item.value.value<SideRow>();
        const QString path = row.limitedPath.isEmpty() ? QString() : row.limitedPath + " > ";
        rows.append(QString(item.level, ' ') + path + row.name);
    }
    return rows;
}

} // namespace

class ScopesModelTest : public QObject
{
    Q_OBJECT

private slots:
    void theFirstOpenOrganisationIsTheDefault()
    {
        // Marks a scope as lying below "top". Scopes without a rootId are tops themselves.
        const QVariantMap below = {{"rootId", "top"}};
        const struct
        {
            QVariantList scopes;
            // Roots are expected in the order of the host, the default by name regardless of case:
            // "z" (zoo) comes before "a" (Ant) in the list, yet "a" is the default. The closed
            // "aa" would sort first, but doesn't count while others are open. In the third case
            // the roots follow the children, so "deep", reached through "mid", precedes "open"
            // although it was pushed later; "mid" also holds itself, which must not loop. Where
            // nothing at all is open, the closed ones are taken.
            QStringList roots;
            const char *chosen;
        } cases[] = {
            {{}, {}, ""},
            {{scope("z", "zoo"), scope("a", "Ant"), scope("l", "aa", {}, limited)}, {"z", "a"}, "a"},
            // Where every top is closed, what lies open below them counts.
            {{scope("top", "Top", {"mid", "open"}, limited),
              scope("mid", "Mid", {"deep", "mid"}, {{"rootId", "top"}, {"limitedAccess", true}}),
              scope("open", "Open", {}, below), scope("deep", "Deep", {}, below)},
             {"deep", "open"},
             "deep"},
            {{scope("b", "b", {}, limited), scope("a", "a", {}, limited)}, {"b", "a"}, "a"},
        };
        for (const auto &test : cases) {
            FakeHost host;
            ScopesModel model(host);
            host.push(scopesChannel, "updatedScopes", test.scopes);
            QCOMPARE(model.organizationRootScopeIds(), test.roots);
            QCOMPARE(model.getDefaultOrganizationScopeId(), QLatin1StringView(test.chosen));
        }
    }

    void eachPageHasItsSelection()
    {
        FakeHost host;
        ScopesModel model(host);
        host.push(scopesChannel, "updatedScopes",
                  QVariantList{scope("o", "Organisation"), scope("closed", "Closed", {}, limited),
                               scope("team:1", "Team", {}, {{"maxSessions", 3}, {"canManageTeam", true}})});
        // One scope with canManageTeam is enough, even while another one is selected.
        QVERIFY(model.canManageTeams());
        // Nothing was selected yet, so this is the default: "closed" is passed over, and
        // Organisation sorts before Team.
        QCOMPARE(model.getSelectedScopeModel()->id, "o");
        model.selectScope("o");
        // Selecting a closed scope is ignored, and "o" stays.
        model.selectScope("closed");
        QCOMPARE(model.selectedOrganizationScopeId(), "o");

        // From here on selectScope() and clearSelection() work on the selection of the groups
        // page; that of the organisations is kept beside it.
        model.updateShowGroups(true);
        model.selectScope("team:1", "g");
        // Only the team came with maxSessions, so this follows the selection of the page that is
        // shown.
        QVERIFY(model.showConcurrentSessions());
        QCOMPARE(model.selectedGroupId(), "g");
        // The name still comes from the organisations, though a group is selected.
        QCOMPARE(model.selectedScopeName(), "Organisation");
        model.clearSelection();
        QVERIFY(!model.showConcurrentSessions());

        model.updateShowGroups(false);
        // clearSelection() was called on the groups page and has left this one alone.
        QCOMPARE(model.getSelectedScopeModel()->id, "o");
        // One that has gone stays selected, and the first takes its place.
        host.push(scopesChannel, "updatedScopes", QVariantList{scope("team:1", "Team")});
        QCOMPARE(model.selectedOrganizationScopeId(), "o");
        QCOMPARE(model.getSelectedScopeModel()->id, "team:1");
    }

    void aWrongScopeFailsTheUpdate()
    {
        FakeHost host;
        ScopesModel model(host);
        host.push(scopesChannel, "updatedScopes", QVariantList{scope("o", "Organisation")});
        // Made after the first push, so that its signal isn't counted below.
        QSignalSpy changed(&model, &ScopesModel::changed);
        QVariantMap withoutChildren = scope("x", "x");
        withoutChildren.remove("children");
        // In turn: no children at all, a child that is a number, an icon that isn't text, a size
        // that isn't whole, a null id, and an entry that isn't a map.
        for (const QVariant &wrong :
             {QVariant(withoutChildren), QVariant(scope("x", "x", {5})), QVariant(scope("x", "x", {}, {{"icon", 1}})),
              QVariant(scope("x", "x", {}, {{"entriesSize", 1.5}})), QVariant(scope("x", "x", {}, {{"id", {}}})),
              QVariant("x")}) {
            // The valid "y" stands before the wrong entry. If scopes were taken over one by one,
            // it would be among the roots at the end.
            const FakeHost::Reply reply =
                host.push(scopesChannel, "updatedScopes", QVariantList{scope("y", "y"), wrong});
            QVERIFY(!reply.error.isEmpty());
        }
        // A refused update changes nothing and announces nothing, so "o" from the first push is
        // still the only root.
        QCOMPARE(changed.count(), 0);
        QCOMPARE(model.organizationRootScopeIds(), QStringList{"o"});
    }

    void theTreePassesOverClosedOrganisations()
    {
        FakeHost host;
        ScopesModel model(host);
        TreeModel &tree = *model.organizations();
        const QVariantMap size = {{"entriesSize", 1}};
        // Copied before the size is added, as "south" and "deep" share this map: both are closed
        // and have one device of their own.
        QVariantMap closed = inside("top", limited);
        closed.insert(size);
        // The garden can be reached in two ways, through the closed "south" and "deep" and through
        // the open "north". "lost" is named as a child but isn't in the list, and has to be left
        // out without failing the update.
        const QVariantList scopes = {scope("top", "Top", {"south", "north", "lost"}, {{"entriesSize", 2}}),
                                     scope("south", "south", {"deep"}, closed),
                                     scope("deep", "Deep", {"garden"}, closed),
                                     scope("garden", "Garden", {}, inside("top", size)),
                                     scope("north", "North", {"garden"}, inside("top")),
                                     scope("team:1", "Team", {}, {{"restrictions", QVariantList{"x"}}})};
        host.push(scopesChannel, "updatedScopes", scopes);
        QCOMPARE(shown(tree), QStringList({"Team", "Top"}));
        // The warning comes from the restrictions, which only the team has.
        QVERIFY(rowAt(tree, 0).hasWarning && !rowAt(tree, 1).hasWarning);
        // Each that holds the garden counts it.
        QCOMPARE(rowAt(tree, 1).deviceCount, 6);
        // Opening "top" puts the garden directly below it, since the two closed ones between them
        // get no rows.
        tree.setOpen("top", true);
        tree.setOpen("north", true);
        // The way to what two hold is that of the later one.
        QCOMPARE(shown(tree), QStringList({"Team", "Top", " Garden", " North", "  Garden"}));

        // A search finds them wherever they are, but for the closed ones, and shows where.
        model.searchOrganizations(" DeN ");
        // The query is trimmed and compared without regard to case, so " DeN " finds Garden. The
        // hit moves to the top level although nothing above it matches.
        QCOMPARE(shown(tree), QStringList("Garden"));
        model.searchOrganizations("south");
        QCOMPARE(shown(tree), QStringList());
        model.searchOrganizations("o");
        // Each hit is a row of its own at the top level and keeps its open branches, so North
        // appears by itself and again below Top.
        QCOMPARE(shown(tree), QStringList({"North", " Garden", "Top", " Garden", " North", "  Garden"}));
        model.searchOrganizations({});

        // A push keeps what is open, but not for those that come back.
        host.push(scopesChannel, "updatedScopes", scopes);
        QCOMPARE(tree.rowCount(), 5);
        // The first four lack "north" and the team. Once gone, "north" is forgotten as open and
        // comes back shut, while "top" was there all along and stays open.
        host.push(scopesChannel, "updatedScopes", scopes.mid(0, 4));
        host.push(scopesChannel, "updatedScopes", scopes);
        QCOMPARE(shown(tree), QStringList({"Team", "Top", " Garden", " North"}));
    }

    void theWayLeadsThroughClosedOrganisations()
    {
        FakeHost host;
        ScopesModel model(host);
        host.push(scopesChannel, "updatedScopes",
                  QVariantList{scope("a", "A", {"b"}, limited), scope("b", "B", {"c"}, inside("a", limited)),
                               scope("c", "C", {"d"}, inside("a")), scope("d", "D", {"e"}, inside("a", limited)),
                               scope("e", "E", {}, inside("a"))});
        // Below an open row the way names only the closed ones in between, so E gets "D". A search
        // hit has no row above it and names all closed ones from the top, "A / B / D", still
        // without the open C.
        model.organizations()->setOpen("c", true);
        QCOMPARE(shown(*model.organizations()), QStringList({"A / B > C", " D > E"}));
        model.searchOrganizations("e");
        QCOMPARE(shown(*model.organizations()), QStringList("A / B / D > E"));
    }

    void circlesEnd()
    {
        FakeHost host;
        ScopesModel model(host);
        TreeModel &tree = *model.organizations();
        // Looks the row up by id, as its index changes with what is open.
        const auto count = [&](const char *id) { return rowAt(tree, tree.rowOf(id)).deviceCount; };
        const QVariantMap a = scope("a", "A", {"b", "a"}, {{"entriesSize", 1}});
        const QVariantMap b = scope("b", "B", {"a"}, {{"entriesSize", 2}});
        host.push(scopesChannel, "updatedScopes", QVariantList{a, b});
        // Each scope in a circle counts once: 2 of its own and 1 from "a", which leads back to "b"
        // and adds nothing more.
        QCOMPARE(count("b"), 3);
        tree.setOpen("a", true);
        tree.setOpen("b", true);
        // Both are open, yet neither shows up again below itself, and "a" isn't listed as its own
        // child.
        QCOMPARE(shown(tree), QStringList({"A", " B", "B", " A"}));

        // Closed ones are passed over, even if they lead nowhere.
        QVariantMap closed = a;
        // Both copies keep their children, so the circle remains and no open scope can be reached
        // from it. The closed ones then get rows themselves, each with the other as its way.
        closed.insert(limited);
        QVariantMap alsoClosed = b;
        alsoClosed.insert(limited);
        host.push(scopesChannel, "updatedScopes", QVariantList{closed, alsoClosed});
        QCOMPARE(shown(tree), QStringList({"B > A", "A > B"}));

        // Wherever in the circle the host begins.
        const QVariantMap e = scope("e", "E", {"f"});
        // Only "f" is closed. E is held by G and G by F, so the way to E has to be "F" whichever
        // of the three comes first in the list.
        const QVariantMap f = scope("f", "F", {"g"}, limited);
        const QVariantMap g = scope("g", "G", {"e"});
        for (const QVariantList &circle : {QVariantList{e, f, g}, QVariantList{f, g, e}, QVariantList{g, e, f}}) {
            host.push(scopesChannel, "updatedScopes", circle);
            model.searchOrganizations("e");
            QCOMPARE(shown(tree), QStringList("F > E"));
            model.searchOrganizations({});
        }

        // However deep it is.
        QVariantList deep;
        for (int i = 0; i < 100000; ++i) {
            const QByteArray id = QByteArray::number(i);
            const QByteArray next = QByteArray::number(i + 1);
            // The child id is made a QString so that the variant holds text and not bytes. Every
            // scope names "0" as its root, "0" included, and the last one names a child that isn't
            // there.
            deep.append(scope(id, id, {QString(next)}, inside("0", {{"entriesSize", 1}})));
        }
        host.push(scopesChannel, "updatedScopes", deep);
        // A chain of this length would exhaust the stack if the devices were summed by recursion.
        QCOMPARE(count("0"), 100000);
        model.searchOrganizations("1");
        // Numbers below 100000 have up to five digits, and 9^5 = 59049 of them contain no 1. The
        // other 40951 are found, each as one row because none is open.
        QCOMPARE(tree.rowCount(), 100000 - 9 * 9 * 9 * 9 * 9);
    }

    void groupsStandBelowTheirTeams()
    {
        FakeHost host;
        ScopesModel model(host);
        TreeModel &tree = *model.groups();
        QCOMPARE(tree.rowCount(), 0);
        const QVariantList groups = {QVariantMap{{"id", "g"}, {"name", "Office"}}, QVariantMap{{"id", "h"}}};
        host.push(scopesChannel, "updatedScopes",
                  QVariantList{scope("z", "zoo", {"in"}, {{"groups", groups}}), scope("in", "Inside", {}, inside("z")),
                               scope("a", "")});
        tree.setOpen("z", true);
        // Rows without a name sort behind those with one, among the teams as well as among the
        // groups of "zoo". "in" has a root and isn't listed here, though "zoo" names it as a
        // child.
        QCOMPARE(shown(tree), QStringList({"", "zoo", " Office", " ", ""}));
        QCOMPARE(rowAt(tree, 1).letter(), "Z");
        // A row without a name still needs a letter to show, and gets T.
        QCOMPARE(rowAt(tree, 4).letter(), "T");
        model.searchGroups("Oo ");
        QCOMPARE(tree.rowCount(), 4);
        model.searchGroups("inside");
        // "Inside" is the name of a pushed scope, but not of one in this tree. With no hit the
        // first row goes too, which the search before had kept.
        QCOMPARE(tree.rowCount(), 0);
    }
};

// The class has Q_OBJECT and stands in a .cpp file, so the moc output must be included below for
// it to link.
TEST_CASE(ScopesModelTest)
#include "ScopesModelTest.moc"
