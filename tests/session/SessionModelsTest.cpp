#include "SessionModels.h"

#include "support/TestCase.h"

#include <QQuickWindow>
#include <QSignalSpy>

using namespace SessionChannels;

// What a session's window and its host tell each other, without a view.
class SessionModelsTest : public QObject
{
    Q_OBJECT

private:
    struct Fixture
    {
        void event(const char *name) { host.push(WindowAdaptor::channel, name); }

        FakeHost host;
        SessionModels models{host};
    };

private slots:
    void tellsTheRoomForTheDesktopAfterABurst()
    {
        Fixture f;
        f.models.window.updateClientSize(700, 400, 1);
        QTest::qWait(50);
        f.models.window.updateClientSize(710, 410, 1);
        f.models.window.updateClientSize(710, 410, 1);
        QTest::qWait(50);
        QCOMPARE(f.host.methods(windowEvents), QStringList());
        QTRY_COMPARE(f.host.methods(windowEvents), QStringList{"clientSurfaceResized"});
        QCOMPARE(f.host.take(windowEvents).first().argument, QVariant(values(710.0, 410.0, 1.0)));

        f.models.window.updateClientSize(720, 420, 1);
        f.models.window.updateClientSize(720, 420, 2);
        QCOMPARE(f.host.take(windowEvents).first().argument, QVariant(values(720.0, 420.0, 2.0)));
        QTest::qWait(200);
        QCOMPARE(f.host.methods(windowEvents), QStringList());
    }

    void asksForAFolderOnceAtATime()
    {
        Fixture f;
        FakeHost host;
        FilePicker files([] { return QDBusConnection(QStringLiteral("none")); });
        const ScreenRecorderModel recorder(host, f.models.window, files);
        const QString reports = QStringLiteral("com.ostrane.viewer/recordState");
        const QString commands = QStringLiteral("com.ostrane.viewer/recordAction");
        host.answer(commands, "setFolder");
        QSignalSpy opened(&files, &FilePicker::browserOpened);
        for (int question = 0; question < 2; ++question) {
            for (int call = 0; call < 3; ++call)
                QVERIFY(!host.push(reports, "chooseFolder").answered);
            QTRY_COMPARE(opened.size(), 1);
            std::unique_ptr<FileBrowser> browser(opened.takeFirst().first().value<FileBrowser *>());
            browser->accept();
            browser.reset();
            QTest::qWait(0);
            QCOMPARE(host.methods(commands), (QStringList{"setFolder", "folderSetCallback"}));
            host.calls.clear();
            QCOMPARE(host.lateReplies.size(), 3);
            for (const FakeHost::Reply &reply : std::exchange(host.lateReplies, {}))
                QCOMPARE(reply.error, QString());
        }
        host.refuse(commands, "setFolder", "read only");
        host.push(reports, "chooseFolder");
        QTRY_COMPARE(opened.size(), 1);
        std::unique_ptr<FileBrowser>(opened.takeFirst().first().value<FileBrowser *>())->accept();
        QTRY_COMPARE(host.lateReplies.size(), 1);
        QCOMPARE(host.lateReplies.first().error, "read only");
        QCOMPARE(host.methods(commands), QStringList{"setFolder"});
    }

    void tellsWhatHappensToTheWindow()
    {
        Fixture f;
        QSignalSpy focus(&f.models.window, &DesktopWindowModel::isFocusedChanged);
        QVERIFY(f.models.window.isFocused());
        for (const char *name : {"blur", "focus", "moved", "close", "resized"})
            f.event(name);
        QCOMPARE(f.host.methods(windowEvents),
                 (QStringList{"windowBlurred", "windowFocused", "windowMoved", "windowClosed"}));
        QCOMPARE(f.host.take(windowEvents)[2].argument, QVariant(values(10.0, 20.0)));
        QCOMPARE(focus.size(), 2);
        QCOMPARE(f.models.parts.analytics.views, QStringList("connectedSession"));

        f.host.refuse(WindowAdaptor::channel, "getGeometry", "no window");
        QTest::ignoreMessage(QtWarningMsg, "DesktopWindowModel: unable to read the window position: no window");
        f.event("moved");
        QTest::ignoreMessage(QtWarningMsg, "MultiWindowManager: synchroniseWindowData failed: no window");
        f.host.push(allWindows, "synchroniseWindowData");
        QCOMPARE(f.host.methods(windowEvents) + f.host.methods(ownWindow), QStringList());
    }

    void theHostPlacesTheWindow()
    {
        Fixture f;
        QCOMPARE(f.host.push(desktopWindow, "updateWindowSize", values(1280, 750)).error, QString());
        f.host.push(desktopWindow, "setTitle", "Reception");
        f.host.push(desktopWindow, "setPosition", values(5, 6));
        const QList<FakeHost::Call> calls = f.host.take(WindowAdaptor::channel);
        const QString channel = WindowAdaptor::channel;
        QCOMPARE(calls,
                 (QList<FakeHost::Call>{{channel, "setSize", values(1.0, 1280.0, 750.0)},
                                        {channel, "setAlignment", values(0.0, 0.0)},
                                        {channel, "setTitle", "Reception"},
                                        {channel, "setPosition", values(1.0, 5.0, 6.0)}}));
        QTRY_COMPARE(f.host.methods(windowEvents), QStringList{"clientSurfaceResized"});

        for (const char *method : {"updateWindowSize", "setPosition"}) {
            for (const QVariant &wrong :
                 QVariantList{{}, 1, values(1), values(1.0, 2.0), values(1, QStringLiteral("2"))})
                QVERIFY(!f.host.push(desktopWindow, method, wrong).error.isEmpty());
        }
        // A window that fills the screen keeps doing so.
        f.event("enterFullScreen");
        f.host.take(WindowAdaptor::channel);
        f.host.push(desktopWindow, "updateWindowSize", values(1280, 750));
        QCOMPARE(f.host.methods(WindowAdaptor::channel), QStringList());
    }

    void fullScreenFollowsTheWindow()
    {
        Fixture f;
        const FullScreenModel &model = f.models.fullScreen;
        QSignalSpy changes(&model, &FullScreenModel::isFullScreenChanged);
        f.models.fullScreen.toggleFullScreen();
        QVERIFY(model.isFullScreen());
        f.event("enterFullScreen");
        QCOMPARE(changes.size(), 1);
        f.event("leaveFullScreen");
        QVERIFY(!model.isFullScreen());

        f.host.refuse(WindowAdaptor::channel, "setFullScreen", "not now");
        f.models.fullScreen.toggleFullScreen();
        QVERIFY(!model.isFullScreen());
        f.event("enterFullScreen");
        f.models.fullScreen.toggleFullScreen();
        QVERIFY(model.isFullScreen());

        // Answered late, after a second press.
        f.event("leaveFullScreen");
        f.host.take(WindowAdaptor::channel);
        f.host.hold(WindowAdaptor::channel, "setFullScreen");
        f.models.fullScreen.toggleFullScreen();
        f.models.fullScreen.toggleFullScreen();
        f.host.release();
        QVERIFY(!model.isFullScreen());
        const QList<FakeHost::Call> calls = f.host.take(WindowAdaptor::channel);
        QCOMPARE(calls.size(), 2);
        QCOMPARE(calls[0].argument, true);
        QCOMPARE(calls[1].argument, false);
    }

    void aTextureComesAndGoes()
    {
        Fixture f;
        const DesktopCanvasModel &canvas = f.models.canvas;
        QVERIFY(!canvas.hasTexture());
        f.host.push(texture, "updateTextureInfo", values(5, 1920, 1080, 960, 540, 0, 0));
        QCOMPARE(canvas.textureId(), 5);
        QCOMPARE(canvas.textureSize(), QSizeF(960, 540));

        QVERIFY(!f.host.push(texture, "updateTextureInfo", values(6, 1, 1, 1, 1, 0)).error.isEmpty());
        QVERIFY(!f.host.push(texture, "updateTextureInfo", values(6, 1, 1, 1, 1, 0, 0.5)).error.isEmpty());
        QCOMPARE(canvas.textureId(), 5);

        f.host.push(texture, "clearTextureInfo");
        QVERIFY(!canvas.hasTexture());
        QCOMPARE(canvas.textureSize(), QSizeF(0, 0));
    }

    void commandsToTheSession()
    {
        Fixture f;
        f.models.keyCombo.invokeSendKeyCombo();
        QCOMPARE(f.host.take("com.ostrane.viewer/sendCad").first().method, "sendCad");

        f.models.disconnecting.showDialog();
        f.host.answer(session, "closeSession");
        f.models.disconnecting.terminate();
        QVERIFY(!f.models.disconnecting.isShown());
        QCOMPARE(f.host.take(session), (QList<FakeHost::Call>{{session, "closeSession", {}}}));

        const QString passwords = "com.ostrane.viewer/passwdKeystrokesCh";
        const QString clipboard = "com.ostrane.viewer/clipboardKeystrokesCh";
        QVERIFY(!f.host.push(passwords, "enable", 1).error.isEmpty());
        QVERIFY(!f.models.passwordKeystrokes.enabled());
        f.host.push(passwords, "enable", true);
        QVERIFY(f.models.passwordKeystrokes.enabled());
        QVERIFY(!f.models.clipboardKeystrokes.enabled());
        f.models.passwordKeystrokes.sendPasswordKeystrokes();
        f.models.clipboardKeystrokes.sendClipboardKeystrokes();
        QCOMPARE(f.host.methods(passwords), QStringList{"send"});
        QCOMPARE(f.host.methods(clipboard), QStringList{"send"});
    }

    void everyWindowAsksForItsOwnKeys()
    {
        FakeHost host;
        SessionModels models(host, 3);
        QQuickWindow window;
        models.session.startPlatformHandlingKeys(*window.contentItem());
        models.session.stopPlatformHandlingKeys();
        QCOMPARE(host.take(keyHandler),
                 (QList<FakeHost::Call>{{keyHandler, "startHandlingKeys", 3}, {keyHandler, "stopHandlingKeys", 3}}));
    }

    void theToolbarsPlaceIsRememberedAndTold()
    {
        Fixture f;
        // A new window's own.
        QVERIFY(f.models.page.pinned());
        f.models.page.sendExtraDecoration();
        QCOMPARE(f.host.take(ownWindow).last().argument, QVariant(values(0, 0.0, 30.0)));
        for (const bool pinned : {false, true}) {
            f.models.page.savePinnedToolbarValue(pinned);
            QCOMPARE(f.models.page.pinned(), pinned);
            QCOMPARE(f.models.storage.getBool("toolbarPinned"), pinned);
            QCOMPARE(f.host.take(ownWindow).last().argument, QVariant(values(0, 0.0, pinned ? 30.0 : 0.0)));
        }
    }
};

TEST_CASE(SessionModelsTest)
#include "SessionModelsTest.moc"
