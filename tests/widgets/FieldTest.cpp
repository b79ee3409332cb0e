/*
 * Drives text fields, buttons and an editable label in small QML scenes and checks what a person
 * would see, type and hand over. A test builds its scene from a QML string, sends clicks and keys
 * through QmlScene, then reads properties back by object name. What a control reports is collected
 * in a list on the scene's root, so both the text and the number of reports can be compared. The
 * theme, the clipboard and the recorded presses outlive a single scene, which is why the theme is
 * set back and old presses are dropped before counting. The two functions at the top measure
 * contrast for the test that reads pixels.
 */
#include "Presses.h"
#include "support/QmlScene.h"
#include "support/TestCase.h"

#include "lumo_theme/theme/OstrDazozevAppTheme.h"
#include "platform/window/WindowAdaptor.h"

#include <QClipboard>
#include <QGuiApplication>

#include <cmath>
#include <functional>

namespace {

// How bright a colour is to people, and how far two are apart: 1 for the same, 21 for black on white.
double brightness(QRgb colour)
{
    // Undoes the gamma curve of one channel, since the weights below hold for linear light. Dark
    // values take the straight part: 10 / 255 is 0.0392 and is divided by 12.92, while 11 / 255 is
    // 0.0431 and goes through the power.
    const auto part = [](int value) {
        const double share = value / 255.0;
        return share <= 0.03928 ? share / 12.92 : std::pow((share + 0.055) / 1.055, 2.4);
    };
    // The weights add up to 1, so black gives 0 and white gives 1, the range that contrast()
    // counts on.
    return 0.2126 * part(qRed(colour)) + 0.7152 * part(qGreen(colour)) + 0.0722 * part(qBlue(colour));
}

// The order of the arguments doesn't matter, as the brighter one always ends up on top of the
// fraction. White and black give 1.05 / 0.05 = 21, equal colours give 1, and the added 0.05 keeps
// the divisor above zero for black.
double contrast(QRgb one, QRgb other)
{
    // The braces matter: minmax over a list returns a pair of values. Given two plain arguments it
    // would return references to temporaries that are gone by the next line.
    const auto [darker, brighter] = std::minmax({brightness(one), brightness(other)});
    return (brighter + 0.05) / (darker + 0.05);
}

} // namespace

class FieldTest : public QObject
{
    Q_OBJECT
private slots:
    // Qt Test runs this once before the first test. The returned host isn't used here, so the call
    // is made for its effect alone.
    void initTestCase() { windowHost(); }

    // The owner's value replaces what was typed only when it changes.
    void keepsWhatIsTyped()
    {
        // The handler of the first field appends to root.lost instead of overwriting it, so a
        // second loss of focus would show up as a second entry.
        QmlScene scene(R"(
            import Ostrane.Widgets
            Column {
                id: root
                objectName: 'root'
                property string value: 'one'
                property var lost: []
                InputTextField { objectName: 'field'; value: root.value; onFocusLost: text => root.lost = root.lost.concat(text) }
                InputTextField { objectName: 'other' }
            })");
        const auto text = [&] { return scene.property("field", "text").toString(); };
        scene.click("field");
        scene.key(Qt::Key_End);
        scene.type("!");
        // The property already holds this value, so QML reports no change and the binding isn't
        // evaluated again. The typed mark has to survive.
        scene.root()->setProperty("value", "one");
        QCOMPARE(text(), QStringLiteral("one!"));
        scene.root()->setProperty("value", "two");
        // No End key is sent this time. The result \"two!\" therefore also shows that the cursor
        // stands at the end after the owner's value came in.
        scene.type("!");
        QCOMPARE(text(), QStringLiteral("two!"));
        scene.root()->setProperty("value", "three");
        QCOMPARE(text(), QStringLiteral("three"));

        scene.click("other");
        // One entry means that the focus was lost once, and it carries the text at that moment,
        // which is the owner's last value and not the typed one.
        QCOMPARE(scene.root()->property("lost").toStringList(), QStringList("three"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    // Rows are named after their QML source, so a failure names the control directly. A new row
    // needs exactly one opening brace, because the test puts its own properties after each brace
    // it finds. The word HIT is the text whose contrast is measured, as a hint, a label or a
    // caption.
    void canBeReadInBothThemes_data()
    {
        QTest::addColumn<QByteArray>("control");
        QTest::addColumn<bool>("isField");
        for (const char *field : {"InputTextField { hintText: 'HIT' }", "InputTextField { labelText: 'HIT' }",
                                  "LUMOTextArea { hintText: 'HIT' }", "LumoOutlinedTextField { hintText: 'HIT' }",
                                  "LumoOutlinedTextField { labelText: 'HIT' }"})
            QTest::newRow(field) << QByteArray(field) << true;
        for (const char *button :
             {"CancelButton { text: 'HIT' }", "AlternativeButton { text: 'HIT' }", "SecondaryButton { text: 'HIT' }",
              "SecondaryOutlineButton { text: 'HIT' }", "LumoOutlinedButton { text: 'HIT' }"})
            QTest::newRow(button) << QByteArray(button) << false;
    }
    // Draws the control in the light and then in the dark theme and measures the picture itself,
    // so what counts is the colour on the screen and not the one named in the theme. Text needs a
    // contrast of 4.5 to its ground, and the outline of a field needs 3 to the surface around it.
    void canBeReadInBothThemes()
    {
        QFETCH(QByteArray, control);
        QFETCH(const bool, isField);
        // Gives the control a name to find it by and moves it away from the corner. \"CancelButton
        // { text: 'HIT' }\" becomes \"CancelButton { objectName: 'it'; x: 20; y: 20;  text: 'HIT'
        // }\".
        control.replace("{", "{ objectName: 'it'; x: 20; y: 20; ");
        OstrDazozevAppTheme &theme = OstrDazozevAppTheme::instance();
        // The theme is one instance shared with other tests, and a failed check leaves the
        // function at once, so the light theme is brought back by a guard. It is declared before
        // the scene and thus runs after the scene is gone.
        const auto light = qScopeGuard([&] { theme.show(false); });
        QmlScene scene("import Ostrane.LumoTheme\nimport Ostrane.Widgets\n"
                       "Rectangle { width: 300; height: 140; color: Theme.colors.surfaceContainerLowest\n"
                       + control + " }");
        // Item coordinates serve as pixel positions further down, which needs the root at the
        // picture's origin and one pixel per unit. The place is measured once and used for both
        // themes.
        const QRect place = QRectF(scene.item("it").position(), scene.item("it").size()).toRect();
        for (const bool isDark : {false, true}) {
            theme.show(isDark);
            const QImage picture = scene.picture();
            // Five pixels off each side keep the outline out of the search for text. The top left
            // pixel of what remains is taken as the ground, so no text may reach that corner.
            const QRect inside = place.adjusted(5, 5, -5, -5);
            const QRgb ground = picture.pixel(inside.topLeft());
            // Starts at 1, the contrast of the ground with itself. The loops keep the highest
            // value found, because the smoothed rims of letters lie between both colours and only
            // the full strokes show the text's real colour.
            double text = 1;
            for (int y = inside.top(); y <= inside.bottom(); ++y) {
                for (int x = inside.left(); x <= inside.right(); ++x)
                    text = std::max(text, contrast(picture.pixel(x, y), ground));
            }
            QVERIFY2(text >= 4.5, qPrintable(QString::number(text)));
            // Takes the leftmost column at half height, away from the corners, where a rounded
            // outline would leave the surface visible. The pixel at 0, 0 belongs to that surface,
            // since the control begins at 20, 20.
            const double edge = contrast(picture.pixel(place.left(), place.center().y()), picture.pixel(0, 0));
            // Buttons pass with any edge. The value is still worked out for them, but it isn't
            // held against the limit.
            QVERIFY2(!isField || edge >= 3, qPrintable(QString::number(edge)));
        }
    }

    // The filter has to work on typing and on pasting alike, and it drops the characters that
    // don't fit instead of refusing the whole input.
    void keepsOnlyIntegers()
    {
        QmlScene scene("import Ostrane.Widgets\n"
                       "InputTextField { objectName: 'field'; inputFilter: InputFilters.integersOnly }");
        scene.click("field");
        // The letter is left out and the digit after it still counts, so \"-12a3\" ends as
        // \"-123\" with its sign.
        scene.type("-12a3");
        QCOMPARE(scene.property("field", "text").toString(), QStringLiteral("-123"));
        // Everything is selected first, so the pasted text replaces \"-123\" and isn't added to
        // it.
        scene.key(Qt::Key_A, Qt::ControlModifier);
        QGuiApplication::clipboard()->setText("45 minutes");
        scene.key(Qt::Key_V, Qt::ControlModifier);
        QCOMPARE(scene.property("field", "text").toString(), QStringLiteral("45"));
        // Nothing of this text passes the filter. The selected \"45\" is removed all the same,
        // which leaves the field empty.
        QGuiApplication::clipboard()->setText("minutes");
        scene.key(Qt::Key_A, Qt::ControlModifier);
        scene.key(Qt::Key_V, Qt::ControlModifier);
        QCOMPARE(scene.property("field", "text").toString(), QString());
    }

    // Covers the way from a press in the search bar over typing to the button that clears the
    // text.
    void searches()
    {
        QmlScene scene("import Ostrane.Widgets\n"
                       "LUMOSearchBar { objectName: 'groups'; width: 200; showClearButton: true; text: 'Sales' }");
        // The result is dropped on purpose: the comparison after the click expects the one press
        // made here and no earlier ones.
        recordedPresses();
        scene.click("groupsSearchbar");
        // The click lands on the inner item \"groupsSearchbar\", yet the press is recorded under
        // the name that the bar was given by its owner.
        QCOMPARE(recordedPresses(), QStringList("groups"));
        scene.key(Qt::Key_End);
        scene.type("!");
        QCOMPARE(scene.property("groups", "text").toString(), QStringLiteral("Sales!"));
        // The clear button is hit by its place, 12 units from the right edge of a bar that is 200
        // wide. A change to the bar's width or padding has to be followed here.
        scene.clickAt(scene.item("groups").mapToScene({188, 16}).toPoint());
        QCOMPARE(scene.property("groups", "text").toString(), QString());
        QCOMPARE(scene.warnings(), QStringList());
    }

    // Another window in front doesn't end an edit.
    void staysWithItsWindow()
    {
        QmlScene scene(
            "import Ostrane.Widgets\n"
            "InputTextField { objectName: 'field'; property int losses; focus: true; onFocusLost: ++losses }");
        // Without this check the test could pass for the wrong reason, as a field that never had
        // the focus can't lose it.
        QVERIFY(scene.item("field").hasActiveFocus());
        QQuickWindow other;
        other.show();
        other.requestActivate();
        // Windows are activated asynchronously. Reading the count before the other window is
        // active would prove nothing.
        QVERIFY(QTest::qWaitForWindowActive(&other));
        QCOMPARE(scene.property("field", "losses").toInt(), 0);
    }

    // The Tab key leads through a field of several lines, not into its text.
    void isLeftByKey()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            Column {
                InputTextField { objectName: 'before' }
                LUMOTextArea { objectName: 'note'; text: 'one' }
                InputTextField { objectName: 'after' }
            })");
        scene.click("before");
        scene.key(Qt::Key_Tab);
        // The focus sits on the inner item, whose name is that of the control followed by
        // \"TextField\".
        QCOMPARE(scene.focused(), QStringLiteral("noteTextField"));
        scene.key(Qt::Key_Tab);
        QCOMPARE(scene.focused(), QStringLiteral("afterTextField"));
        // Two steps back lead from the last field over the note to the first one, so the note lets
        // the focus go in both directions.
        scene.key(Qt::Key_Backtab, Qt::ShiftModifier);
        scene.key(Qt::Key_Backtab, Qt::ShiftModifier);
        QCOMPARE(scene.focused(), QStringLiteral("beforeTextField"));
        // A Tab that had been typed into the note would have changed its text.
        QCOMPARE(scene.property("note", "text").toString(), QStringLiteral("one"));
    }

    // Compares displayText, the characters drawn on the screen: six dots for the six letters at
    // first, and the letters themselves after a press on the button.
    void hidesASecret()
    {
        QmlScene scene("import Ostrane.Widgets\n PasswordField { objectName: 'field'; value: 'secret' }");
        QCOMPARE(scene.evaluate("field", "input.displayText").toString(), QStringLiteral("••••••"));
        scene.click("inputTextFieldShowTextButton");
        QCOMPARE(scene.evaluate("field", "input.displayText").toString(), QStringLiteral("secret"));
    }

    // Both strings stop right after the signal handler's colon, and the test adds the handler and
    // the closing braces. Both controls carry the same name and start with 'a', so one list of
    // steps serves for both rows.
    void handsOverWhatWasTyped_data()
    {
        QTest::addColumn<QByteArray>("field");
        QTest::newRow("field") << QByteArray("CommittedField { objectName: 'field'; stored: 'a'; onCommitted: ");
        QTest::newRow("label") << QByteArray("EditableLabel { objectName: 'field'; text: 'a'; onSubmitted: ");
    }
    // Once, however the typing ends.
    void handsOverWhatWasTyped()
    {
        QFETCH(const QByteArray, field);
        // The adaptor lives just as long as this call. sendEvent delivers the event before it
        // returns, so the adaptor is still there while the window handles its closing.
        const auto close = [](QmlScene &scene) {
            WindowAdaptor adaptor(windowHost(), scene.window());
            QCloseEvent event;
            QCoreApplication::sendEvent(&scene.window(), &event);
        };
        using End = std::function<void(QmlScene &)>;
        // Pairs what the owner should hear with the way in which the typing ends. Return, Tab,
        // unloading the control and closing the window each hand over \"ab\", and Escape hands
        // over nothing.
        const std::pair<QStringList, End> ends[] = {
            {{"ab"}, [](QmlScene &scene) { scene.key(Qt::Key_Return); }},
            {{"ab"}, [](QmlScene &scene) { scene.key(Qt::Key_Tab); }},
            {{"ab"}, [](QmlScene &scene) { scene.root()->setProperty("isOpen", false); }},
            {{"ab"}, close},
            {{"ab"},
             [close](QmlScene &scene) {
                 // Here the field's window is no longer the active one when it closes. Changing
                 // windows doesn't end an edit, so the text is still waiting and has to be handed
                 // over by the closing.
                 QQuickWindow other;
                 other.show();
                 other.requestActivate();
                 QVERIFY(QTest::qWaitForWindowActive(&other));
                 close(scene);
             }},
            {{}, [](QmlScene &scene) { scene.key(Qt::Key_Escape); }},
        };
        // Each way of ending gets a fresh scene. The Loader lets the test remove the control by
        // setting isOpen to false, and the second field gives the Tab key another place to go to.
        for (const auto &[expected, end] : ends) {
            QmlScene scene(
                "import Ostrane.Widgets\n Item { id: root; property var heard: []; property bool isOpen: true;"
                " width: 200; height: 100; Loader { width: 200; active: root.isOpen; sourceComponent: "
                + field
                + "text => root.heard = root.heard.concat(text) } }"
                  "InputTextField { y: 50 } }");
            const auto heard = [&scene] { return scene.root()->property("heard").toStringList(); };
            scene.click("field");
            scene.settle();
            // Moves the cursor behind the 'a', so that the typed letter makes \"ab\".
            scene.key(Qt::Key_End);
            scene.type("b");
            // Typing alone hands nothing over.
            QCOMPARE(heard(), QStringList());
            end(scene);
            scene.settle();
            QCOMPARE(heard(), expected);
            // Takes the control away after the edit has already ended. An edit that was still open
            // would be handed over a second time here, or after Escape for the first time.
            scene.root()->setProperty("isOpen", false);
            QCOMPARE(heard(), expected);
            QCOMPARE(scene.warnings(), QStringList());
        }
    }

    // An edited label hands its text back once, however the edit ends, and the owner's updates leave the typing alone.
    void editsALabel()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            Column {
                id: root
                objectName: 'root'
                property string name: 'Office'
                property var heard: []
                EditableLabel { objectName: 'label'; width: 200; text: root.name; onSubmitted: text => root.heard = root.heard.concat(text) }
                InputTextField { objectName: 'other' }
            })");
        const auto heard = [&] { return scene.root()->property("heard").toStringList(); };
        scene.click("label");
        QTRY_COMPARE(scene.focused(), QStringLiteral("labelTextField"));
        // Typed without an End key, so \"Office1\" also shows that an edit starts with the cursor
        // behind the old text.
        scene.type("1");
        scene.root()->setProperty("name", "Changed meanwhile");
        QCOMPARE(scene.property("labelTextField", "text").toString(), QStringLiteral("Office1"));
        scene.key(Qt::Key_Return);
        QCOMPARE(heard(), QStringList("Office1"));
        // The inner field exists only during an edit, so its absence shows that the label is back.
        QVERIFY(!scene.find("labelTextField"));

        // The handler just records the text and never writes root.name. The label therefore shows
        // \"Changed meanwhile\" by now, and the next edit starts from that.
        scene.click("label");
        scene.type("2");
        // The field's own menu only borrows the focus.
        scene.click("labelTextField", Qt::RightButton);
        scene.settle();
        QVERIFY(scene.find("lumoFieldMenu"));
        scene.key(Qt::Key_Escape);
        scene.settle();
        // Still one entry: neither opening the menu nor leaving it by Escape has ended the edit.
        QCOMPARE(heard(), QStringList("Office1"));
        // Here the focus really moves to another field, and that ends the edit and hands its text
        // over.
        scene.click("other");
        QCOMPARE(heard(), QStringList({"Office1", "Changed meanwhile2"}));
        scene.click("label");
        scene.type("3");
        // With no menu open, Escape goes to the edit itself. It closes the field and drops the
        // text, so the count stays at two.
        scene.key(Qt::Key_Escape);
        QVERIFY(!scene.find("labelTextField"));
        QCOMPARE(heard().size(), 2);
        QCOMPARE(scene.warnings(), QStringList());
    }
};

// The include below has to stay at the end, because the code that moc generates for a class
// declared in a source file needs its full declaration.
TEST_CASE(FieldTest)
#include "FieldTest.moc"
