#include "FeatureFixture.h"

#include "host/session/controls/LocalInputLock.h"
#include "host/session/controls/Scaling.h"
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
        for (const auto &[mode, shown] :
             {std::pair("100%", part), {"FitWidth", QSize(3840, 2160)}, {"Fit", QSize(1777, 1000)}}) {
            world.link.push(channel, "setScaling", mode);
            QCOMPARE(scaling.shown(part, {3840, 1000}), shown);
        }
        QVERIFY(!world.link.push(channel, "setScaling", "Stretch").error.isEmpty());
        QCOMPARE(changed.size(), 3);
    }
};

TEST_CASE(SessionControlsTest)
#include "SessionControlsTest.moc"
