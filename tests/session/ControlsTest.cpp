#include "SessionModels.h"

#include "support/TestCase.h"

class ControlsTest : public QObject
{
    Q_OBJECT

private:
    struct Fixture
    {
        FakeHost host;
        SessionModels models{host};
    };

private slots:
    void theFloatingButtonKeepsItsPlace()
    {
        Fixture f;
        UnpinnedToolbarModel &toolbar = f.models.floatingToolbar;
        // Nobody has put it anywhere.
        toolbar.fitInto({1000, 600});
        QCOMPARE(toolbar.position(), QPointF(20, 20));

        const auto put = [&](QPointF place) {
            toolbar.drag(place);
            toolbar.drop();
        };
        put({500, 300});
        toolbar.fitInto({0, 0});
        toolbar.fitInto({800, 400});
        QCOMPARE(toolbar.position(), QPointF(400, 200));
        toolbar.fitInto({1000, 600});
        // At the edge it stays there, in the next session too.
        put({2000, -5});
        QCOMPARE(toolbar.position(), QPointF(930, 20));
        FakeHost host;
        TestWindow window(host);
        for (const char *key : {"fabPositionX", "fabPositionY", "fabScreenPercentageX", "fabScreenPercentageY",
                                "oldWindowWidth", "oldWindowHeight"})
            window.preferences.setDouble(key, f.models.storage.getDouble(key).value());
        {
            UnpinnedToolbarModel next(window.preferences, window.window);
            next.fitInto({1200, 600});
            QCOMPARE(next.position(), QPointF(1130, 20));
            next.fitInto({80, 80});
            QCOMPARE(next.position(), QPointF(20, 20));
        }
    }

    void theFloatingBarUnfoldsToWhereThereIsRoom()
    {
        Fixture f;
        UnpinnedToolbarModel &toolbar = f.models.floatingToolbar;
        toolbar.fitInto({1000, 600});
        for (const auto &[place, down] : {std::pair(QPointF(100, 299), true), {QPointF(200, 300), false}}) {
            toolbar.drag(place);
            QVERIFY(!toolbar.isUnfolded());
            toolbar.drop();
            // The click that a drag ends with.
            toolbar.toggle();
            QVERIFY(!toolbar.isUnfolded());
            toolbar.toggle();
            QVERIFY(toolbar.isUnfolded());
            QCOMPARE(toolbar.unfoldsDown(), down);
        }
    }

    // The host does none of these.
    void whatIsAskedForInVainIsTold()
    {
        Fixture f;
        QStringList told;
        f.host.orderRefused = [&told](const QString &name, const QString &) { told.append(name); };
        f.host.refuse(SessionChannels::session, "closeSession", "not now");
        SessionModule &session = f.models.module;
        session.localInput.toggleLocalInput();
        f.host.push("com.ostrane.viewer/localInputChannel", "setDisabled", true);
        session.localInput.toggleLocalInput();
        session.scaling.setScaling(ScalingModel::FillWidth);
        session.audio.toggleAudio();
        f.host.push("com.ostrane.viewer/monitorSelectCh", "setCurrentSelection", values(1, false));
        session.monitors.setSelectedMonitor(0);
        session.keyCombo.invokeSendKeyCombo();
        session.chat.startChat();
        session.recorder.startRecording();
        session.disconnecting.terminate();
        session.elevate.requestElevate();
        session.reboot.requestReboot();
        session.annotation.toggle();
        session.sessionInfo.show();
        session.passwordKeystrokes.sendPasswordKeystrokes();
        session.clipboardKeystrokes.sendClipboardKeystrokes();
        QCOMPARE(told,
                 (QStringList{"Lock local inputs", "Unlock local inputs", "Scale", "Unmute", "Choose monitor",
                              "Send Ctrl+Alt+Del", "Chat", "Start recording the session", "Disconnect",
                              "Elevate permissions", "Reboot", "Annotate", "Session information",
                              "Send password keystrokes", "Send clipboard keystrokes"}));
    }

    void scalingShowsWhatIsInForce()
    {
        Fixture f;
        const QString reports = "com.ostrane.viewer/scalingCh";
        const QString commands = "com.ostrane.viewer/setScalingCh";
        ScalingModel &model = f.models.module.scaling;
        QVERIFY(!f.host.push(reports, "enable", 1).error.isEmpty());
        QVERIFY(!model.enabled());
        f.host.push(reports, "enable", "FitAutoAspect");
        QVERIFY(model.enabled());
        for (const auto &[mode, option] : {std::pair("AspectFit", ScalingModel::FitWidthAndHeight),
                                           {"Fit", ScalingModel::FitWidthAndHeight},
                                           {"FitHeight", ScalingModel::Other},
                                           {"100%", ScalingModel::ActualSize},
                                           {"FitWidth", ScalingModel::FillWidth},
                                           {"FitAuto", ScalingModel::Auto}}) {
            f.host.push(reports, "updateScaling", mode);
            QCOMPARE(model.scaling(), option);
        }
        model.setScaling(ScalingModel::Auto);
        QCOMPARE(f.host.take(commands), QList<FakeHost::Call>());

        f.host.answer(commands, "setScaling");
        model.setScaling(ScalingModel::ActualSize);
        QCOMPARE(f.host.take(commands), (QList<FakeHost::Call>{{commands, "setScaling", "100%"}}));
        f.host.refuse(commands, "setScaling", "not now");
        model.setScaling(ScalingModel::FillWidth);
        QCOMPARE(model.scaling(), ScalingModel::ActualSize);
    }

    void anUnknownCommandOfTheEdgeIsAnError()
    {
        Fixture f;
        const QString channel = "com.ostrane.viewer/bumpScrollSpeed";
        QCOMPARE(f.host.push(channel, "faster", 1).error,
                 "Unhandled function faster on channel: com.ostrane.viewer/bumpScrollSpeed");
        QVERIFY(!f.host.push(channel, "updateParam", 1.5).error.isEmpty());
        QCOMPARE(f.models.module.bumpScrollSpeed.speed(), 10);
        f.host.push(channel, "updateParam", 3);
        QCOMPARE(f.models.module.bumpScrollSpeed.speed(), 3);
    }
};

TEST_CASE(ControlsTest)
#include "ControlsTest.moc"
