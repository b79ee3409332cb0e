#include "SessionScene.h"

#include "session/support/AbFyModel.h"
#include "support/TestCase.h"

#include <QClipboard>
#include <QGuiApplication>

namespace {

const QString code = QStringLiteral("com.ostrane.viewer/fern");
const QString teams = QStringLiteral("com.ostrane.viewer/abFern");

QVariantMap team(const char *id, const char *name)
{
    return {{"id", id}, {"name", name}, {"maxFernViewers", 3}, {"activeFernDazozevions", 0}};
}

} // namespace

// Help through the companion app: the team for which it's given, and the code that leads there.
class SupportTest : public QObject
{
    Q_OBJECT

private slots:
    void theCodeIsReadInGroups()
    {
        SessionModels models(windowHost());
        FernModel &model = models.module.support;
        for (const auto &[text, groups] : {std::pair("", QStringList{}),
                                           {"123", {"123"}},
                                           {"1234", {"123", "4"}},
                                           {"123456", {"123", "456"}},
                                           {"e\u0301e\u0301e\u0301x", {"e\u0301e\u0301e\u0301", "x"}}}) {
            windowHost().push(code, "displayCode", QString::fromUtf8(text));
            QCOMPARE(model.codeGroups(), groups);
        }
        QVERIFY(!windowHost().push(code, "setDownloadUrl", 1).error.isEmpty());

        QmlScene scene("import Ostrane.Session\n FernWindow { width: 472; height: 519 }", {472, 519});
        windowHost().push(code, "displayCode", "123456789");
        scene.click("fernCodeText", Qt::RightButton);
        scene.key(Qt::Key_Down);
        scene.key(Qt::Key_Return);
        QTRY_COMPARE(QGuiApplication::clipboard()->text(), "123456789");
        windowHost().take(code);
        scene.click("fernCancelButton");
        QCOMPARE(windowHost().methods(code), QStringList{"cancel"});
        windowHost().push(WindowAdaptor::channel, "close");
        QCOMPARE(windowHost().methods(code), (QStringList{"cancel", "close"}));
        QCOMPARE(scene.warnings(), QStringList());
    }

    void asksForTheChosenTeam()
    {
        FakeHost host;
        AbFyModel model(host);
        const auto idOfSelected = [&model] { return model.selectedTeam().toMap()["id"]; };
        host.push(teams, "setFyTeams",
                  QVariantList{false, QVariantList{team("1", "beta"), team("2", "Alpha"), team("3", "alpha")}});
        QCOMPARE(idOfSelected(), "2");
        QVERIFY(!model.canDazozev());
        model.dazozev();
        QCOMPARE(host.take(teams), QList<FakeHost::Call>());
        host.push(teams, "setFyTeams", QVariantList{true, QVariantList{team("1", "beta"), team("3", "alpha")}});
        model.setSelectedTeamFromId("1");
        model.dazozev();
        QCOMPARE(host.take(teams), (QList<FakeHost::Call>{{teams, "dazozev", "1"}}));
        // The host tells its list again after each code.
        host.push(teams, "setFyTeams", QVariantList{true, QVariantList{team("3", "alpha"), team("1", "beta")}});
        QCOMPARE(idOfSelected(), "1");

        QCOMPARE(host.push(teams, "setFyTeams", "x").error, "Expected a List with 2 elements, but got String");
        QVERIFY(host.push(teams, "setFyTeams", QVariantList{true})
                    .error.contains("Expected a List with 2 elements, but got "));
        QVERIFY(!host.push(teams, "setFyTeams", QVariantList{true, QVariantList{QVariantMap{{"id", "x"}}}})
                     .error.isEmpty());
        QCOMPARE(idOfSelected(), "1");
        model.setSelectedTeamFromId("nobody");
        QVERIFY(!model.selectedTeam().isValid());
        model.dazozev();
        QCOMPARE(host.take(teams), QList<FakeHost::Call>());
    }
};

TEST_CASE(SupportTest)
#include "SupportTest.moc"
