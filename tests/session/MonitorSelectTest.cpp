/*
 * Plays the host's part for the choice of a monitor: a test pushes what the host would report,
 * acts on the model or clicks in the page, and compares the selectMonitor call that comes back.
 * The first three tests work on the model alone, the last two go through a QML scene. One set of
 * models lives through the whole run, so init() brings count, permission and selection back to a
 * known start before a test function runs.
 */
#include "SessionScene.h"

#include "connection/PromptModels.h"
#include "platform/messages/ValueMap.h"
#include "support/TestCase.h"

using namespace SessionChannels;
using namespace SessionScene;

namespace {

const QString reports = QStringLiteral("com.ostrane.viewer/monitorSelectCh");
const QString commands = QStringLiteral("com.ostrane.viewer/monitorSelectFlutterActions");

} // namespace

class MonitorSelectTest : public QObject
{
    Q_OBJECT

    std::unique_ptr<PromptModels> m_prompts;
    // Both sets of models are built once on the same fake host, and what a test changes in them is
    // still there for the next one.
    std::unique_ptr<SessionModels> m_models;

    static void report(int monitor, bool multi)
    {
        windowHost().push(reports, "setCurrentSelection", values(monitor, multi));
    }
    // Taking the calls removes them from the host's list, so a second call sees just what was sent
    // since the first. An invalid QVariant means that nothing was sent.
    static QVariant sent()
    {
        const QList<FakeHost::Call> calls = windowHost().take(commands);
        return calls.isEmpty() ? QVariant() : calls.last().argument;
    }

private slots:
    void initTestCase()
    {
        m_prompts = std::make_unique<PromptModels>(windowHost());
        m_models = std::make_unique<SessionModels>(windowHost());
    }
    void init()
    {
        // An earlier test may have left this call held or refused, and the answer set here
        // replaces that.
        windowHost().answer(commands, "selectMonitor");
        windowHost().push(reports, "setNumberOfMonitors", 3);
        windowHost().push(reports, "setEnabled", true);
        report(2, false);
        // Comes last, so that calls provoked by the reports above don't pass for the test's own.
        windowHost().calls.clear();
    }

    void goesRoundTheMonitorsThatExist()
    {
        MonitorSelectModel &model = m_models->module.monitors;
        windowHost().push(reports, "selectNextMonitor");
        QCOMPARE(sent(), QVariant(values(0, false)));
        // One fewer than before.
        report(2, false);
        // Monitor 2 is still the current one but doesn't exist with a count of 2. The step must
        // come to 0, not to 3.
        windowHost().push(reports, "setNumberOfMonitors", 2);
        model.selectNextMonitor();
        QCOMPARE(sent(), QVariant(values(0, false)));
        // Neither -1 nor a multi view has one monitor to count from, so there is no next one and
        // the call sends nothing.
        for (const auto &[monitor, multi] : {std::pair(-1, false), {1, true}}) {
            report(monitor, multi);
            QVERIFY(!model.hasNextMonitor());
            model.selectNextMonitor();
            QCOMPARE(sent(), QVariant());
        }
        // The host is back in a single view, and nobody has asked for another.
        report(1, false);
        model.selectNextMonitor();
        QCOMPARE(sent(), QVariant(values(0, false)));
    }

    // In whatever order the host's messages come.
    void theNextMonitorComesAfterTheOneOnShow()
    {
        MonitorSelectModel &model = m_models->module.monitors;
        report(0, false);
        // While the host keeps its answer back, the first step asks for 1. The second must count
        // from that request and ask for 2, though the last report still says 0, and the setEnabled
        // in between must not undo the request.
        windowHost().hold(commands, "selectMonitor");
        model.selectNextMonitor();
        windowHost().push(reports, "setEnabled", true);
        model.selectNextMonitor();
        QCOMPARE(sent(), QVariant(values(2, false)));
        report(1, false);
        // The answers arrive after a report that named monitor 1. The report wins: counting on
        // from a late answer for 2 would give 0 here instead of 2.
        windowHost().release();
        windowHost().push(reports, "setEnabled", true);
        model.selectNextMonitor();
        QCOMPARE(sent(), QVariant(values(2, false)));
    }

    void aViewComesWithTheNextChoice()
    {
        MonitorSelectModel &model = m_models->module.monitors;
        model.showChooser();
        model.setSelectedMonitor(2);
        QCOMPARE(sent(), QVariant());
        // A change of view waits for the next choice, and one that is taken back leaves no trace:
        // monitor 1 goes out with false.
        model.setViewMode(true);
        model.setViewMode(false);
        model.setSelectedMonitor(1);
        QCOMPARE(sent(), QVariant(values(1, false)));
        model.setViewMode(true);
        QVERIFY(model.viewModePending());
        // The same monitor is sent again this time, because the pending view differs from the one
        // in force.
        model.setSelectedMonitor(1);
        QCOMPARE(sent(), QVariant(values(1, true)));
        // What wasn't chosen is forgotten.
        model.setViewMode(false);
        model.showChooser();
        model.setSelectedMonitor(0);
        QCOMPARE(sent(), QVariant(values(0, true)));
        model.hideChooser();

        windowHost().refuse(commands, "selectMonitor", "not now");
        model.setSelectedMonitor(2);
        QCOMPARE(model.currentSelection(), 0);
        // Losing the permission also drops the selection, which was still 0 after the refused
        // choice.
        windowHost().push(reports, "setEnabled", false);
        QCOMPARE(model.currentSelection(), -1);
        QVERIFY(!model.allowMonitorSelection());
    }

    void isChosenByItsPicture()
    {
        const QString pictures = "com.ostrane.viewer/updateThumbnailsCh";
        const QString requests = "com.ostrane.viewer/requestThumbnailsCh";
        QmlScene scene(page, {800, 500});
        showDesktop();
        scene.click("monitorSelectToolbarButtonKey");
        QTRY_VERIFY(scene.find("monitorSelectGridTile0"));
        QCOMPARE(windowHost().take(requests),
                 (QList<FakeHost::Call>{{requests, "requestThumbnails", values(90.0, 48.0)}}));
        // The keys are monitor numbers, and -1 belongs to monitorSelectGridTileAll. The map with
        // text for a key below is answered with an error.
        const ValueMap textures{{0, 100}, {-1, 99}};
        windowHost().push(pictures, "updateThumbnails", QVariant::fromValue(textures));
        QVERIFY(!windowHost().push(pictures, "updateThumbnails", QVariantMap{{"0", 5}}).error.isEmpty());
        QCOMPARE(scene.property("monitorSelectGridTile0", "textureId"), QVariant(100));
        QCOMPARE(scene.property("monitorSelectGridTileAll", "textureId"), QVariant(99));
        QVERIFY(!scene.property("monitorSelectGridTile1", "textureId").isValid());

        scene.click("monitorSelectViewTogglemultiView");
        scene.click("monitorSelectGridTile1");
        QTRY_VERIFY(!scene.find("monitorSelectDialogKey"));
        QCOMPARE(sent(), QVariant(values(1, true)));
        // Monitor 1 is now shown in the multi view, which has no next monitor, so the toolbar has
        // no button for one.
        QVERIFY(!scene.find("monitorSelectNextToolbarButtonKey"));
        QCOMPARE(buttonsSent(), QStringList());
        QCOMPARE(scene.warnings(), QStringList());
    }

    void aPressBesideTheChooserFoldsTheFloatingBar()
    {
        m_models->page.savePinnedToolbarValue(false);
        QmlScene scene(page, {800, 500});
        showDesktop();
        m_models->floatingToolbar.toggle();
        scene.settle();
        scene.click("monitorSelectToolbarButtonKey");
        QTRY_VERIFY(scene.find("monitorSelectViewTogglemultiView"));
        scene.click("monitorSelectViewTogglemultiView");
        // A press inside the chooser leaves the bar alone. The one at (780, 480), outside it,
        // closes the chooser and folds the bar too.
        QVERIFY(m_models->floatingToolbar.isUnfolded());
        scene.clickAt({780, 480});
        QTRY_VERIFY(!scene.find("monitorSelectDialogKey"));
        QVERIFY(!m_models->floatingToolbar.isUnfolded());
        m_models->page.savePinnedToolbarValue(true);
    }
};

TEST_CASE(MonitorSelectTest)
#include "MonitorSelectTest.moc"
