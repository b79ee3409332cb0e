/*
 * Tries the dialogs, menus and tabs as a user would, by mouse and keyboard, in scenes written as
 * QML. Many scenes collect what they hear in a string, so that one comparison checks which
 * handlers ran, how often and in what order. As popups take time to close, the tests let the scene
 * settle or wait until an item can't be found any more before they go on.
 */
#include "Presses.h"
#include "support/QmlScene.h"
#include "support/TestCase.h"

namespace {

// Each signal adds a letter to heard: a for accepted, r for rejected, c for confirmed. The given
// properties land inside the dialog, ahead of the closing braces. When closesOnConfirm is false,
// the handler sets isLoading, and the dialog stays until finish() accepts it.
QByteArray confirmation(const QByteArray &properties)
{
    return "import Ostrane.Widgets\n"
           "Item { id: root; width: 600; height: 400; property string heard; function finish() { dialog.accept() }\n"
           "  ConfirmationDialog { id: dialog; objectName: 'stop'; title: 'Stop?'; subtitle: 'Nobody can connect "
           "then.'\n"
           "    visible: true; confirmText: 'Stop'\n"
           "    onAccepted: root.heard += 'a'; onRejected: root.heard += 'r'\n"
           "    onConfirmed: { root.heard += 'c'; isLoading = !closesOnConfirm } "
        + properties + " } }";
}

} // namespace

class DialogTest : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase() { windowHost(); }

    // Confirming is heard before the dialog is accepted, hence "ca"; cancelling gives "r" alone.
    void confirms_data()
    {
        QTest::addColumn<QString>("button");
        QTest::addColumn<QString>("heard");
        QTest::newRow("yes") << "stopConfirmButton"
                             << "ca";
        QTest::newRow("no") << "stopCancelButton"
                            << "r";
    }

    void confirms()
    {
        QFETCH(QString, button);
        QmlScene scene(confirmation({}), {600, 400});
        scene.settle();
        // The Return key goes to the item with the focus, so this chooses the button that is
        // pressed.
        scene.item(button).forceActiveFocus(Qt::TabFocusReason);
        scene.key(Qt::Key_Return);
        scene.settle();
        QTEST(scene.root()->property("heard").toString(), "heard");
        QTRY_VERIFY(!scene.find("stop"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    // The owner does its work first, and hears of one confirmation however often the button is pressed meanwhile.
    void isConfirmedOnce()
    {
        QmlScene scene(confirmation("closesOnConfirm: false"), {600, 400});
        scene.settle();
        // The first click sets isLoading through the handler, and the two after it must add no
        // further "c". Nor is there an "a" yet, because nothing has accepted the dialog.
        for (int i = 0; i < 3; ++i)
            scene.click("stopConfirmButton");
        QCOMPARE(scene.root()->property("heard").toString(), QStringLiteral("c"));
        QVERIFY(scene.find("stop"));
        // Stands for the owner having finished its work: accepting is what closes the dialog.
        QMetaObject::invokeMethod(scene.root(), "finish");
        scene.settle();
        QVERIFY(!scene.find("stop"));
    }

    // Each popup has to end in its closing brace, which the test cuts off to add a property.
    void aDoubleClickOnWhatClosesCountsOnce_data()
    {
        QTest::addColumn<QByteArray>("popup");
        QTest::addColumn<QString>("button");
        QTest::newRow("question") << QByteArray(
            "ConfirmationDialog { prefix: 'ask'; onAccepted: page.heard += 'yes ' }")
                                  << "askConfirmButton";
        QTest::newRow("message") << QByteArray("MessageDialog { onAnswered: page.heard += 'yes ' }")
                                 << "dialogYesButton";
        QTest::newRow("menu") << QByteArray("CustomMenu { CustomMenuItemButton { objectName: 'entry'; text: 'Connect'; "
                                            "onTapped: page.heard += 'yes ' } }")
                              << "entry";
    }

    // Neither the dialog, while it fades, nor what lies beneath it hears of the second click.
    void aDoubleClickOnWhatClosesCountsOnce()
    {
        QFETCH(const QByteArray, popup);
        QFETCH(const QString, button);
        // First the second click comes right after the first, then only once the button is gone,
        // when it would fall on the Clickable beneath.
        for (const bool isGone : {false, true}) {
            QmlScene scene(
                "import Ostrane.Widgets\n"
                "Item { id: page; objectName: 'page'; width: 600; height: 400; property string heard\n"
                "  Clickable { anchors.fill: parent; recorded: false; onTapped: page.heard += 'beneath ' }\n  "
                    + popup.chopped(1) + "\n visible: true } }",
                {600, 400});
            scene.settle();
            // Kept from the start, as the button can't be asked for its place once it has gone.
            const QPoint place = scene.centre(button);
            scene.clickAt(place);
            if (isGone)
                QTRY_VERIFY(!scene.find(button));
            // No longer after the first than a double click takes.
            QTest::lastMouseTimestamp -= 400;
            scene.clickAt(place);
            QCOMPARE(scene.property("page", "heard"), "yes ");
            scene.settle();
            // A click that comes later is a new one and has to reach the page, so the protection
            // mustn't outlast the double click.
            scene.clickAt(place);
            QCOMPARE(scene.property("page", "heard"), "yes beneath ");
            QCOMPARE(scene.warnings(), QStringList());
        }
    }

    // As the entries of the side bar do when another section closes.
    void aDoubleClickOnWhatMovesAwayCountsOnce()
    {
        // The entry is declared last and so lies on top. Its first click moves it to y = 100,
        // which uncovers the other Clickable at the very place that was clicked.
        QmlScene scene(R"(
            import Ostrane.Widgets
            Item {
                id: page
                objectName: 'page'
                property string heard
                Clickable { width: 200; height: 40; recorded: false; onTapped: page.heard += 'website ' }
                Clickable { id: entry; objectName: 'entry'; width: 200; height: 40; recorded: false
                    onTapped: { page.heard += 'settings '; y = 100 } }
            })");
        const QPoint place = scene.centre("entry");
        scene.clickAt(place);
        // QTest moves its mouse clock on after each click so that two clicks don't make a double
        // click; going back 400 ms brings the next one close enough to count as one.
        QTest::lastMouseTimestamp -= 400;
        scene.clickAt(place);
        QCOMPARE(scene.property("page", "heard"), "settings ");
        // Without the clock set back this is a click of its own, and it goes to what now lies
        // there.
        scene.clickAt(place);
        QCOMPARE(scene.property("page", "heard"), "settings website ");
    }

    // Who came by the keyboard sees where the keyboard is again. A pointer needs no outline.
    void givesTheFocusBackWhereItCanBeSeen()
    {
        for (const bool byKeyboard : {true, false}) {
            QmlScene scene(
                "import Ostrane.Widgets\nItem { width: 600; height: 400\n"
                "PrimaryButton { objectName: 'ask'; recorded: false; text: 'Ask'; onTapped: question.open() }\n"
                "ConfirmationDialog { id: question; objectName: 'question'; title: 'Sure?' } }",
                {600, 400});
            // Only the reason for the focus differs between the two rounds; the Space key opens
            // the dialog in both. The reason has to survive the dialog, since visualFocus is
            // compared with it at the end.
            scene.item("ask").forceActiveFocus(byKeyboard ? Qt::TabFocusReason : Qt::MouseFocusReason);
            scene.key(Qt::Key_Space);
            scene.settle();
            QVERIFY(scene.find("question"));
            scene.key(Qt::Key_Escape);
            QTRY_VERIFY(!scene.find("question"));
            QCOMPARE(scene.focused(), "ask");
            QCOMPARE(scene.property("ask", "visualFocus"), QVariant(byKeyboard));
        }
    }

    // The Tab key goes through a form before it reaches the buttons, and what is reached scrolls into view.
    void keepsItsButtonsInSight()
    {
        // Thirty fields don't fit into a window 400 high, so the last one starts out of sight
        // while the button has to be in it.
        QmlScene scene(R"(
            import QtQuick.Templates as T
            import Ostrane.Widgets
            Item {
                width: 600; height: 400
                LumoTitledAlertDialog {
                    visible: true
                    contentAreaWidth: 300
                    Repeater { model: 30; InputTextField { required property int index; objectName: 'field' + index } }
                    actions: [ PrimaryButton { objectName: 'ok'; text: 'OK' } ]
                }
            })",
                       {600, 400});
        scene.settle();
        const QRect window({}, scene.window().size());
        QVERIFY(window.contains(scene.centre("ok")));
        QVERIFY(!window.contains(scene.centre("field29")));
        // The first Tab reaches field0, so the thirtieth reaches field29 and one more the button.
        for (int i = 0; i < 30; ++i)
            scene.key(Qt::Key_Tab);
        QVERIFY(scene.item("field29").hasActiveFocus());
        // Having the focus isn't enough: the field must have scrolled up to above the button.
        QVERIFY(scene.centre("field29").y() < scene.centre("ok").y());
        scene.key(Qt::Key_Tab);
        QCOMPARE(scene.focused(), QStringLiteral("ok"));
    }

    // Also while it is as large as its window lets it be.
    void staysInTheMiddleOfAWindowThatChanges()
    {
        // The message is 13 characters repeated 100 times, 1300 in all, enough to press against
        // the limits of a small window.
        QmlScene scene(R"(
            import Ostrane.Widgets
            Item {
                id: page
                anchors.fill: parent
                MessageDialog { objectName: 'notice'; parent: page; visible: true; message: 'A long text. '.repeat(100) }
            })",
                       {600, 500});
        scene.settle();
        // The sizes go down and up in turn, so that both shrinking and growing are tried.
        for (const QSize size : {QSize(300, 200), QSize(900, 700), QSize(250, 150), QSize(600, 199)}) {
            scene.window().resize(size);
            scene.settle();
            // The middle of a QRect is in whole pixels, (149, 99) for 300 by 200, so a few pixels
            // of difference are allowed.
            const QPoint off = scene.centre("notice") - QRect({}, size).center();
            QVERIFY2(off.manhattanLength() < 4, qPrintable(QStringLiteral("%1, %2").arg(off.x()).arg(off.y())));
        }
        QCOMPARE(scene.warnings(), QStringList());
    }

    void opensADialogByOneCall()
    {
        // The object given to Dialogs.open() carries plain properties, one that the component
        // declares itself, and a handler for a signal.
        QmlScene scene(R"(
            import Ostrane.LumoTheme
            import Ostrane.Widgets
            Item {
                id: page
                objectName: 'page'
                property string heard
                width: 400; height: 300
                Component {
                    id: question
                    ConfirmationDialog { objectName: 'question'; property string device }
                }
                PrimaryButton {
                    objectName: 'delete'; text: 'Delete'
                    onTapped: Dialogs.open(question, {device: 'Lab', title: 'Delete?', onAccepted: () => page.heard = 'yes'})
                }
            })");
        scene.item("delete").forceActiveFocus(Qt::TabFocusReason);
        scene.key(Qt::Key_Space);
        scene.settle();
        QCOMPARE(scene.property("questionTitle", "text"), "Delete?");
        scene.click("questionConfirmButton");
        QTRY_VERIFY(!scene.find("questionTitle"));
        QCOMPARE(scene.property("page", "heard"), "yes");
        // The focus has to return to the button that opened the dialog.
        QCOMPARE(scene.focused(), "delete");
        QCOMPARE(scene.warnings(), QStringList());
    }

    void showsPagesByTheirTabs()
    {
        // A tab is clicked by the key of its page. The middle page is disabled, so the arrow keys
        // have to pass over it.
        QmlScene scene(R"(
            import Ostrane.Widgets
            TabbedPages {
                width: 400; height: 200
                TabPage { key: 'queue'; text: 'Queue'; InputTextField { objectName: 'typed' } }
                TabPage { key: 'off'; text: 'Off'; enabled: false; Item { objectName: 'never' } }
                TabPage { key: 'history'; text: 'History'; Item { objectName: 'done'; width: 9; height: 9 } }
            })");
        scene.click("typed");
        scene.type("kept");
        // Asked of the object tree, which would hold a hidden item too: a page isn't made before
        // its tab is first chosen.
        QVERIFY(!scene.root()->findChild<QObject *>("done"));
        scene.click("history");
        QVERIFY(scene.find("done") && !scene.find("typed"));
        scene.item("history").forceActiveFocus(Qt::TabFocusReason);
        // From the history one step left is the queue, because the page between them is disabled.
        // Moving there also shows that page again.
        scene.key(Qt::Key_Left);
        QCOMPARE(scene.focused(), "queue");
        // The text typed before has outlived the change of pages, so a page that is left is hidden
        // and not made anew.
        QCOMPARE(scene.property("typed", "text"), "kept");
        // From the chosen tab the Tab key goes into its page, not on to the next tab.
        scene.key(Qt::Key_Tab);
        QCOMPARE(scene.focused(), "typedTextField");
        QCOMPARE(scene.warnings(), QStringList());
    }
};

TEST_CASE(DialogTest)
#include "DialogTest.moc"
