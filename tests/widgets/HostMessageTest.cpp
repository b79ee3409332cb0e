/*
 * Plays the host that sends messages to the program and checks the dialogs and the answers that go
 * back. A message is pushed over one channel, the model keeps it, the view shows it as a dialog,
 * and a press on a button or the dialog's removal sends one msgBoxResult. The model and the fake
 * host are shared by the tests, so each test has to leave no message open and no call behind.
 */
#include "support/QmlScene.h"
#include "support/TestCase.h"
#include "support/WindowHost.h"
#include "widgets/dialogs/MsgBoxModel.h"

// Messages that the host wants to be shown, and its answers.
class HostMessageTest : public QObject
{
    Q_OBJECT

private:
    const QString m_channel = QStringLiteral("com.ostrane.viewer/msgBoxChannel");
    const QByteArray m_view = "import Ostrane.Widgets\n HostMessageBoxes { objectName: 'boxes' }";

    // Collects the arguments of the calls made on the channel, in the order in which they came.
    // For message boxes an argument is the plain true or false of the answer.
    QVariantList answers() const
    {
        QVariantList answers;
        for (const FakeHost::Call &call : windowHost().take(m_channel))
            answers.append(call.argument);
        return answers;
    }
    // The message has to be accepted but not replied to at once. The person's choice follows
    // later, as a call of its own in the other direction.
    void show(const QVariantMap &message) const
    {
        const FakeHost::Reply reply = windowHost().push(m_channel, "show", message);
        QVERIFY(reply.handled && !reply.answered);
    }

private slots:
    // Static, because the model has to outlive this function: the tests talk to it over the
    // channel, and the last one looks it up by its type.
    void initTestCase() { static MsgBoxModel messages(windowHost()); }

    // An empty button name means that the dialog is closed without a press, and then no caption is
    // compared. The last column is the answer that the host should get.
    void theAnswerGoesToTheHost_data()
    {
        QTest::addColumn<QVariantMap>("message");
        QTest::addColumn<QString>("button");
        QTest::addColumn<QString>("text");
        QTest::addColumn<bool>("answer");
        // A title may be there without a value. The three messages differ in their buttons: the
        // notice has one with its own caption, the choice has a second one because of cancelText
        // and falls back to \"OK\", and the question brings its own captions, so its okText isn't
        // shown.
        const QVariantMap error{{"msg", "Gone"}, {"icon", "error"}, {"okText", "I see"}, {"title", {}}};
        const QVariantMap choice{{"msg", "Go on?"}, {"icon", "Error"}, {"cancelText", "Stop"}};
        const QVariantMap question{{"msg", "Really?"}, {"icon", "question"}, {"okText", "Ignored"}};
        QTest::newRow("notice") << error << "dialogYesButton"
                                << "I see" << true;
        QTest::newRow("choice, accepted") << choice << "dialogYesButton"
                                          << "OK" << true;
        QTest::newRow("choice, declined") << choice << "dialogNoButton"
                                          << "Stop" << false;
        QTest::newRow("question, declined") << question << "dialogNoButton"
                                            << "No" << false;
        // Only a dialog that is taken away can go without an answer.
        QTest::newRow("notice, gone") << error << QString() << QString() << true;
        // A choice or question that goes away counts as declined. The notice above counts as
        // accepted, since it offers nothing to decline.
        QTest::newRow("choice, gone") << choice << QString() << QString() << false;
        QTest::newRow("question, gone") << question << QString() << QString() << false;
    }
    void theAnswerGoesToTheHost()
    {
        QFETCH(const QVariantMap, message);
        QFETCH(const QString, button);
        QFETCH(const QString, text);
        QFETCH(const bool, answer);
        // It waits for the view.
        show(message);
        QmlScene scene(m_view, {600, 400});
        QCOMPARE(scene.property("msgBoxDialogKey.messageBody", "html"), message["msg"]);
        if (button.isEmpty()) {
            // The named item is just the visible part. The close method belongs to the dialog
            // object, which is its parent.
            QMetaObject::invokeMethod(scene.item("msgBoxDialogKey").parent(), "close");
        } else {
            QCOMPARE(scene.property(button, "text"), text);
            scene.click(button);
        }
        // The answer comes after a while, so this waits for it. Comparing the whole list also
        // rules out a second answer to the same message.
        QTRY_COMPARE(windowHost().methods(m_channel), QStringList{"msgBoxResult"});
        QCOMPARE(answers(), QVariantList{answer});
        QVERIFY(!scene.find("msgBoxDialogKey"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    // The newer message lies on top and is answered first. The older one stays open beneath it and
    // keeps its own text and buttons.
    void messagesLieOverEachOther()
    {
        QmlScene scene(m_view, {600, 400});
        show({{"msg", "first"}, {"cancelText", "No"}});
        show({{"msg", "second"}});
        scene.settle();
        // Both buttons are at the same place.
        const QPoint yes = scene.centre("dialogYesButton");
        // Clicks by place and not by name, because two dialogs are open and both have a button of
        // that name. The upper one takes the press, so the first answer is the true of \"second\".
        scene.clickAt(yes);
        QTRY_COMPARE(windowHost().methods(m_channel).size(), 1);
        scene.settle();
        QCOMPARE(scene.property("msgBoxDialogKey.messageBody", "html"), "first");
        // The message without cancelText is gone, and the remaining one is declined. That makes
        // the answers true and then false, newest message first.
        scene.click("dialogNoButton");
        QTRY_COMPARE(windowHost().methods(m_channel).size(), 2);
        QCOMPARE(answers(), (QVariantList{true, false}));
    }

    void aMessageFollowsItsWindowAtOnce()
    {
        QmlScene scene(m_view, {800, 400});
        show({{"msg", "Gone"}, {"title", "/home/anna/Recordings/Monday.webm"}});
        // Goes from wide to very narrow and back in single jumps, with a long title that has no
        // spaces to break at. A complaint from the layout at one of these widths would show up in
        // the warnings at the end.
        for (const int width : {800, 90, 300, 480, 800}) {
            scene.window().resize(width, 400);
            scene.settle();
        }
        scene.click("dialogYesButton");
        QTRY_COMPARE(windowHost().methods(m_channel), QStringList{"msgBoxResult"});
        // The answers aren't read in this test, so the calls are cleared by hand and can't be
        // counted by a later one.
        windowHost().calls.clear();
        QCOMPARE(scene.warnings(), QStringList());
    }

    void refusesWhatIsNoMessage()
    {
        // No value at all, plain text, a map without msg, and a msg or icon of the wrong type.
        // Each has to come back with an error.
        for (const QVariant &wrong : QVariantList{{},
                                                  "Hello",
                                                  QVariantMap{{"title", "x"}},
                                                  QVariantMap{{"msg", 1}},
                                                  QVariantMap{{"msg", "x"}, {"icon", 1}}})
            QVERIFY(!windowHost().push(m_channel, "show", wrong).error.isEmpty());
        // Unlike \"show\", this call is replied to at once, even with no message open.
        QVERIFY(windowHost().push(m_channel, "hide").answered);
        // A refused message must not leave a row behind. The model is shared, so this also needs
        // the tests before it to have closed theirs.
        QCOMPARE(locate<MsgBoxModel>().rowCount(), 0);
    }
};

TEST_CASE(HostMessageTest)
#include "HostMessageTest.moc"
