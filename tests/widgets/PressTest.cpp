/*
 * Clicks, taps and keys go to buttons, checkboxes, switches and radio tiles in small scenes, whose
 * root items count or list the signals they hear. The tests compare that with recordedPresses(),
 * the separate record of named presses. Reading the record empties it, so init() reads it to start
 * each test clean, and a second reading within a test shows only what came since the first.
 */
#include "Presses.h"
#include "support/QmlScene.h"
#include "support/TestCase.h"

#include <QClipboard>
#include <QGuiApplication>

class PressTest : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase() { windowHost(); }
    void init() { recordedPresses(); }

    // An application's button acts once a second, and a press that comes too soon leaves no trace.
    void dropsHastyPresses()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            Column {
                id: root
                objectName: 'root'
                property int presses
                PrimaryButton { objectName: 'primary'; eventName: 'signOutButton'; text: 'One'; onTapped: ++root.presses }
                AlternativeButton { objectName: 'alternative'; text: 'Two'; onTapped: ++root.presses }
                PrimaryButton { objectName: 'busy'; text: 'Three'; isLoading: true; onTapped: ++root.presses }
                PrimaryButton { objectName: 'off'; text: 'Four'; enabled: false; onTapped: ++root.presses }
                CancelButton { objectName: 'cancel'; text: 'Five'; onTapped: ++root.presses }
            })",
                       {400, 400});
        // Clicks twice in quick succession and returns how many of the two got through, whatever
        // the count was before.
        const auto presses = [&](const QString &name) {
            const int before = scene.property("root", "presses").toInt();
            scene.click(name);
            scene.click(name);
            return scene.property("root", "presses").toInt() - before;
        };
        QCOMPARE(presses("primary"), 1);
        QCOMPARE(presses("alternative"), 1);
        QCOMPARE(presses("busy"), 0);
        QCOMPARE(presses("off"), 0);
        // A press is recorded under the eventName or, without one, the object name. The dropped
        // second clicks and the buttons that are busy or off leave nothing.
        QCOMPARE(recordedPresses(), QStringList({"signOutButton", "alternative"}));
        // A cancel button has no such limit, so both clicks count.
        QCOMPARE(presses("cancel"), 2);
        scene.doubleClick("cancel");
        // One each from the first two buttons, two from the clicks on cancel and two from the
        // double click make 6. The empty record below shows that cancel isn't recorded.
        QCOMPARE(scene.property("root", "presses").toInt(), 6);
        QCOMPARE(recordedPresses(), QStringList());
        QCOMPARE(scene.warnings(), QStringList());
    }

    void clickable()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            Column {
                id: root
                objectName: 'root'
                property string heard
                Clickable { objectName: 'scope'; eventName: 'scopeItem'; doubleTappable: true; width: 200; height: 40
                    onTapped: root.heard += 't'; onDoubleTapped: root.heard += 'd' }
                Clickable { objectName: 'every'; recorded: false; width: 200; height: 40; onTapped: root.heard += 'e' }
                Clickable { objectName: 'off'; enabled: false; width: 200; height: 40; onTapped: root.heard += 'x' }
            })");
        // The first click is reported as a tap at once, without waiting to see whether a second
        // follows, so a double click gives "t" and then "d".
        scene.doubleClick("scope");
        // Where a double click means nothing, it is two clicks.
        scene.doubleClick("every");
        scene.click("off");
        QCOMPARE(scene.property("root", "heard").toString(), QStringLiteral("tdee"));
        // The double tap gets a name of its own, and "every" is missing because it sets recorded
        // to false.
        QCOMPARE(recordedPresses(), QStringList({"scopeItem", "scopeItem-onDoubleTap"}));
    }

    void copies()
    {
        QmlScene scene(
            "import Ostrane.Widgets\n CopyIconButton { objectName: 'copy'; copiedText: '483 920'; text: 'Copy' }");
        // A known text beforehand, so that what is found afterwards must come from the click.
        QGuiApplication::clipboard()->setText("before");
        scene.click("copy");
        QCOMPARE(QGuiApplication::clipboard()->text(), QStringLiteral("483 920"));
        QVERIFY(scene.property("copy", "copied").toBool());
        // The mark for a finished copy goes away by itself, within 2.5 seconds.
        QTRY_VERIFY_WITH_TIMEOUT(!scene.property("copy", "copied").toBool(), 2500);
    }

    // They show their owner's value and ask for the other.
    void choicesAskTheirOwner()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            Column {
                id: root
                objectName: 'root'
                property var heard: []
                CustomSwitch { objectName: 'switch'; onToggled: root.heard = root.heard.concat('switched') }
                CheckboxWithText { objectName: 'box'; text: 'Clear'; value: true; onChanged: value => root.heard = root.heard.concat(value) }
                CheckboxWithText { objectName: 'mixed'; text: 'Some'; value: undefined; onChanged: value => root.heard = root.heard.concat(value) }
                CheckboxWithText { objectName: 'off'; text: 'Off'; enabled: false; onChanged: value => root.heard = root.heard.concat(value) }
                LumoRadioListTile { objectName: 'radio'; width: 200; text: 'No proxy'; value: 1; groupValue: 0; onChosen: root.heard = root.heard.concat('radio') }
            })",
                       {400, 400});
        scene.click("switch");
        // This click lands on the box at the left edge and the next one further right, on the
        // label; both have to work.
        scene.clickAt(scene.item("box").mapToScene(QPointF(10, 16)).toPoint());
        scene.clickAt(scene.item("mixed").mapToScene(QPointF(60, 16)).toPoint());
        scene.click("off");
        scene.click("radio");
        // A box that is on asks for false, and so does one whose value is undefined. The box that
        // is off asks for nothing.
        QCOMPARE(scene.property("root", "heard").toList(), QVariantList({"switched", false, false, "radio"}));
        // The box is recorded with the value it asks for, hence boxOff. The mixed box and the
        // radio tile leave no record.
        QCOMPARE(recordedPresses(), QStringList({"switch", "boxOff"}));
        // Nobody changed the value in answer to the signal, so the switch must still show the old
        // one.
        QCOMPARE(scene.property("switch", "value").toBool(), false);
        QCOMPARE(scene.warnings(), QStringList());
    }

    void whatIsOffDoesntLightUp_data()
    {
        QTest::addColumn<QByteArray>("control");
        // The QML of each control is also the name of its row. Each has exactly one opening brace,
        // where the test puts in further properties.
        for (const char *control :
             {"PrimaryButton { text: 'Go' }", "CancelButton { text: 'Go' }", "LumoFilledButton { text: 'Go' }",
              "LumoOutlinedButton { text: 'Go' }", "LumoTextButton { text: 'Go' }",
              "LumoIconButton { icon.name: 'close' }", "LumoSquareOutlineIconButton { icon.name: 'close' }",
              "LumoMenuItemButton { text: 'Go' }", "LumoRadio { }", "LumoRadioListTile { text: 'Go' }",
              "LumoSwitch { }", "CustomSwitch { }", "LumoCheckbox { }", "CheckboxWithText { text: 'Go' }",
              "CopyIconButton { }", "CustomMenuItemButton { text: 'Go' }", "DropDownMenu { text: 'Go' }",
              "Chip { text: 'Go' }"})
            QTest::newRow(control) << QByteArray(control);
    }
    void whatIsOffDoesntLightUp()
    {
        QFETCH(QByteArray, control);
        control.replace("{", "{ objectName: 'off'; enabled: false; x: 20; y: 20; ");
        QmlScene scene("import Ostrane.LumoTheme\nimport Ostrane.Widgets\nItem { width: 300; height: 100\n" + control
                       + " }");
        // The two pictures are of the whole scene, so a change of colour, outline or shadow on
        // hovering fails the comparison.
        const QImage before = scene.picture();
        scene.hover("off");
        QCOMPARE(scene.picture(), before);
    }

    void radioButtonsAreChosenByArrows()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            Column {
                id: proxy
                objectName: 'proxy'
                property int type
                LumoRadioListTile { objectName: 'none'; width: 200; value: 0; groupValue: proxy.type; onChosen: proxy.type = value }
                LumoRadioListTile { width: 200; value: 1; groupValue: proxy.type; enabled: false; onChosen: proxy.type = value }
                LumoRadioListTile { objectName: 'manual'; width: 200; value: 2; groupValue: proxy.type; onChosen: proxy.type = value }
            })");
        scene.item("none").forceActiveFocus(Qt::TabFocusReason);
        // The tile in between is disabled, so the arrow goes from 0 straight to 2 and takes the
        // focus along.
        scene.key(Qt::Key_Down);
        QCOMPARE(scene.property("proxy", "type").toInt(), 2);
        QCOMPARE(scene.focused(), "manual");
        // From the last tile the choice wraps round to the first, again past the disabled one.
        scene.key(Qt::Key_Right);
        QCOMPARE(scene.property("proxy", "type").toInt(), 0);
    }

    void quickTapsAreTwo()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            Clickable { objectName: 'next'; property int taps; width: 50; height: 50; recorded: false; onTapped: ++taps })");
        // Two touches in a row must not be merged into a double tap, or the second would be lost.
        scene.touch("next");
        scene.touch("next");
        QCOMPARE(scene.property("next", "taps").toInt(), 2);
    }
};

TEST_CASE(PressTest)
#include "PressTest.moc"
