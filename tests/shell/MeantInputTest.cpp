/*
 * Sends keys, clicks and pointer moves into small QML windows and checks which of them get through
 * just after the window has moved the keyboard focus or changed what lies under the pointer. The
 * tests build a page with scene(), change it with evaluate(), send input, and then read a field's
 * text or the page's `heard` string, where handlers note what reached them. The measure is
 * MeantInput::readingTime, 500 ms during a test: a wait of 600 ms lies past it, one of 300 ms
 * within it. Input meant to come too early must therefore follow the change without a pause.
 */
#include "shell/window/MeantInput.h"
#include "support/QmlScene.h"
#include "support/TestCase.h"

#include <QInputMethodEvent>

using namespace std::chrono_literals;

namespace {

// `hurry()` is what the window does by itself.
QmlScene scene(const QByteArray &content)
{
    // The extra QML goes in before page's closing brace, so it can use the ids page, here and
    // there and the inline Button type. The buttons take the focus by Tab but not by a click, so
    // clicking one doesn't in itself move the keyboard.
    return QmlScene(
        "import QtQuick.Templates as T\n"
        "Item { id: page; objectName: 'page'; width: 400; height: 300; property string heard\n"
        "  TextInput { id: here; objectName: 'here'; width: 100; height: 20; focus: true }\n"
        "  TextInput { id: there; objectName: 'there'; y: 40; width: 100; height: 20\n"
        "    onAccepted: page.heard += 'accepted ' }\n"
        "  component Button: T.Button { width: 100; height: 40; hoverEnabled: true; focusPolicy: Qt.TabFocus\n"
        "    onClicked: page.heard += objectName + ' ' }\n"
        + content + "\n}");
}

// Handlers append a word and a space, so one comparison checks what arrived, in which order and
// how often. The trailing space belongs to the expected value.
QString heard(const QmlScene &scene)
{
    return scene.property("page", "heard").toString();
}

} // namespace

class MeantInputTest : public QObject
{
    Q_OBJECT

private slots:
    // Qt Test runs init() and cleanup() around each test function and each data row. The value is
    // static, so without the reset 500 ms would stay in force for whatever runs next in the same
    // process.
    void init() { MeantInput::readingTime = 500ms; }
    void cleanup() { MeantInput::readingTime = 0ms; }

    void theRestOfATextReachesNothingElse()
    {
        QmlScene window = scene({});
        QTest::qWait(600);
        window.type("gehe");
        window.evaluate("page", "there.forceActiveFocus()");
        // Fifteen characters at 100 ms each take 1.5 s, three times the reading time. None may
        // arrive, so a running text has to be held until it pauses, not just for 500 ms after the
        // focus has moved.
        for (const char letter : QByteArray("im, said slowly")) {
            window.type(QString(QLatin1Char(letter)));
            QTest::qWait(100);
        }
        // An input method hands over whole words.
        window.enter("there", "word");
        // This Return belongs to the held text. The single "accepted " checked below comes from
        // the Return after "new".
        window.key(Qt::Key_Return);
        QCOMPARE(window.property("there", "text"), "");
        QTest::qWait(600);
        window.type("new");
        window.key(Qt::Key_Return);
        QCOMPARE(window.property("there", "text"), "new");
        QCOMPARE(window.property("here", "text"), "gehe");
        QCOMPARE(heard(window), "accepted ");

        // Back where the typing was, it goes on.
        window.type("er");
        // The focus leaves and returns with no key in between, so "!" follows "newer" without any
        // pause.
        window.evaluate("page", "here.forceActiveFocus()");
        window.evaluate("page", "there.forceActiveFocus()");
        window.type("!");
        QCOMPARE(window.property("there", "text"), "newer!");
    }

    // Qt finishes the word that is being put together just before the keyboard moves.
    void anUnfinishedWordStaysWhereItWasBegun()
    {
        QmlScene window = scene({});
        QTest::qWait(2100);
        // An event with only a preedit string shows "ni" as unfinished text without storing it in
        // the field. The enter() that follows completes the word, and it has to land in `here`
        // before the focus moves.
        QInputMethodEvent unfinished(QStringLiteral("ni"), {});
        QCoreApplication::sendEvent(&window.item("here"), &unfinished);
        window.enter("here", "ni");
        window.evaluate("page", "there.forceActiveFocus()");
        // These come right after the move and count as the rest of what was begun in `here`. They
        // are dropped, not sent back there: `here` keeps just "ni".
        window.enter("there", "hao");
        window.key(Qt::Key_Return);
        QCOMPARE(window.property("here", "text"), "ni");
        QCOMPARE(window.property("there", "text"), "");
        QCOMPARE(heard(window), "");
    }

    void whatTakesTheKeyboardLeavesTimeToLook()
    {
        QmlScene window = scene("Shortcut { sequence: 'Ctrl+D'; onActivated: page.heard += 'shortcut ' }");
        QTest::qWait(2100);
        window.evaluate("page", "there.forceActiveFocus()");
        // Nothing was being typed before the focus moved, yet a letter, a Return and a shortcut
        // sent at once are all held.
        window.type("a");
        window.key(Qt::Key_Return);
        window.key(Qt::Key_D, Qt::ControlModifier);
        QTest::qWait(300);
        window.key(Qt::Key_Return);
        QCOMPARE(heard(window), "");
        // About 300 ms after the move a letter already arrives, while the Return sent just before
        // it is still held. Text has the shorter wait of the two.
        window.type("b");
        QCOMPARE(window.property("there", "text"), "b");
        // This makes about 600 ms since the focus moved. The Return held halfway must not start
        // the time anew, or the shortcut and the Return below, only 300 ms after it, would be held
        // as well.
        QTest::qWait(300);
        window.key(Qt::Key_D, Qt::ControlModifier);
        window.key(Qt::Key_Return);
        QCOMPARE(heard(window), "shortcut accepted ");
    }

    // However late it comes.
    void whatPeopleHaveAskedForTakesAllAtOnce()
    {
        for (const bool byKey : {true, false}) {
            // The onClicked of the Button type and this one both run, so "open " is noted and the
            // timer starts. Its 800 ms outlast the reading time, so the request has to be
            // remembered until the focus really moves.
            QmlScene window = scene("Button { objectName: 'open'; x: 200\n"
                                    "  onClicked: later.start()\n"
                                    "  Keys.onReturnPressed: clicked()\n"
                                    "  Timer { id: later; interval: 800; onTriggered: there.forceActiveFocus() } }");
            QTest::qWait(600);
            if (byKey) {
                window.key(Qt::Key_Tab);
                window.key(Qt::Key_Return);
            } else {
                window.hover("open");
                window.click("open");
            }
            QTRY_COMPARE(window.focused(), "there");
            window.type("now");
            window.key(Qt::Key_Return);
            QCOMPARE(window.property("there", "text"), "now");
            QCOMPARE(heard(window), "open accepted ");
        }
    }

    // A press or an Enter on the remote desktop is no reason for a prompt of this window.
    void nothingIsAskedForOnAnotherComputer()
    {
        QmlScene window = scene(
            "TextInput { objectName: 'desktop'; y: 100; width: 99; height: 20; property bool leadsElsewhere: true }");
        QTest::qWait(600);
        window.evaluate("desktop", "forceActiveFocus()");
        QTest::qWait(600);
        // "ls" and its Return go to the field marked leadsElsewhere. Unlike a Return on a button
        // of this window, that one gives no leave for the focus move that follows, so "cd" and its
        // Return are held.
        window.type("ls");
        window.key(Qt::Key_Return);
        window.evaluate("page", "there.forceActiveFocus()");
        window.type("cd");
        window.key(Qt::Key_Return);
        QCOMPARE(window.property("there", "text"), "");
        QCOMPARE(heard(window), "");
    }

    void whatComesUnderThePointerIsntPressed()
    {
        QmlScene window = scene("Button { id: keep; objectName: 'keep'; x: 200 }\n"
                                "Button { id: remove; objectName: 'remove'; x: 200; y: 100 }");
        // The point is taken once, (250, 20) in the middle of `keep`, and stays the same while the
        // buttons change places beneath it.
        const QPoint place = window.centre("keep");
        window.hover("keep");
        QTest::qWait(300);
        window.evaluate("page", "keep.y = 200");
        window.evaluate("page", "remove.y = 0");
        window.settle();
        window.clickAt(place);
        QCOMPARE(heard(window), "");
        {
            // No person makes this one.
            const MeantInput::Automation automation;
            // While `automation` lives, a click goes through without the wait. The braces end its
            // life before the next check, which has to wait out the reading time again.
            window.clickAt(place);
            QCOMPARE(heard(window), "remove ");
        }
        QTest::qWait(600);
        window.clickAt(place);
        QCOMPARE(heard(window), "remove remove ");

        // A press ends the pointer's way, so that what moves there because of it hasn't come with the pointer.
        window.evaluate("page",
                        "remove.y = 100; keep.y = 0; keep.clicked.connect(() => { keep.y = 200; remove.y = 0 })");
        window.settle();
        window.hover("remove");
        window.click("keep");
        // The 450 ms below keep the two clicks from being a double click, but they would use up
        // nearly all of the usual 500 ms. With 5 s the second click is sure to fall within the
        // reading time.
        MeantInput::readingTime = 5s;
        // No double click any more.
        QTest::qWait(450);
        window.clickAt(place);
        QCOMPARE(heard(window), "remove remove keep ");
        MeantInput::readingTime = 500ms;

        // Whoever goes elsewhere meanwhile knows what is there.
        window.evaluate("page", "remove.y = 100");
        window.evaluate("page", "keep.y = 0");
        window.settle();
        // The page has just changed here too, but now the pointer itself travels to `remove` at y
        // 100, so the click needs no wait.
        window.hover("remove");
        window.click("remove");
        QCOMPARE(heard(window), "remove remove keep remove ");
    }

    // What the window does with the keyboard while it is behind, or on coming back, is as old as what could be seen.
    void whoeverComesBackGoesOnAtOnce_data()
    {
        // The columns are three moments at which the focus can move: 700 ms before the window is
        // activated again, during the activation, and immediately before it. `arrives` tells what
        // gets through of a Return and a click sent straight afterwards.
        QTest::addColumn<QString>("longBefore");
        QTest::addColumn<QString>("onComingBack");
        QTest::addColumn<QString>("justBefore");
        QTest::addColumn<QString>("arrives");
        const QString move = "there.forceActiveFocus(); there.width = 90";
        QTest::newRow("seen for long") << move << ""
                                       << ""
                                       << "accepted go ";
        QTest::newRow("given back") << ""
                                    << "Qt.callLater(() => there.forceActiveFocus())"
                                    << ""
                                    << "accepted go ";
        // The focus moves while the window is still behind and comes forward at once, so there was
        // no time to see the change. Both the Return and the click are held.
        QTest::newRow("raised for it") << ""
                                       << "" << move << "";
    }

    void whoeverComesBackGoesOnAtOnce()
    {
        QFETCH(QString, longBefore);
        QFETCH(QString, onComingBack);
        QFETCH(QString, justBefore);
        QFETCH(QString, arrives);
        QmlScene window = scene("Button { objectName: 'go'; x: 200 }");
        QWindow other;
        other.show();
        other.requestActivate();
        // The page may only be changed once the window has really lost the activation, or the rows
        // would test a window in front.
        QTRY_VERIFY(!window.window().isActive());
        window.hover("go");
        window.evaluate("page", longBefore);
        QTest::qWait(700);
        // `other` is the context object and, being declared after `window`, is destroyed first.
        // That cuts the connection before the window is taken down, when a focus change could
        // still run the lambda.
        connect(&window.window(), &QQuickWindow::activeFocusItemChanged, &other,
                [&] { window.evaluate("page", onComingBack); });
        window.evaluate("page", justBefore);
        window.window().requestActivate();
        QTRY_COMPARE(window.focused(), "there");
        window.key(Qt::Key_Return);
        window.click("go");
        QCOMPARE(heard(window), arrives);
    }

    void theOtherComputerIsOneHolder()
    {
        QmlScene window = scene("Loader { id: desktop; focus: true; sourceComponent: TextInput {\n"
                                "  objectName: 'desktop'; focus: true; property bool leadsElsewhere: true } }");
        window.evaluate("desktop", "forceActiveFocus()");
        QTest::qWait(600);
        window.type("the quick");
        // The Loader destroys its TextInput and builds a new, empty one. Both are marked
        // leadsElsewhere, so the typing counts as going on in the same place. The new field holds
        // just "brown fox", as "the quick" went with the old one.
        window.evaluate("page", "desktop.active = false; desktop.active = true");
        window.type("brown fox");
        QCOMPARE(window.property("desktop", "text"), "brown fox");
    }

    // Neither the Enter of long ago nor the typing that the first click has ended.
    void whatWasBeforeAPressCostsNothing()
    {
        QmlScene window = scene("FocusScope { TextInput { objectName: 'search'; y: 100; width: 99; height: 20 } }\n"
                                "Button { objectName: 'row'; x: 200; onDoubleClicked: page.heard += 'twice ' }");
        QTest::qWait(600);
        window.key(Qt::Key_Return);
        window.hover("there");
        window.click("there");
        window.key(Qt::Key_Return);
        window.hover("search");
        window.click("search");
        // The first press of the double click ends the typing in `search`, so the focus changes
        // between the two presses. The second press must still arrive: "row twice " is one clicked
        // and one doubleClicked.
        window.hover("row");
        window.doubleClick("row");
        QCOMPARE(heard(window), "accepted row twice ");
    }

    // A field of ours lets go of the keyboard only after the click that has ended the typing.
    void aSecondClickIsHeldBackOnlyForAFieldThatTheFirstHasOpened()
    {
        for (const bool isField : {false, true}) {
            QmlScene window = scene("Item { id: list; objectName: 'list' }\n"
                                    "Button { objectName: 'row'; x: 200; onDoubleClicked: page.heard += 'twice ' }");
            QTest::qWait(600);
            // The first click moves the focus in both rounds, and only the target differs. When it
            // is a text field, the second press is held and "row " remains; when it is a plain
            // Item, "twice " follows.
            window.evaluate("row",
                            isField ? "clicked.connect(() => there.forceActiveFocus())"
                                    : "clicked.connect(() => list.forceActiveFocus())");
            window.hover("row");
            window.doubleClick("row");
            QCOMPARE(heard(window), isField ? "row " : "row twice ");
        }
    }

    // Qt hears of the pointer's new place in the window only with the press.
    void aWindowThatHasMovedTakesTheFirstPress()
    {
        QmlScene window = scene("Button { objectName: 'before'; x: 200 }\n"
                                "Button { objectName: 'after'; x: 200; y: 100 }");
        // All events share this one screen position, while the position inside the window goes
        // from (250, 20) to (250, 120). That is how it looks when the window moves up by 100
        // beneath a resting pointer.
        const QPoint onScreen = window.window().mapToGlobal(window.centre("before"));
        const auto send = [&](QEvent::Type type, const char *over, Qt::MouseButton button, Qt::MouseButtons held) {
            QMouseEvent event(type, window.centre(over), onScreen, button, held, Qt::NoModifier);
            event.setTimestamp(5000);
            QCoreApplication::sendEvent(&window.window(), &event);
        };
        send(QEvent::MouseMove, "before", Qt::NoButton, {});
        QTest::qWait(2100);
        send(QEvent::MouseMove, "after", Qt::NoButton, {});
        send(QEvent::MouseButtonPress, "after", Qt::LeftButton, Qt::LeftButton);
        send(QEvent::MouseButtonRelease, "after", Qt::LeftButton, {});
        QCOMPARE(heard(window), "after ");
    }

    void whatTheWheelBringsCanBePressedAtOnce()
    {
        // One wheel step lifts the column by 40, the height of a button, so `second` lands at the
        // point where `first` was. The person's own wheel has brought it there, so the click needs
        // no wait.
        QmlScene window = scene("Column { x: 200; WheelHandler { onWheel: parent.y -= 40 }\n"
                                "  Button { objectName: 'first' } Button { objectName: 'second' } }");
        const QPoint place = window.centre("first");
        window.hover("first");
        QTest::qWait(1100);
        QWheelEvent step(place, window.window().mapToGlobal(place), {}, {0, -120}, Qt::NoButton, Qt::NoModifier,
                         Qt::NoScrollPhase, false);
        QCoreApplication::sendEvent(&window.window(), &step);
        window.settle();
        window.clickAt(place);
        QCOMPARE(heard(window), "second ");
    }

    void whatAKeyUncoversTakesAllAtOnce()
    {
        QmlScene window =
            scene("Button { objectName: 'below'; x: 200 }\n"
                  "T.Popup { id: question; modal: true; focus: true; width: 99; height: 99\n"
                  "  contentItem: Item { objectName: 'question'; focus: true }\n"
                  "  exit: Transition { NumberAnimation { property: 'opacity'; to: 0; duration: 100 } } }");
        window.hover("below");
        window.evaluate("page", "question.open()");
        QTest::qWait(600);
        // Escape closes the popup under its default close policy. The exit transition takes 100
        // ms, so the text sent 20 ms later still meets the fading popup.
        window.key(Qt::Key_Escape);
        QTest::qWait(20);
        window.type("while it fades");
        QTRY_COMPARE(window.focused(), "here");
        // The text typed during the fade must neither turn up in `here` nor count as a running
        // text that holds back this one, which follows without a pause.
        window.type("and after");
        QCOMPARE(window.property("here", "text"), "and after");
        window.settle();
        window.click("below");
        QCOMPARE(heard(window), "below ");
    }

    void theSecondEnterIsntForWhatTheFirstHasLeft()
    {
        QmlScene window =
            scene("T.Popup { id: question; objectName: 'question'; visible: true; focus: true; width: 99; height: 99\n"
                  "  contentItem: Item { focus: true; Keys.onReturnPressed: question.close() } }");
        QTest::qWait(600);
        // This only marks `there` as the field that gets the keyboard once the popup lets go.
        // Until the first Return closes the popup, the focus stays inside it.
        window.evaluate("page", "there.focus = true");
        window.key(Qt::Key_Return);
        QTRY_COMPARE(window.focused(), "there");
        window.key(Qt::Key_Return);
        QCOMPARE(heard(window), "");
        QTest::qWait(600);
        window.key(Qt::Key_Return);
        QCOMPARE(heard(window), "accepted ");
    }

    void theSecondEscapeEndsNothingOnAnotherComputer()
    {
        QmlScene window = scene("Item { id: chat; Keys.onEscapePressed: desktop.forceActiveFocus() }\n"
                                "Item { id: desktop; property bool leadsElsewhere: true\n"
                                "  Keys.onEscapePressed: page.heard += 'escape ' }");
        window.evaluate("page", "chat.forceActiveFocus()");
        // In the first round the first Escape moves the focus from chat to desktop and the second
        // is held, so nothing is noted. The second round starts on the desktop after 600 ms, and
        // both Escapes arrive.
        for (const char *arrived : {"", "escape escape "}) {
            QTest::qWait(600);
            window.key(Qt::Key_Escape);
            window.key(Qt::Key_Escape);
            QCOMPARE(heard(window), arrived);
        }
    }

    // As X11 tells it on a busy machine.
    void aKeyThatIsHeldSaysSo()
    {
        QmlScene window = scene("Item { objectName: 'files'; Keys.onPressed: event => page.heard += event.isAutoRepeat "
                                "? 'held ' : 'pressed '\n"
                                "  property bool leadsElsewhere: false }");
        // `now` feeds only the timestamps. The events follow each other without real waiting, so
        // the pauses exist just in these numbers.
        quint64 now = 1000;
        const auto send = [&](QEvent::Type type) {
            QKeyEvent key(type, Qt::Key_Backspace, Qt::NoModifier);
            key.setTimestamp(now);
            QCoreApplication::sendEvent(&window.window(), &key);
        };
        for (const bool leadsElsewhere : {false, true}) {
            window.item("page").setProperty("heard", QString());
            window.item("files").setProperty("leadsElsewhere", leadsElsewhere);
            window.evaluate("files", "forceActiveFocus()");
            QTest::qWait(600);
            send(QEvent::KeyPress);
            // Each release is followed by a press with the same timestamp, in the first round at
            // 1600, 1640 and 1680, and these presses must arrive marked as repeats. The last
            // release at 1720 and press at 1721 differ by 1 ms, which makes a new press.
            for (const int pause : {600, 40, 40}) {
                now += pause;
                send(QEvent::KeyRelease);
                send(QEvent::KeyPress);
            }
            now += 40;
            send(QEvent::KeyRelease);
            now += 1;
            send(QEvent::KeyPress);
            // An item that leads elsewhere gets all five presses unmarked, even those with equal
            // timestamps.
            QCOMPARE(heard(window),
                     leadsElsewhere ? "pressed pressed pressed pressed pressed " : "pressed held held held pressed ");
        }
    }

    void aPressElsewhereEndsTheTyping()
    {
        QmlScene window =
            scene("Button { objectName: 'other'; x: 200 }\n"
                  "Item { id: area; x: 200; y: 100; width: 100; height: 40; Button { objectName: 'own' } }\n"
                  "TextInput { objectName: 'form'; y: 100; width: 100; height: 20; property Item typingArea: area }");
        QTest::qWait(600);
        // A click on `own` takes the keyboard from `here` but not from `form`, whose typingArea
        // names the item that holds this button.
        for (const char *field : {"here", "form"}) {
            window.hover(field);
            window.click(field);
            window.hover("own");
            window.click("own");
            QCOMPARE(window.focused() == field, QLatin1StringView(field) == "form");
        }
        window.hover("other");
        window.click("other");
        QVERIFY(window.focused() != "form");
    }

    // A dialog that opens below another one, or something on the page.
    void theKeyboardStaysWithWhatLiesInFront()
    {
        QmlScene window = scene("component Question: T.Popup { modal: true; focus: true; width: 99; height: 99\n"
                                "  property alias name: input.objectName\n"
                                "  contentItem: TextInput { id: input; focus: true } }\n"
                                "Question { id: below; name: 'below' }\n"
                                "Question { id: front; name: 'front'; z: 1; visible: true }");
        QTRY_COMPARE(window.focused(), "front");
        QTest::qWait(600);
        window.type("sec");
        // Both calls ask for the keyboard while `front`, with z 1, lies on top: one opens a dialog
        // below it, the other picks a field on the page. "ret" must still complete "sec" in
        // `front`.
        window.evaluate("page", "below.open()");
        window.evaluate("page", "there.forceActiveFocus()");
        window.settle();
        window.type("ret");
        QCOMPARE(window.property("front", "text"), "secret");
        // `below` has stayed open meanwhile, so it gets the focus now, ahead of `there` on the
        // page.
        window.evaluate("page", "front.close()");
        QTRY_COMPARE(window.focused(), "below");
    }
};

// The class stands in a source file, so moc's output for its Q_OBJECT is included after it.
TEST_CASE(MeantInputTest)
#include "MeantInputTest.moc"
