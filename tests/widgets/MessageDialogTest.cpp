/*
 * Puts message dialogs, notices, the file browser and rich text into small QML scenes, sends them
 * keys and clicks, and checks the answers, the focus and the recorded presses. Tests of a single
 * dialog build their scene with dialogWith(), whose window keeps the last answer in its result
 * property. Calls to and from the host go through the one windowHost(), which initTestCase() sets
 * up with the services that use it. Recorded presses gather in a list that is emptied by reading
 * it, so a test reads it once, after the last press it wants to see. MessageMarkup is also tested
 * by itself, without a scene.
 */
#include "Presses.h"
#include "shell/files/FilePicker.h"
#include "shell/host_services/DazozevToDeviceService.h"
#include "shell/host_services/PortalModel.h"
#include "shell/host_services/UriDazozevService.h"
#include "shell/window/MeantInput.h"
#include "support/QmlScene.h"
#include "support/TestCase.h"
#include "widgets/dialogs/MessageType.h"
#include "widgets/text/MessageMarkup.h"

#include <QSignalSpy>
#include <QTcpServer>
#include <QTemporaryDir>

using namespace std::chrono_literals;

namespace {

// A window with a field that has the focus, and a message dialog over it.
QByteArray dialogWith(const QByteArray &properties)
{
    // The properties land inside the braces of the MessageDialog, so they have to be QML bindings
    // separated by semicolons. A result of -1 means that nothing has been answered yet.
    return "import QtQuick.Templates as T\n"
           "import Ostrane.Widgets\n"
           "T.ApplicationWindow { id: window; width: 700; height: 600; property int result: -1\n"
           "  T.TextField { objectName: 'field'; y: 560; width: 300; height: 30; focus: true }\n"
           "  MessageDialog { objectName: 'dialog'; onAnswered: result => window.result = result; "
        + properties + " } }";
}

} // namespace

class MessageDialogTest : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase()
    {
        // The host comes first because both services are built on it. They are static so that they
        // outlive this method and still serve the tests that push calls or open links.
        windowHost();
        static DazozevToDeviceService connecting(windowHost());
        static UriDazozevService links(windowHost());
    }
    // Reading the list empties it, so no test or data row sees the presses of the one before.
    void init() { recordedPresses(); }

    // An empty "no" stands for a dialog without a second button. The recorded names are in the
    // order of the presses, yes before no.
    void offersTheButtonsOfItsType_data()
    {
        QTest::addColumn<QByteArray>("properties");
        QTest::addColumn<QString>("no");
        QTest::addColumn<QString>("yes");
        QTest::addColumn<int>("affirmed");
        QTest::addColumn<QStringList>("recorded");

        const auto add = [](const char *name, const char *properties, const QString &no, const QString &yes,
                            int affirmed, const QStringList &recorded) {
            QTest::newRow(name) << QByteArray(properties) << no << yes << affirmed << recorded;
        };
        // Without an eventName a press is recorded under the button's object name; with 'update'
        // it becomes update-yes or update-no.
        add("notice", "type: MessageType.Info", {}, "OK", MessageResult::Ok, {"dialogYesButton"});
        add("notice with a choice", "type: MessageType.Info; noText: 'Later'; okText: 'Now'; eventName: 'update'",
            "Later", "Now", MessageResult::Ok, {"update-yes", "update-no"});
        add("error", "type: MessageType.Error", {}, "OK", MessageResult::Ok, {"dialogYesButton"});
        // A question keeps its "Yes" whatever okText says, and affirms with MessageResult::Yes
        // where the other types give Ok.
        add("question", "type: MessageType.Question; okText: 'Ignored'", "No", "Yes", MessageResult::Yes,
            {"dialogYesButton", "dialogNoButton"});
        add("question with its own no", "type: MessageType.Question; noText: 'Keep'; eventName: 'Question'", "Keep",
            "Yes", MessageResult::Yes, {"Question-yes", "Question-no"});
    }

    // Opens the same dialog twice, first to affirm and then to read its labels and, if it has a
    // second button, to decline. This also shows that an answered dialog can be opened again.
    void offersTheButtonsOfItsType()
    {
        QFETCH(QByteArray, properties);
        QFETCH(QString, no);
        QFETCH(QString, yes);
        QFETCH(int, affirmed);
        QFETCH(QStringList, recorded);

        QmlScene scene(dialogWith("message: 'Text'; " + properties));
        // Waits until the dialog is gone, as it may take a while to close and the next opening
        // must not meet the old one. The lambda has to return nothing, because QTRY_VERIFY returns
        // without a value when it fails.
        const auto answer = [&](const QString &button) {
            QMetaObject::invokeMethod(scene.root()->findChild<QObject *>("dialog"), "open");
            scene.settle();
            scene.click(button);
            QTRY_VERIFY(!scene.find("dialog"));
        };
        answer("dialogYesButton");
        QCOMPARE(scene.root()->property("result").toInt(), affirmed);

        QMetaObject::invokeMethod(scene.root()->findChild<QObject *>("dialog"), "open");
        scene.settle();
        QCOMPARE(scene.property("dialogYesButton", "text").toString(), yes);
        // With no text for it, the button must be missing altogether and not just be blank.
        QCOMPARE(scene.find("dialogNoButton") != nullptr, !no.isEmpty());
        if (!no.isEmpty()) {
            QCOMPARE(scene.property("dialogNoButton", "text").toString(), no);
            answer("dialogNoButton");
            QCOMPARE(scene.root()->property("result").toInt(), int(MessageResult::No));
        }
        // Covers both openings: a notice with a choice gives update-yes from the first and
        // update-no from the second.
        QCOMPARE(recordedPresses(), recorded);
        QCOMPARE(scene.warnings(), QStringList());
    }

    // It stays until it's answered, and what is typed as it appears answers nothing.
    void staysUntilAnswered()
    {
        QmlScene scene(dialogWith("message: 'Text'; type: MessageType.Question"));
        // The field must have the focus beforehand, or its return there further down would prove
        // nothing.
        QCOMPARE(scene.focused(), QStringLiteral("field"));
        QMetaObject::invokeMethod(scene.root()->findChild<QObject *>("dialog"), "open");
        scene.settle();
        QVERIFY(scene.focused() != u"field");

        // Either key would press a button that had the focus, and the click lands in the window's
        // corner, beside the dialog. None of the three may close it or set a result.
        scene.key(Qt::Key_Return);
        scene.key(Qt::Key_Space);
        scene.clickAt({5, 5});
        scene.settle();
        QVERIFY(scene.find("dialog"));
        QCOMPARE(scene.root()->property("result").toInt(), -1);

        // Five tabs at most, so if the button can't be reached the comparison below fails instead
        // of the loop running forever.
        for (int i = 0; i < 5 && scene.focused() != u"dialogYesButton"; ++i)
            scene.key(Qt::Key_Tab);
        QCOMPARE(scene.focused(), QStringLiteral("dialogYesButton"));
        scene.key(Qt::Key_Return);
        // The dialog hands the focus back once it closes, which may take a moment, so this waits
        // for it.
        QTRY_COMPARE(scene.focused(), QStringLiteral("field"));
        QCOMPARE(scene.root()->property("result").toInt(), int(MessageResult::Yes));

        // The Escape key agrees to nothing.
        QMetaObject::invokeMethod(scene.root()->findChild<QObject *>("dialog"), "open");
        scene.settle();
        scene.key(Qt::Key_Escape);
        QTRY_COMPARE(scene.focused(), QStringLiteral("field"));
        // The result still held Yes from the first round, so No can only come from the Escape key.
        QCOMPARE(scene.root()->property("result").toInt(), int(MessageResult::No));
    }

    void enterAndEscapeCloseOneThatAsksNothing()
    {
        // With only an OK button there is nothing to decide, so Return works at once, unlike in a
        // question, and Escape counts as Ok too. Each key gets a new scene, where the result is -1
        // again; otherwise the second Ok could be left over from the first.
        for (const Qt::Key key : {Qt::Key_Return, Qt::Key_Escape}) {
            QmlScene scene(dialogWith("message: 'The password is wrong.'; type: MessageType.Error"));
            QMetaObject::invokeMethod(scene.root()->findChild<QObject *>("dialog"), "open");
            scene.settle();
            scene.key(key);
            QTRY_COMPARE(scene.focused(), QStringLiteral("field"));
            QCOMPARE(scene.root()->property("result").toInt(), int(MessageResult::Ok));
        }
    }

    void scrollsALongMessage()
    {
        // A hundred lines are too many for a window 600 high, so the dialog has to stop growing
        // and scroll its text while the button stays in view.
        QmlScene scene(dialogWith("message: 'A long one.\\n'.repeat(100); visible: true"));
        scene.settle();
        QVERIFY(scene.item("dialog").height() <= 600);
        QVERIFY(scene.window().contentItem()->contains(scene.centre("dialogYesButton")));
        // The top of the text in the scene: it gets smaller as the text scrolls up, and Home must
        // bring back exactly the first value. The keys work without a click into the text first.
        const auto body = [&] { return scene.root()->findChild<QQuickItem *>("messageBody")->mapToScene({}).y(); };
        const qreal start = body();
        scene.key(Qt::Key_PageDown);
        QVERIFY(body() < start);
        scene.key(Qt::Key_Home);
        QCOMPARE(body(), start);
    }

    // A file's, for example, which may have no place to break at.
    void showsALongNameWhole()
    {
        // 200 letters without a space can only fit if the line is broken inside the word.
        // Otherwise contentWidth would exceed the width of the item.
        QmlScene scene(dialogWith("message: 'W'.repeat(200); visible: true"));
        scene.settle();
        QVERIFY(scene.property("messageBody", "contentWidth").toReal() <= scene.item("messageBody").width());
    }

    // The ring around a checkbox, for example.
    void letsContentStandOutIntoThePadding()
    {
        QmlScene scene("import Ostrane.Widgets\n"
                       "Item { DialogBody { x: 50; width: 100; height: 100\n"
                       "  Rectangle { objectName: 'ring'; x: -9; width: 118; height: 20; color: 'red' } } }");
        const QImage picture = scene.picture();
        // The ring is 118 wide, so it reaches 59 to each side of its middle, while the body
        // reaches only 50. At 58 aside the picture is red only if the body doesn't clip what
        // stands out by up to 9.
        const QPoint middle = scene.centre("ring");
        for (const int aside : {-58, 58})
            QCOMPARE(picture.pixelColor(middle + QPoint(aside, 0)), QColor(Qt::red));
    }

    void cleansMarkup_data()
    {
        QTest::addColumn<QString>("markup");
        QTest::addColumn<QString>("shown");

        // Emphasis turns into a span with a style, and a line break gets an empty style of its
        // own.
        QTest::newRow("emphasis") << "a <b>c</b><br/>d"
                                  << "a <span style=\"font-weight:700\">c</span><br style=\"\">d";
        QTest::newRow("picture") << "a<img src='http://x/y'>b"
                                 << "ab";
        // A bracket inside quotes doesn't end the tag. If it did, the rest of the attributes would
        // show up as text before the b.
        QTest::newRow("picture with a bracket in an attribute") << "a<img alt='>' src='http://x/y'>b"
                                                                << "ab";
        // The style that came with the paragraph is replaced, not added to, so its address is gone
        // from the result.
        QTest::newRow("look of its own") << "<p style='background:url(http://x)'>a</p>"
                                         << "<p style=\"margin:0\">a</p>";
        // The element goes together with its content; without that the rules would be shown as
        // text.
        QTest::newRow("style sheet") << "<style>p { color: red }</style>a"
                                     << "a";
        // A bracket that opens no tag is escaped and stays visible, while an entity that is
        // already there isn't escaped a second time.
        QTest::newRow("no tag") << "1 < 2 &amp; 3 <"
                                << "1 &lt; 2 &amp; 3 &lt;";
        // A tag that never ends is shown as text, so no picture comes of it.
        QTest::newRow("unfinished tag") << "a <img src='"
                                        << "a &lt;img src='";
    }

    void cleansMarkup()
    {
        QFETCH(QString, markup);
        // QTEST compares with the "shown" column of the current row, which is why only the markup
        // is fetched.
        QTEST(MessageMarkup(markup).html(), "shown");
    }

    // The host's markup could hold a picture, a name could look like one.
    void loadsNothing()
    {
        // Plays the server that the picture would come from, on a free port, so that an attempt to
        // load it would show up as a pending connection.
        QTcpServer web;
        QVERIFY(web.listen(QHostAddress::LocalHost));
        const QString picture = QStringLiteral("<img src=\"http://127.0.0.1:%1/x\">Bob & Co").arg(web.serverPort());

        // The same string is shown once as a plain message and once as markup, since each takes
        // its own way to the screen. Only the second is given a noText, and its button is looked
        // for below.
        QmlScene scene("import Ostrane.Widgets\n"
                       "Item { id: root; width: 400; height: 300; property string name\n"
                       "  Component.onCompleted: {\n"
                       "    MessageDialogs.show(root, {message: name})\n"
                       "    MessageDialogs.show(root, {markup: name, noText: 'second'}) } }",
                       {500, 400}, {{"name", picture}});
        scene.settle();
        QVERIFY(scene.find("dialogNoButton"));
        // A request would be sent from the event loop and arrive later, so the server gets some
        // time before it is asked.
        QTest::qWait(300);
        QVERIFY(!web.hasPendingConnections());
        QCOMPARE(scene.warnings(), QStringList());
    }

    void opensLinks()
    {
        QmlScene scene(
            "import Ostrane.Widgets\n"
            "HtmlText { objectName: 'text'; width: 300; property var pressed: []\n"
            "  html: 'Read <a id=\"notes\" href=\"https://example.com/?a=1&amp;b=2\">this</a> or <a>that</a>'\n"
            "  onLinkPressed: (address, id) => pressed = pressed.concat([address, id]) }");
        // Tab gives the focus to the text as a whole, Return presses the current link, and Right
        // moves on to the next one.
        scene.key(Qt::Key_Tab);
        QCOMPARE(scene.focused(), QStringLiteral("text"));
        scene.key(Qt::Key_Return);
        scene.key(Qt::Key_Right);
        scene.key(Qt::Key_Return);
        // Each press adds two entries, address and id. The &amp; in the attribute arrives as a
        // plain &, and a link with neither address nor id is still reported, with two empty
        // strings.
        QCOMPARE(scene.property("text", "pressed").toStringList(),
                 QStringList({"https://example.com/?a=1&b=2", "notes", "", ""}));
    }

    void recordsAndOpensALink()
    {
        QmlScene scene(dialogWith("markup: '<a href=\"https://example.com\">What is new</a>'; visible: true"));
        // The reply is set before the press that sends openUrl to the host.
        windowHost().answer("com.ostrane.viewer/portalUri", "openUrl");
        scene.settle();
        scene.key(Qt::Key_Tab);
        scene.key(Qt::Key_Return);
        // The press is recorded under a fixed name that doesn't contain the address.
        QCOMPARE(recordedPresses(), QStringList("dialogLinkClick"));
        const auto calls = windowHost().take("com.ostrane.viewer/portalUri");
        QCOMPARE(calls.size(), 1);
        QCOMPARE(calls.first().argument.toList(), QVariantList({"https://example.com", false}));
    }

    // Each notice gets a dialog of its own, which closes by itself.
    void showsNoticesOfTheShell()
    {
        QmlScene scene("import Ostrane.Widgets\n NoticeDialogs { FileDialogs {} }", {600, 500});
        // One notice comes from the host and one from the file picker, both before anything is
        // clicked, so two dialogs are waiting at once.
        windowHost().push("com.ostrane.dazozev/abDazozevToDeviceC2D", "showSelfDazozevionError");
        emit locate<FilePicker>().saveFailed("No space left on <disk>");
        scene.settle();
        scene.click("dialogYesButton");
        scene.settle();
        // The first click may close only one of the two, and it takes a second click to get rid of
        // the other.
        QVERIFY(scene.find("dialogYesButton"));
        scene.click("dialogYesButton");
        scene.settle();
        QVERIFY(!scene.find("dialogYesButton"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    void letsPeopleChooseAFolder()
    {
        QTemporaryDir folder;
        // "inside" is the only entry of the folder and so becomes row 0 of the browser.
        QVERIFY(QDir(folder.path()).mkpath("inside/deeper"));
        QmlScene scene("import Ostrane.Widgets\n FileDialogs {}", {700, 400});
        QString chosen;
        locate<FilePicker>().pickDirectory("Record to", folder.path(), this,
                                           [&](const QString &path) { chosen = path; });
        QTRY_VERIFY(scene.find("fileBrowserAcceptButton"));
        scene.settle();
        // Even in a low window nothing scrolls but the folders.
        const QPoint place = scene.centre("fileBrowserUpButton");
        // If the window's content scrolled as a whole, this key would move the button.
        scene.key(Qt::Key_PageDown);
        QCOMPARE(scene.centre("fileBrowserUpButton"), place);
        // One click selects the folder without going into it, so accepting gives the path of
        // "inside".
        scene.click("fileBrowserRow0");
        scene.click("fileBrowserAcceptButton");
        QCOMPARE(chosen, folder.path() + "/inside");
        scene.settle();
        QVERIFY(!scene.find("fileBrowserAcceptButton"));

        // Whoever waits for an answer learns that there will be none.
        auto waiting = std::make_shared<int>();
        // Has to be taken before the pointer is moved into the callback, which is then its only
        // owner. When the weak pointer expires, the callback has been destroyed, and that is how
        // the end without an answer is noticed.
        const std::weak_ptr<int> left = waiting;
        locate<FilePicker>().pickDirectory("Record to", folder.path(), this,
                                           [waiting = std::move(waiting)](const QString &) {});
        QTRY_VERIFY(scene.find("fileBrowserCancelButton"));
        scene.settle();
        scene.click("fileBrowserCancelButton");
        QTRY_VERIFY(left.expired());
        QCOMPARE(scene.warnings(), QStringList());
    }

    void asksBeforeAFileIsReplaced()
    {
        QTemporaryDir folder;
        // Opening it for writing creates an empty file, and the temporary QFile closes it at the
        // end of the statement.
        QVERIFY(QFile(folder.filePath("notes.txt")).open(QFile::WriteOnly));
        auto *browser = new FileBrowser({FileRequest::SaveFile, "Save as...", folder.path(), "new.txt", {"txt"}});
        // Leaves it to the QML engine to delete the browser, so the test must not do it as well.
        QQmlEngine::setObjectOwnership(browser, QQmlEngine::JavaScriptOwnership);
        QSignalSpy chosen(browser, &FileBrowser::chosen);
        // The scene has to be there before the signal is emitted, or no FileDialogs would be
        // listening.
        QmlScene scene("import Ostrane.Widgets\n FileDialogs {}", {700, 600});
        emit locate<FilePicker>().browserOpened(browser);
        scene.settle();
        // The typed text replaces "new" and leaves the ending, so "new.txt" becomes "other.txt".
        scene.type("other");
        QCOMPARE(browser->fileName(), "other.txt");
        // Choosing the existing file puts its name in place of the typed one. Accepting then
        // brings up the question, and until that is answered nothing may be reported as chosen.
        scene.click("fileBrowserRow0");
        scene.click("fileBrowserAcceptButton");
        scene.settle();
        QCOMPARE(chosen.size(), 0);
        scene.click("dialogYesButton");
        scene.settle();
        // value(0) gives an empty list if the signal never came, so the comparison fails where
        // at(0) would stop the program.
        QCOMPARE(chosen.value(0), QVariantList{folder.filePath("notes.txt")});
        QVERIFY(!scene.find("fileBrowserAcceptButton"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    // Who types or double-clicks while a question appears hasn't read it.
    void leavesTimeToRead()
    {
        MeantInput::readingTime = 500ms;
        // The time is shared by the whole process, so it is set back to 0 even if a check ends
        // this test early. Tests that click as soon as a dialog appears rely on that.
        const auto again = qScopeGuard([] { MeantInput::readingTime = 0ms; });
        QmlScene scene(R"(
            import Ostrane.Widgets
            Item {
                id: page
                objectName: 'page'
                property int answers
                width: 400; height: 300
                function ask() { MessageDialogs.show(page, {type: MessageType.Info, message: 'Done'}, () => ++answers) }
            })");
        scene.evaluate("page", "ask()");
        scene.item("dialogYesButton");
        // Comes well within the 500 ms and is dropped, not kept for later: the count is still 0
        // here and only 1 after the click that follows the wait.
        scene.key(Qt::Key_Return);
        QCOMPARE(scene.property("page", "answers").toInt(), 0);
        QTest::qWait(600);
        scene.click("dialogYesButton");
        QCOMPARE(scene.property("page", "answers").toInt(), 1);
        QTest::qWait(600);

        // Now it comes under the pointer.
        scene.evaluate("page", "ask()");
        scene.settle();
        // The pointer still rests where the last button was, but that doesn't make this click
        // count: the time runs anew for each dialog. The click after 600 ms brings the answers
        // from 1 to 2.
        scene.click("dialogYesButton");
        QCOMPARE(scene.property("page", "answers").toInt(), 1);
        QTest::qWait(600);
        scene.click("dialogYesButton");
        QCOMPARE(scene.property("page", "answers").toInt(), 2);
    }

    void showsANoticeOnce()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            Item {
                id: page
                objectName: 'page'
                width: 400; height: 300
                function tell(text) { MessageDialogs.show(page, {type: MessageType.Error, message: text}) }
            })");
        // Each open notice has one such button, so their number is the number of notices.
        const auto notices = [&] { return scene.window().findChildren<QObject *>("dialogYesButton").size(); };
        // The second "full" repeats the notice just opened and the last one repeats an earlier
        // notice that is still open, so four calls leave two dialogs.
        for (const char *text : {"full", "full", "lost", "full"})
            scene.evaluate("page", QStringLiteral("tell('%1')").arg(text));
        QCOMPARE(notices(), 2);
        scene.click("dialogYesButton");
        QTRY_COMPARE(notices(), 1);
        scene.click("dialogYesButton");
        QTRY_COMPARE(notices(), 0);
        // Only open notices count as repeated: once "full" has been closed, it may be shown again.
        scene.evaluate("page", "tell('full')");
        QCOMPARE(notices(), 1);
    }

    // Each took seconds once.
    void readsLargeMarkupInOnePass_data()
    {
        QTest::addColumn<QString>("markup");
        // No tag here is ever closed. Looking for the end anew from each of the 150000 brackets
        // would read the rest of the text every time, and the work would grow with the square of
        // its length. Each row has 300000 characters or slightly more.
        QTest::newRow("open tags") << QStringLiteral("<a").repeated(150000);
        QTest::newRow("open quotes") << QStringLiteral("<a \"").repeated(75000);
        QTest::newRow("links") << QStringLiteral("<a href='x'>y</a>").repeated(18000);
    }

    void readsLargeMarkupInOnePass()
    {
        QFETCH(QString, markup);
        QElapsedTimer time;
        time.start();
        // The constructor alone is timed, without a call to html().
        const MessageMarkup message(markup);
        QVERIFY2(time.elapsed() < 1000, qPrintable(QString::number(time.elapsed())));
    }
};

TEST_CASE(MessageDialogTest)
#include "MessageDialogTest.moc"
