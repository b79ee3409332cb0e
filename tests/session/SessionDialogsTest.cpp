/*
 * Opens the page in a QML scene and plays both host and user against it: pushed messages open the
 * elevation dialog, the chat, the pen's bar or the recorder's boxes, clicks and keys answer them,
 * and the calls recorded by the fake host show the result. Much of it is about who has the
 * keyboard, since input meant for the desktop mustn't answer a question, and input meant for a
 * dialog mustn't reach the desktop. The models, the host's answers and MeantInput::readingTime
 * outlive a test, so what one changes can reach the next.
 */
#include "SessionScene.h"

#include "connection/PromptModels.h"
#include "shell/window/MeantInput.h"
#include "support/TestCase.h"

using namespace std::chrono_literals;
using namespace SessionChannels;
using namespace SessionScene;

namespace {

const QString elevation = QStringLiteral("com.ostrane.viewer/elevationChannel");
const QString chatState = QStringLiteral("com.ostrane.viewer/enableChat");
const QString chat = QStringLiteral("com.ostrane.viewer/chat");
const QString pen = QStringLiteral("com.ostrane.viewer/annotationChannel");
const QString recorderState = QStringLiteral("com.ostrane.viewer/recordState");
const QString recorder = QStringLiteral("com.ostrane.viewer/recordAction");

} // namespace

// What a session lays over the remote desktop to be answered, typed into or pressed.
class SessionDialogsTest : public QObject
{
    Q_OBJECT

    std::unique_ptr<PromptModels> m_prompts;
    std::unique_ptr<SessionModels> m_models;

    // Empties the channel's list as it reads, so a later check can't be satisfied by an older
    // call. An invalid QVariant means that there was no call.
    static QVariant last(const QString &channel)
    {
        const QList<FakeHost::Call> calls = windowHost().take(channel);
        return calls.isEmpty() ? QVariant() : calls.last().argument;
    }
    static void askToElevate(QmlScene &scene, bool reboots = false)
    {
        windowHost().push(elevation, "show", reboots);
        // Waits for the dialog, since it need not be there as soon as the push returns. On failure
        // the macro leaves this helper only, and the calling test goes on.
        QTRY_VERIFY(scene.find("elevationDialogKey"));
    }

private slots:
    void initTestCase()
    {
        m_prompts = std::make_unique<PromptModels>(windowHost());
        m_models = std::make_unique<SessionModels>(windowHost());
        m_models->page.savePinnedToolbarValue(true);
        // These answers stay in force for the whole run. A test that makes the host refuse a
        // message has to put the answer back.
        windowHost().answer(chat, "start");
        windowHost().answer(chat, "send");
    }
    void init() { windowHost().calls.clear(); }
    // Takes the picture away again, so that the next scene starts without a desktop until
    // showDesktop().
    void cleanup() { windowHost().push(texture, "clearTextureInfo"); }

    void anAdministratorsPasswordGoesToTheHostOnly()
    {
        QmlScene scene(page, {800, 500});
        showDesktop();
        QTRY_COMPARE(scene.focused(), "remoteDesktop");
        // Drops what the desktop sent when it got the keyboard, so that the list below holds just
        // the effect of the dialog.
        windowHost().take(keyHandler);
        windowHost().push(elevation, "show", true);
        QTRY_VERIFY(scene.find("elevationDialogKey"));
        QTRY_COMPARE(windowHost().methods(keyHandler), QStringList{"stopHandlingKeys"});
        // Whoever was typing there hasn't agreed to anything.
        scene.key(Qt::Key_Space);
        // Space and Return both press a focused button. The dialog is still there afterwards, so
        // neither has confirmed it.
        scene.key(Qt::Key_Return);
        QVERIFY(scene.find("elevationDialogKey"));
        QTRY_COMPARE(scene.focused(), "elevationConfirmButton");

        scene.click("elevationCredentialsOption");
        QTRY_COMPARE(scene.focused(), "elevationUserNameTextField");
        // With the credentials chosen but no user name typed there is nothing to send yet.
        QVERIFY(!scene.item("elevationConfirmButton").isEnabled());
        scene.type("root");
        scene.click("elevationPasswordTextField");
        scene.type("secret");
        QCOMPARE(scene.property("elevationPasswordTextField", "displayText"), "••••••");
        scene.click("elevationCancelButton");
        // Cancelling sends false with two empty strings. The name and password typed so far stay
        // in the dialog's model and don't go to the host.
        QCOMPARE(last(elevation), QVariant(values(false, QString(), QString())));
        QTRY_COMPARE(scene.focused(), "remoteDesktop");

        // It is offered again, and sent when it is wanted.
        askToElevate(scene);
        // The user name is still filled in from before, so the keyboard goes straight to the
        // password.
        QTRY_COMPARE(scene.focused(), "elevationPasswordTextField");
        scene.key(Qt::Key_Return);
        QCOMPARE(last(elevation), QVariant(values(true, QString("root"), QString("secret"))));
        QTRY_VERIFY(!scene.find("elevationDialogKey"));
        askToElevate(scene);
        // Somebody else may sit here by now.
        QVERIFY(!scene.find("elevationPassword.inputTextFieldShowTextButton"));
        scene.key(Qt::Key_Escape);
        QCOMPARE(last(elevation), QVariant(values(false, QString(), QString())));
        askToElevate(scene);
        // With this option the answer is true with empty strings, even though a name and password
        // were sent before.
        scene.click("elevationPromptUserOption");
        scene.click("elevationConfirmButton");
        QCOMPARE(last(elevation), QVariant(values(true, QString(), QString())));
        QCOMPARE(buttonsSent(), QStringList());
        // The argument has to be a bool, and the number 1 is answered with an error instead of
        // being converted.
        QVERIFY(!windowHost().push(elevation, "show", 1).error.isEmpty());
        QCOMPARE(scene.warnings(), QStringList());
    }

    // With the password that was typed for the first.
    void theSecondOfTwoQuickEntersAnswersNoFurtherQuestion()
    {
        MeantInput::readingTime = 500ms;
        // The time is static and a failing check returns from the middle of the test, so a guard
        // resets it. A plain last line would be skipped and slow down the tests that follow.
        const auto again = qScopeGuard([] { MeantInput::readingTime = 0ms; });
        QmlScene scene(page, {800, 500});
        showDesktop();
        windowHost().push(elevation, "show", false);
        // Both questions are pushed before either is answered, so the second takes over as soon as
        // the first is done.
        windowHost().push(elevation, "show", true);
        QTRY_COMPARE(scene.focused(), "elevationConfirmButton");
        m_models->module.elevation.setUseCredentials(true);
        m_models->module.elevation.setUserName("root");
        scene.hover("elevationPasswordTextField");
        scene.click("elevationPasswordTextField");
        // The three presses start about 120 ms apart. The first answers the first question, and
        // the other two fall within the 500 ms during which the second one takes no answer. So one
        // call is recorded, not two.
        for (int i = 0; i < 3; ++i) {
            scene.key(Qt::Key_Return);
            QTest::qWait(120);
        }
        QCOMPARE(windowHost().take(elevation).size(), 1);
        QTRY_COMPARE(scene.focused(), "elevationPasswordTextField");
        // 600 ms is more than the reading time, so the next Return is meant for the second
        // question and is sent.
        QTest::qWait(600);
        scene.key(Qt::Key_Return);
        QCOMPARE(windowHost().take(elevation).size(), 1);
        QTRY_VERIFY(!scene.find("elevationDialogKey"));
        // The model is shared, and the next test expects the keyboard on the confirm button rather
        // than in a credentials field.
        m_models->module.elevation.setUseCredentials(false);
    }

    // The dialog takes the keyboard only after a while. Another one may have come by then.
    void nobodyElevatesBelowAnotherDialog()
    {
        MeantInput::readingTime = 200ms;
        const auto again = qScopeGuard([] { MeantInput::readingTime = 0ms; });
        QmlScene scene(page, {800, 500});
        showDesktop();
        windowHost().push(elevation, "show", false);
        windowHost().push(QStringLiteral("com.ostrane.viewer/sessionInfoChannel"), "sessionInfoShow");
        // Well past the 200 ms after which the elevation dialog would take the keyboard. The
        // session info lies above it by now and must keep the keys.
        QTest::qWait(600);
        windowHost().calls.clear();
        scene.key(Qt::Key_Return);
        QCOMPARE(windowHost().take(elevation), QList<FakeHost::Call>());
        scene.key(Qt::Key_Escape);
        QTRY_COMPARE(scene.focused(), "elevationConfirmButton");
        // The reading time begins anew once the dialog above has gone. This Return comes at once
        // and is ignored, while the click after another 300 ms counts.
        scene.key(Qt::Key_Return);
        QCOMPARE(windowHost().take(elevation), QList<FakeHost::Call>());
        QTest::qWait(300);
        scene.click("elevationCancelButton");
        QTRY_VERIFY(!scene.find("elevationDialogKey"));
    }

    // Without a picture the host may need those rights to get one. Without a connection nobody does.
    void asksNothingOnceTheConnectionHasEnded()
    {
        QmlScene scene(page, {800, 500});
        askToElevate(scene);
        showDesktop();
        // Losing the picture alone leaves the question standing, because the connection is still
        // there.
        windowHost().push(texture, "clearTextureInfo");
        scene.settle();
        QVERIFY(scene.find("elevationDialogKey"));
        windowHost().push(PromptModels::progress, "connectionEnded");
        windowHost().push(PromptModels::progress, "showStatusText", QVariantList{"Lost"});
        scene.settle();
        QVERIFY(!scene.find("elevationDialogKey"));
        QVERIFY(scene.find("connectionProgressDialog"));

        // The question was hidden but not answered, so it comes back with the new connection and
        // still has to be cancelled.
        windowHost().push(PromptModels::progress, "connectionSuccessful");
        showDesktop();
        QTRY_VERIFY(scene.find("elevationDialogKey"));
        scene.settle();
        scene.click("elevationCancelButton");
        QTRY_COMPARE(scene.focused(), "remoteDesktop");
        QCOMPARE(scene.warnings(), QStringList());
    }

    // There the window has no frame, and the toolbar is gone with the desktop.
    void aSessionLostInFullScreenCanBeClosed()
    {
        QmlScene scene(page, {800, 500});
        showDesktop();
        windowHost().push(texture, "clearTextureInfo");
        windowHost().push(PromptModels::progress, "connectionEnded");
        scene.settle();
        // In an ordinary window the page shows no close button of its own. It comes with full
        // screen.
        QVERIFY(!scene.find("endedSessionCloseButton"));
        windowHost().push(WindowAdaptor::channel, "enterFullScreen");
        scene.settle();
        windowHost().take(windowEvents);
        scene.click("endedSessionCloseButton");
        QCOMPARE(windowHost().methods(windowEvents), QStringList("windowClosed"));
        // Full screen and the ended connection are states of the shared models, and would
        // otherwise last into the next test.
        windowHost().push(WindowAdaptor::channel, "leaveFullScreen");
        windowHost().push(PromptModels::progress, "connectionSuccessful");
        QCOMPARE(scene.warnings(), QStringList());
    }

    void whatADoubleClickOpensStaysOpen()
    {
        MeantInput::readingTime = 500ms;
        const auto again = qScopeGuard([] { MeantInput::readingTime = 0ms; });
        QmlScene scene(page, {800, 500});
        showDesktop();
        windowHost().push(chatState, "enableChat", true);
        scene.settle();
        scene.hover("chatToolbarButtonKey");
        scene.doubleClick("chatToolbarButtonKey");
        // Shorter than the reading time: the second click of the double click lands while the chat
        // is opening and mustn't count as a press beside it, which would close it.
        QTest::qWait(50);
        QVERIFY(scene.find("chatDialogKey"));
        // Now the 500 ms are over and a press beside the chat closes it as usual.
        QTest::qWait(500);
        scene.clickAt({600, 400});
        QTRY_VERIFY(!scene.find("chatDialogKey"));

        const QString monitors = QStringLiteral("com.ostrane.viewer/monitorSelectCh");
        windowHost().push(monitors, "setEnabled", true);
        windowHost().push(monitors, "setNumberOfMonitors", 2);
        scene.hover("monitorSelectToolbarButtonKey");
        scene.doubleClick("monitorSelectToolbarButtonKey");
        QTest::qWait(50);
        QVERIFY(scene.find("monitorSelectDialogKey"));
        scene.settle();
        QTest::qWait(500);
        scene.click("monitorSelectCloseButton");
        QTRY_VERIFY(!scene.find("monitorSelectDialogKey"));
        windowHost().push(monitors, "setEnabled", false);
        windowHost().push(chatState, "enableChat", false);
    }

    // Somebody else can begin to write at any time.
    void theChatWaitsForTheKeysOfADialog()
    {
        QmlScene scene(page, {800, 500});
        showDesktop();
        windowHost().push(QStringLiteral("com.ostrane.viewer/sessionInfoChannel"), "sessionInfoShow");
        scene.settle();
        windowHost().push(chatState, "show", true);
        QVERIFY(scene.find("chatDialogKey"));
        // The chat is visible, but the session info opened first and still has the keys, so Escape
        // closes that one. The chat's field gets the keyboard afterwards.
        scene.key(Qt::Key_Escape);
        QTRY_VERIFY(!scene.find("sessionInfoDialogKey"));
        QTRY_COMPARE(scene.focused(), "chatMessageInputTextField");
        windowHost().push(chatState, "show", false);
    }

    // Whichever was there first.
    void thePenStaysAboveTheFiles()
    {
        const QString files = QStringLiteral("com.ostrane.viewer/fopsData");
        QmlScene scene(page, {800, 500});
        showDesktop();
        windowHost().push(pen, "setAllowed", true);
        windowHost().push(pen, "setEnabled", true);
        windowHost().answer("com.ostrane.viewer/fopsActions", "start");
        windowHost().push(files, "enable", true);
        windowHost().push(files, "showUi");
        QTRY_VERIFY(scene.find("fileManagerDialogKey"));
        // Puts the keyboard back on the desktop while the file manager is open, so the pen's bar
        // has to stay on top without having the focus.
        scene.item("remoteDesktop").forceActiveFocus();
        scene.settle();
        // Enabling the pen sends calls of its own, such as the colour, and these would spoil the
        // comparison with a single clear.
        windowHost().take(pen);
        scene.click("clearAll");
        QCOMPARE(windowHost().methods(pen), QStringList{"clear"});
        windowHost().push(files, "enable", false);
        windowHost().push(pen, "setEnabled", false);
        QCOMPARE(scene.warnings(), QStringList());
    }

    void aMessageIsWrittenAndSent()
    {
        QmlScene scene(page, {800, 500});
        showDesktop();
        QVERIFY(!scene.find("chatToolbarButtonKey"));
        windowHost().push(chatState, "enableChat", true);
        // The name comes from the other side and has to appear as written. Rendered as markup, the
        // tags would be missing from the title.
        windowHost().push(chatState, "setDesktopName", "<b>Reception</b>");
        scene.click("chatToolbarButtonKey");
        QTRY_COMPARE(scene.focused(), "chatMessageInputTextField");
        QVERIFY(scene.property("chatTitle", "text").toString().endsWith("<b>Reception</b>"));
        scene.type("Hello");
        scene.key(Qt::Key_Return);
        QCOMPARE(last(chat), QVariant("Hello"));
        scene.type("Are you there?");
        scene.click("chatSendButton");
        QCOMPARE(last(chat), QVariant("Are you there?"));
        QCOMPARE(scene.property("chatMessageInput", "text"), "");
        // The field was emptied by sending, and Return on an empty field sends nothing.
        scene.key(Qt::Key_Return);
        QCOMPARE(windowHost().take(chat), QList<FakeHost::Call>());

        // A refused message stays in the field, so the writer can try again.
        windowHost().refuse(chat, "send", "nobody there");
        scene.type("Lost?");
        scene.key(Qt::Key_Return);
        QCOMPARE(scene.property("chatMessageInput", "text"), "Lost?");
        windowHost().answer(chat, "send");

        // The window goes behind another one, and comes back.
        windowHost().push(WindowAdaptor::channel, "blur");
        QTRY_VERIFY(!scene.find("chatDialogKey"));
        windowHost().push(WindowAdaptor::channel, "focus");
        // The keyboard is back on the field at once, while the box itself may take a moment longer
        // to appear. Hence a plain comparison here and a waiting one below.
        QCOMPARE(scene.focused(), "chatMessageInputTextField");
        QTRY_VERIFY(scene.find("chatDialogKey"));
        QCOMPARE(scene.property("chatMessageInput", "text"), "Lost?");

        QCOMPARE(buttonsSent(), QStringList());
        windowHost().calls.clear();
        // The box itself is no way to the desktop beneath it.
        scene.click("chatTitle");
        QCOMPARE(scene.focused(), "chatMessageInputTextField");
        // A press beside the box does two things: it ends the chat and also goes through to the
        // desktop as a pointer event.
        scene.clickAt({600, 400});
        QTRY_VERIFY(!scene.find("chatDialogKey"));
        QCOMPARE(windowHost().methods(chat), QStringList{"end"});
        QVERIFY(buttonsSent().size() > 0);
        QTRY_COMPARE(scene.focused(), "remoteDesktop");

        // Another kind of chat, which the host opens.
        windowHost().push(chatState, "enableChat2", true);
        windowHost().push(chatState, "show", true);
        QTRY_VERIFY(scene.find("chatDialogKey"));
        scene.click("chatSendButton");
        QCOMPARE(windowHost().methods(chat + "2"), QStringList{"send"});
        windowHost().push(chatState, "show", false);
        // methods() leaves the calls in the list, so the same single send shows that closing by
        // the host isn't answered with an end. Escape further down comes from the user and does
        // send one.
        QCOMPARE(windowHost().methods(chat + "2"), QStringList{"send"});
        windowHost().push(chatState, "show", true);
        QTRY_COMPARE(scene.focused(), "chatMessageInputTextField");
        scene.key(Qt::Key_Escape);
        QTRY_COMPARE(scene.focused(), "remoteDesktop");
        QCOMPARE(windowHost().methods(chat + "2").last(), "end");
        QCOMPARE(scene.warnings(), QStringList());
    }

    void aChatThatNobodyHasSeenGetsNothing()
    {
        QmlScene scene(page, {800, 500});
        showDesktop();
        QTRY_COMPARE(scene.focused(), "remoteDesktop");
        windowHost().push(WindowAdaptor::channel, "blur");
        // The chat is requested while the window is in the background, where it isn't shown. On
        // return the desktop still has the keyboard.
        windowHost().push(chatState, "show", true);
        scene.settle();
        windowHost().push(WindowAdaptor::channel, "focus");
        QCOMPARE(scene.focused(), "remoteDesktop");
        // Where its field is about to be.
        scene.clickAt({400, 130});
        // The press goes to the desktop and not to the chat that was about to appear. After the
        // wait the chat must not have opened either.
        QVERIFY(buttonsSent().size() > 0);
        QTest::qWait(600);
        QVERIFY(!scene.find("chatDialogKey"));
    }

    void aPressOnTheDesktopTakesTheKeyboard()
    {
        QmlScene scene(page, {800, 500});
        showDesktop();
        windowHost().push(pen, "setEnabled", true);
        // Moves the keyboard to a button of the pen's bar, so that the press on the desktop has
        // something to take it from.
        scene.item("clearAll").forceActiveFocus();
        scene.clickAt({600, 400});
        QCOMPARE(scene.focused(), "remoteDesktop");
        windowHost().push(pen, "setEnabled", false);
    }

    void whoeverDrawsCanGoOnTyping()
    {
        AnnotationModel &model = m_models->module.annotation;
        QmlScene scene(page, {800, 500});
        showDesktop();
        QTRY_COMPARE(scene.focused(), "remoteDesktop");
        windowHost().push(pen, "setAllowed", true);
        // The click only asks for the pen. The bar appears when the host confirms with setEnabled,
        // and the model then sends its colour.
        scene.click("toolbarAnnotate");
        QCOMPARE(last(pen), QVariant(true));
        QVERIFY(!scene.find("annotateDialog"));
        windowHost().push(pen, "setEnabled", true);
        QCOMPARE(last(pen), QVariant(qint64(0xFFDF8577)));
        QTRY_VERIFY(scene.find("annotateDialog"));

        scene.click("colorRadio:1");
        QCOMPARE(last(pen), QVariant(qint64(0xFF5CDB8E)));
        // The choice has been sent, but the model keeps the old colour until the host reports the
        // new one.
        QCOMPARE(model.color(), QColor(0xDF8577));
        // The host's numbers may have a sign.
        windowHost().push(pen, "setColor", int(0xFF5CDB8E));
        QCOMPARE(model.color(), QColor(0x5CDB8E));
        windowHost().push(pen, "setDefaultPenColor", qint64(0xFF5CDB8E));
        QVERIFY(scene.find("colorRadio:5"));

        windowHost().answer(pen, "setSize");
        scene.click("largePenButton");
        QCOMPARE(last(pen), QVariant(10));
        // From here on the host refuses, so the small pen leaves the size at 10 and the checkbox
        // leaves the drawings clearing themselves, although both requests were sent.
        windowHost().refuse(pen, "setSize", "no");
        windowHost().refuse(pen, "setDuration", "no");
        scene.click("smallPenButton");
        QCOMPARE(model.size(), 10);
        QVERIFY(model.clearsItself());
        scene.click("annotationAutoClearCheckbox");
        // Switching the clearing off is sent as the largest int for the duration, not as zero or a
        // separate call.
        QCOMPARE(last(pen), QVariant(2147483647));
        QVERIFY(model.clearsItself());
        scene.click("clearAll");
        QCOMPARE(last(pen), QVariant(1000));

        // Whoever draws has clicked five controls in the bar by now, and none of them took the
        // keyboard from the desktop or passed its press on to it.
        QCOMPARE(scene.focused(), "remoteDesktop");
        QCOMPARE(buttonsSent(), QStringList());
        const QQuickItem &bar = scene.item("annotateDialog");
        QVERIFY(QRectF(0, 0, 800, 500).contains(bar.mapRectToScene({0, 0, bar.width(), bar.height()})));
        windowHost().push(pen, "setEnabled", false);
        QVERIFY(!scene.find("annotateDialog"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    void aRecordingIsStartedAndFound()
    {
        QmlScene scene(page, {800, 500});
        showDesktop();
        windowHost().push(recorderState, "enabled", true);
        windowHost().push(recorderState, "videoFolder", "/films");
        windowHost().push(recorderState, "state", "STOPPED");
        scene.click("recordToolbarButtonKey");
        // The toolbar button just opens the box. Recording is requested by the start button inside
        // it.
        QCOMPARE(windowHost().take(recorder), QList<FakeHost::Call>());
        QTRY_VERIFY(scene.find("screenRecorderStartButton"));
        // The pointer still rests on the button, which is explained above what it has opened.
        scene.hover("recordToolbarButtonKey");
        const QQuickItem &explanation = scene.item("hoverTooltip");
        // Scene coordinates grow downwards, so the lower edge of the explanation has to be no
        // further down than the upper edge of the box.
        QVERIFY(explanation.mapToScene({0, explanation.height()}).y()
                <= scene.item("screenRecorderInfoDialogKey").mapToScene({}).y());
        scene.click("screenRecorderStartButton");
        QCOMPARE(windowHost().methods(recorder), QStringList{"toggleRecording"});
        // The box closes with the click, without waiting for the host to report RECORDING.
        QVERIFY(!scene.find("screenRecorderInfoDialogKey"));
        windowHost().push(recorderState, "state", "RECORDING");
        QVERIFY(scene.find("screenRecorderInfoTitle"));
        QVERIFY(!scene.find("screenRecorderStartButton"));
        scene.click("screenRecorderInfoCloseButton");
        QCOMPARE(buttonsSent(), QStringList());

        windowHost().push(recorderState, "state", "STOPPED");
        QTRY_VERIFY(scene.find("screenRecorderOpenFolderButton"));
        QVERIFY(scene.property("screenRecorderResultMessage", "text").toString().endsWith("/films"));
        // A recording may have ended by itself, and the work goes on.
        QCOMPARE(scene.focused(), "remoteDesktop");
        QCOMPARE(buttonsSent(), QStringList());
        scene.clickAt({30, 480});
        QCOMPARE(buttonsSent(), QStringList{"pointerEvent"});
        scene.click("screenRecorderOpenFolderButton");
        QCOMPARE(windowHost().methods(recorder).last(), "openRecordingLocation");
        QTRY_VERIFY(!scene.find("screenRecorderResultDialogKey"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    void aNoticeLeavesAfterItsTime()
    {
        const ScreenRecorderModel &model = m_models->module.recorder;
        // The test works on the model's own timer, to read its interval and to cut the wait of 5
        // or 10 seconds short.
        auto *timer = model.findChild<QTimer *>();
        // The same one twice.
        for (const auto &[method, time] : {std::pair("showInfo", 5000), {"showError", 10000}, {"showError", 10000}}) {
            windowHost().push(recorderState, method, "The disk is full");
            QCOMPARE(model.message(), "The disk is full");
            QVERIFY(timer->isActive());
            // The previous round left the interval at 0, so this also shows that it is set anew,
            // even for the same notice twice in a row.
            QCOMPARE(timer->interval(), time);
            // Nobody sees it now.
            windowHost().push(WindowAdaptor::channel, "blur");
            // The time stands still while the window is in the background, so a notice can't run
            // out unseen.
            QVERIFY(!timer->isActive());
            windowHost().push(WindowAdaptor::channel, "focus");
            QVERIFY(timer->isActive());
            // Expires on the next pass through the event loop, and the notice then goes away by
            // the usual path.
            timer->start(0);
            QTRY_COMPARE(model.showType(), ScreenRecorderModel::None);
        }
    }
};

TEST_CASE(SessionDialogsTest)
#include "SessionDialogsTest.moc"
