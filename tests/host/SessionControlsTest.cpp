#include "FeatureFixture.h"

#include "host/session/controls/Elevation.h"
#include "host/session/controls/LocalInputLock.h"
#include "host/session/controls/Recorder.h"
#include "host/session/controls/Scaling.h"
#include "host/windows/MessageBox.h"
#include "support/TestCase.h"

#include <QSignalSpy>

class SessionControlsTest : public QObject
{
    Q_OBJECT

private slots:
    void refusesOnceWhenToldTo()
    {
        const QString channel = QStringLiteral("com.ostrane.viewer/localInputChannel");
        FeatureFixture world;
        Refusing refusing(world.window);
        const LocalInputLock lock(world.window, refusing);
        refusing.refuseNext();
        QVERIFY(!world.link.push(channel, "toggle").error.isEmpty());
        QCOMPARE(world.link.take(channel), QList<FakeHost::Call>());
        QVERIFY(world.link.push(channel, "toggle").error.isEmpty());
        QCOMPARE(world.link.take(channel), (QList<FakeHost::Call>{{channel, "setDisabled", true}}));
    }

    void fitsADesktopAsAsked()
    {
        const QString channel = QStringLiteral("com.ostrane.viewer/setScalingCh");
        FeatureFixture world;
        Refusing refusing(world.window);
        const Scaling scaling(world.window, refusing);
        QSignalSpy changed(&scaling, &Scaling::changed);
        const QSize part(1920, 1080);
        QCOMPARE(scaling.shown(part, {960, 600}), QSize(960, 540));
        QCOMPARE(scaling.shown(part, {3840, 2160}), part);
        // On a screen of its own size, below the toolbar.
        QCOMPARE(scaling.shown(part, {1920, 1050}), QSize(1866, 1050));
        QCOMPARE(scaling.shown(part, {1920, 1050}, 30), part);
        for (const auto &[mode, shown] :
             {std::pair("100%", part), {"FitWidth", QSize(3840, 2160)}, {"Fit", QSize(1777, 1000)}}) {
            world.link.push(channel, "setScaling", mode);
            QCOMPARE(scaling.shown(part, {3840, 1000}), shown);
        }
        QVERIFY(!world.link.push(channel, "setScaling", "Stretch").error.isEmpty());
        QCOMPARE(changed.size(), 3);
    }

    void elevatesWithTheRightPasswordOnly()
    {
        const QString channel = QStringLiteral("com.ostrane.viewer/elevationChannel");
        FeatureFixture world;
        Refusing refusing(world.window);
        MessageBox box(world.window);
        Elevation elevation(world.window, refusing, box);
        bool elevated = false;
        elevation.ask(true, [&elevated] { elevated = true; });
        QCOMPARE(world.link.take(channel), (QList<FakeHost::Call>{{channel, "show", true}}));
        const QString user = QStringLiteral("demo");
        world.link.push(channel, "elevationResult", values(false, QString(), QString()));
        world.link.push(channel, "elevationResult", values(true, user, QStringLiteral("wrong")));
        QVERIFY(!elevated);
        world.link.push(channel, "elevationResult", values(true, user, QStringLiteral("rarirev")));
        QVERIFY(elevated && elevation.isElevated());
    }

    void aRecordingLeavesAFile()
    {
        const QString actions = QStringLiteral("com.ostrane.viewer/recordAction");
        FeatureFixture world;
        Refusing refusing(world.window);
        Recorder recorder(world.window, QStringLiteral("../R&D"), refusing);
        QTemporaryDir folder;
        QVERIFY(!world.link.push(actions, "setFolder", folder.filePath("none")).error.isEmpty());
        QVERIFY(world.link.push(actions, "setFolder", folder.path()).error.isEmpty());
        world.link.push(actions, "toggleRecording");
        // The connection breaks.
        recorder.loseDesktop();
        const QStringList files = QDir(folder.path()).entryList(QDir::Files);
        QCOMPARE(files.size(), 1);
        QVERIFY(files.first().startsWith("RD "));
    }
};

TEST_CASE(SessionControlsTest)
#include "SessionControlsTest.moc"
