#include "devices/side_column/ScopesModel.h"
#include "devices/side_column/FavoritesModel.h"
#include "support/FakeHost.h"
#include "support/TestCase.h"

#include <QSignalSpy>

namespace {

const QString scopesChannel = QStringLiteral("com.ostrane.viewer/updateScopes");
const QString labelsChannel = QStringLiteral("com.ostrane.viewer/labels");

QVariantMap scope(const char *id, const char *name, const QVariantList &children = {}, const QVariantMap &more = {})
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

} // namespace

class ScopesModelTest : public QObject
{
    Q_OBJECT

private slots:
    void theFirstOpenOrganisationIsTheDefault()
    {
        const QVariantMap below = {{"rootId", "top"}};
        const struct
        {
            QVariantList scopes;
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
        QVERIFY(model.canManageTeams());
        QCOMPARE(model.getSelectedScopeModel()->id, "o");
        model.selectScope("o");
        model.selectScope("closed");
        QCOMPARE(model.selectedOrganizationScopeId(), "o");

        model.updateShowGroups(true);
        model.selectScope("team:1", "g");
        QVERIFY(model.showConcurrentSessions());
        QCOMPARE(model.selectedGroupId(), "g");
        QCOMPARE(model.selectedScopeName(), "Organisation");
        model.clearSelection();
        QVERIFY(!model.showConcurrentSessions());

        model.updateShowGroups(false);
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
        QSignalSpy changed(&model, &ScopesModel::changed);
        QVariantMap withoutChildren = scope("x", "x");
        withoutChildren.remove("children");
        for (const QVariant &wrong :
             {QVariant(withoutChildren), QVariant(scope("x", "x", {5})), QVariant(scope("x", "x", {}, {{"icon", 1}})),
              QVariant(scope("x", "x", {}, {{"entriesSize", 1.5}})), QVariant(scope("x", "x", {}, {{"id", {}}})),
              QVariant("x")}) {
            const FakeHost::Reply reply =
                host.push(scopesChannel, "updatedScopes", QVariantList{scope("y", "y"), wrong});
            QVERIFY(!reply.error.isEmpty());
        }
        QCOMPARE(changed.count(), 0);
        QCOMPARE(model.organizationRootScopeIds(), QStringList{"o"});
    }

    void foldersNest()
    {
        FakeHost host;
        FavoritesModel model(host);
        host.push(labelsChannel, "addLabel", QVariantList{"", "7", "Servers"});
        host.push(labelsChannel, "addLabel", QVariantList{"7", "9", "Linux"});
        QSignalSpy changed(&model, &FavoritesModel::changed);
        host.push(labelsChannel, "addLabel", QVariantList{"42", "10", "Lost"});
        QVERIFY(!host.push(labelsChannel, "addLabel", QVariantList{"", "10"}).error.isEmpty());
        QVERIFY(!host.push(labelsChannel, "addLabel", QVariantList{"", 10, "Number"}).error.isEmpty());
        QCOMPARE(changed.count(), 0);

        // A menu that is open keeps its folders.
        const TreeNode servers = model.rootNode().children.value(0);
        host.push(labelsChannel, "clearLabels");
        QVERIFY(model.rootNode().children.isEmpty());
        QCOMPARE(servers.title, "Servers");
        QCOMPARE(servers.folders().value(0).value<TreeNode>().id, "9");
    }
};

TEST_CASE(ScopesModelTest)
#include "ScopesModelTest.moc"
