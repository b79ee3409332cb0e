/*
 * Builds small QML scenes from the themed controls, drives them by mouse and keyboard, and
 * compares properties, colours, focus and accessibility data with what is expected. Presses travel
 * from a control through the theme's analytics adapter into one Records object, which lives as
 * long as the test class. A test that compares recorded names therefore relies on the list being
 * empty when it starts, or empties it itself. The theme is a shared instance too, and init() puts
 * it into the same state before each test. Several scenes end with a check that QML gave no
 * warnings.
 */
#include "lumo_theme/analytics/ThemeAnalyticsServiceAdapter.h"
#include "lumo_theme/theme/OstrDazozevAppTheme.h"
#include "support/QmlScene.h"
#include "support/TestCase.h"
#include "support/WindowHost.h"

#include <QAccessible>
#include <QClipboard>
#include <QGuiApplication>

#include <private/qguiapplication_p.h>
#include <qpa/qplatformaccessibility.h>
#include <qpa/qplatformintegration.h>

namespace {

// Keeps what is recorded, in order with what the components' owners hear.
class Records : public AnalyticsService
{
public:
    void openView(const QString &) override {}
    QString lastView() const override { return {}; }
    // Appends, so the order of the list is the order of the calls.
    void recordEvent(const QString &name) override { m_names += name; }
    // Hands over the names and leaves an empty list, so each call tells only what came since the
    // last one.
    QStringList take() { return std::exchange(m_names, {}); }

private:
    QStringList m_names;
};

} // namespace

class TestComponents : public QObject
{
    Q_OBJECT
private slots:
    // The adapter writes into the records member, so the theme may use it only while this object
    // exists.
    void initTestCase() { theme.setAnalytics(std::make_unique<ThemeAnalyticsServiceAdapter>(records)); }
    void init() { theme.show(false); }
    // The theme is reached through instance() and doesn't end with this object. Taking the adapter
    // away here keeps it from recording into a list that is gone.
    void cleanupTestCase() { theme.setAnalytics(nullptr); }

    // Every press is recorded under the event name, or else the key, and then carried out, however fast they follow.
    void recordsPresses()
    {
        // Of the buttons here, 'named' and 'row' have an event name of their own, the others can
        // only be recorded by their key. Each onClicked adds to one counter in the root, which
        // shows whether a press was also carried out.
        QmlScene scene(R"(
            import Ostrane.LumoTheme
            Column {
                id: root
                objectName: 'root'
                property int presses
                LumoFilledButton { objectName: 'named'; eventName: 'signIn'; text: 'One'; onClicked: ++root.presses }
                LumoOutlinedButton { objectName: 'keyed'; text: 'Two'; onClicked: ++root.presses }
                LumoTextButton { objectName: 'off'; text: 'Three'; enabled: false; onClicked: ++root.presses }
                LumoFilledButton { objectName: 'busy'; text: 'Four'; isLoading: true; onClicked: ++root.presses }
                LumoRoundFilledIconButton { objectName: 'arrow'; icon.name: 'arrowRight'; onClicked: ++root.presses }
                LumoHorizontalNavButton { objectName: 'tab'; text: 'Home'; onClicked: ++root.presses }
                LumoListTile { objectName: 'row'; eventName: 'recentDevices'; text: 'Office'; onClicked: ++root.presses }
                LumoListTile { objectName: 'still'; text: 'Office'; tappable: false }
            })",
                       QSize(400, 500));
        // Takes the names right after the click, so that each comparison sees this press alone.
        const auto press = [&](const QString &name) {
            scene.click(name);
            return records.take();
        };
        QCOMPARE(press("named") + press("named"), QStringList({"signIn", "signIn"}));
        QCOMPARE(press("keyed"), QStringList("keyed"));
        QCOMPARE(press("off"), QStringList());
        // A loading button still counts as pressed, unlike a disabled one.
        QCOMPARE(press("busy"), QStringList("busy"));
        QCOMPARE(press("arrow"), QStringList("arrow"));
        QCOMPARE(press("tab"), QStringList("tab"));
        QCOMPARE(press("row"), QStringList("recentDevices"));
        QCOMPARE(press("still"), QStringList());
        // Two presses of 'named' and one each of 'keyed', 'busy', 'arrow', 'tab' and 'row' make 7.
        // The disabled button adds nothing.
        QCOMPARE(scene.property("root", "presses").toInt(), 7);
        QCOMPARE(scene.warnings(), QStringList());
    }

    void recordsBeforeItActs()
    {
        // The handler records a name itself, so the order of the two names shows which came first:
        // the press being recorded or the handler being run.
        QmlScene scene(R"(
            import Ostrane.LumoTheme
            LumoFilledButton { objectName: 'go'; text: 'Go'; onClicked: Theme.trackPress('acted', '') }
        )");
        scene.click("go");
        QCOMPARE(records.take(), QStringList({"go", "acted"}));
    }

    void sizesItsButtons_data()
    {
        QTest::addColumn<QString>("size");
        QTest::addColumn<QSizeF>("shortLabel");
        // The width while loading, as left part + middle + right part. For "sm" that is 20 + 40 +
        // 20 = 80, however long the label is.
        QTest::addColumn<qreal>("busyWidth");
        // The label 'i' is narrower than the button is high. In the first three sizes the button
        // is then as wide as it is high, here 32 by 32.
        QTest::newRow("xs") << "Xs" << QSizeF(32, 32) << 12 + 32 + 12.0;
        QTest::newRow("sm") << "Sm" << QSizeF(40, 40) << 20 + 40 + 20.0;
        QTest::newRow("md") << "Md" << QSizeF(56, 56) << 32 + 40 + 32.0;
        // A width of -1 means that the width of the short button isn't compared, only its height
        // of 96.
        QTest::newRow("lg") << "Lg" << QSizeF(-1, 96) << 64 + 40 + 64.0;
        QTest::newRow("xl") << "Xl" << QSizeF(-1, 136) << 96 + 40 + 96.0;
    }

    void sizesItsButtons()
    {
        QFETCH(QString, size);
        QFETCH(QSizeF, shortLabel);
        // The brace stays open, because both buttons in the scene add their own properties before
        // they close it. The size becomes an enum name, such as LumoButtonSize.Sm.
        const QString button = "LumoFilledButton { size: LumoButtonSize." + size;
        QmlScene scene(("import Ostrane.LumoTheme\n Column { " + button + "; objectName: 'short'; text: 'i' }" + button
                        + "; objectName: 'busy'; text: 'A long label'; isLoading: true } }")
                           .toUtf8());
        // Skips the rows that give -1 as the width.
        if (shortLabel.width() > 0)
            QCOMPARE(scene.property("short", "width").toReal(), shortLabel.width());
        QCOMPARE(scene.property("short", "height").toReal(), shortLabel.height());
        // QTEST compares with the named column of the current row, so busyWidth needs no QFETCH.
        QTEST(scene.property("busy", "width").toReal(), "busyWidth");
        // Loading must not change the height, so the short button's height is expected here as
        // well.
        QCOMPARE(scene.property("busy", "height").toReal(), shortLabel.height());
    }

    void coloursItsButtons()
    {
        QmlScene scene(R"(
            import Ostrane.LumoTheme
            Column {
                LumoFilledButton { objectName: 'off'; text: 'Off'; enabled: false }
                LumoOutlinedButton { objectName: 'plain'; text: 'Plain' }
                LumoOutlinedButton { objectName: 'red'; text: 'Red'; foregroundColor: Theme.colors.error }
                LumoOutlinedButton { objectName: 'framed'; text: 'Framed'; foregroundColor: Theme.colors.error
                                     borderColor: Theme.colorExt.green }
            })");
        // Evaluates an expression in the named item's own context, which reaches grouped
        // properties such as background.border.color.
        const auto colour = [&](const QString &name, const QString &what) {
            return scene.evaluate(name, what).value<QColor>();
        };
        // The last number is the alpha: 0x1A is 26 of 255, about a tenth.
        QCOMPARE(colour("off", "background.color"), QColor(0x1C, 0x1B, 0x1B, 0x1A));
        // The three borders show which colour wins. With nothing set it is outlineVariant, a
        // foreground colour replaces that, and a border colour of its own goes before the
        // foreground.
        QCOMPARE(colour("plain", "background.border.color"), theme.colors()->outlineVariant);
        QCOMPARE(colour("red", "background.border.color"), theme.colors()->error);
        QCOMPARE(colour("framed", "background.border.color"), theme.colorExt()->green);
        scene.hover("plain");
        // Waits, since the colour needn't be there as soon as the mouse is. Alpha 0x14 is 20 of
        // 255, about 8 percent.
        QTRY_COMPARE(colour("plain", "background.color").alpha(), 0x14);
    }

    // A switch and a radio show their owner's value and never change by themselves.
    void leavesTheValueToItsOwner()
    {
        // The handler only notes in 'asked' which value the switch wants and never assigns
        // 'value', so any change of 'value' would be the switch's own doing. The radio has no
        // handler at all.
        QmlScene scene(R"(
            import Ostrane.LumoTheme
            Column {
                LumoSwitch { objectName: 'inbound'; property var asked; onToggled: value => asked = value }
                LumoRadio { objectName: 'radio'; value: 1; groupValue: 2 }
            })");
        scene.click("inbound");
        // An exact comparison works without emptying the list first, because the tests above that
        // click have taken what they recorded.
        QCOMPARE(records.take(), QStringList("inbound"));
        QCOMPARE(scene.property("inbound", "asked"), QVariant(true));
        QCOMPARE(scene.property("inbound", "value"), QVariant(false));
        scene.click("radio");
        // Selected would mean that groupValue equals value. Nobody sets groupValue to 1, so the
        // click changes nothing.
        QCOMPARE(scene.property("radio", "selected"), QVariant(false));
        // Now the owner agrees. The next click has to ask for the opposite of the value that is
        // shown, which is false.
        scene.item("inbound").setProperty("value", true);
        scene.click("inbound");
        QCOMPARE(scene.property("inbound", "asked"), QVariant(false));
    }

    // A click leaves the focus where it is. The keyboard reaches every control, and an outline shows which one.
    void showsTheKeyboardWhereItIs()
    {
        QmlScene scene(R"(
            import Ostrane.LumoTheme
            Column {
                Item { objectName: 'before'; width: 50; height: 20; activeFocusOnTab: true }
                LumoFilledButton { objectName: 'one'; text: 'One' }
                LumoSwitch { objectName: 'two' }
            })");
        // Gives the focus a known place, so that a button which takes it on a click would be
        // noticed.
        scene.item("before").forceActiveFocus();
        scene.click("one");
        QCOMPARE(scene.focused(), "before");
        const QImage before = scene.picture();
        scene.key(Qt::Key_Tab);
        QCOMPARE(scene.focused(), "one");
        const auto ringBeside = [&](const QString &name) {
            // A point 3 above the middle of the control's upper edge. It lies outside the control,
            // so only an outline drawn around it can colour this pixel.
            const QPointF middle = scene.item(name).mapToScene(QPointF(scene.item(name).width() / 2, -3));
            return scene.picture().pixelColor(middle.toPoint()) == theme.colors()->primary;
        };
        QVERIFY(ringBeside("one"));
        // Drops the name recorded by the mouse click above, so that what follows can only come
        // from the space bar.
        records.take();
        scene.key(Qt::Key_Space);
        QCOMPARE(records.take(), QStringList("one"));
        scene.key(Qt::Key_Tab);
        QCOMPARE(scene.focused(), "two");
        QVERIFY(!ringBeside("one"));
        QVERIFY(ringBeside("two"));
        // Twice backwards, from 'two' over 'one' to 'before', so the order holds in both
        // directions.
        scene.key(Qt::Key_Tab, Qt::ShiftModifier);
        scene.key(Qt::Key_Tab, Qt::ShiftModifier);
        QCOMPARE(scene.focused(), "before");
        QCOMPARE(scene.warnings(), QStringList());
    }

    // What a screen reader says of each control.
    void hasNamesAndRoles()
    {
        QPlatformAccessibility *reader = QGuiApplicationPrivate::platformIntegration()->accessibility();
        // Switched on before the scene is made, so that the controls are created with
        // accessibility already active.
        reader->setActive(true);
        // A failed check returns from the test at once. The guard switches accessibility off in
        // that case too, so later tests don't run with it.
        const auto end = qScopeGuard([reader] { reader->setActive(false); });
        // The name 'Go' comes from a different property depending on the control: text for most,
        // the tooltip for 'nav', and the hint for the two text fields.
        QmlScene scene(R"(
            import Ostrane.LumoTheme
            Column {
                LumoFilledButton { objectName: 'filled'; text: 'Go' }
                LumoRoundFilledIconButton { objectName: 'round'; icon.name: 'arrowRight'; text: 'Go' }
                LumoSquareNavButton { objectName: 'nav'; icon.name: 'home'; tooltip: 'Go' }
                LumoHorizontalNavButton { objectName: 'tab'; text: 'Go' }
                LumoMenuItemButton { objectName: 'entry'; text: 'Go' }
                LumoSwitch { objectName: 'switch'; text: 'Go'; value: true }
                LumoRadio { objectName: 'radio'; text: 'Go'; value: 1; groupValue: 1 }
                LumoListTile { objectName: 'tile'; text: 'Go' }
                LumoOutlinedTextField { objectName: 'field'; hintText: 'Go' }
                LumoSearchBar { objectName: 'search'; hintText: 'Go' }
            })",
                       QSize(400, 700));
        const QList<std::pair<QString, QAccessible::Role>> controls{
            {"filled", QAccessible::Button},      {"round", QAccessible::Button},  {"nav", QAccessible::Button},
            {"tab", QAccessible::Button},         {"entry", QAccessible::Button},  {"switch", QAccessible::CheckBox},
            {"radio", QAccessible::RadioButton},  {"tile", QAccessible::ListItem}, {"field", QAccessible::EditableText},
            {"search", QAccessible::EditableText}};
        for (const auto &[name, role] : controls) {
            // Qt keeps the interface and frees it itself, so it must not be deleted here.
            QAccessibleInterface *control = QAccessible::queryAccessibleInterface(&scene.item(name));
            QVERIFY2(control, qPrintable(name));
            QCOMPARE(control->text(QAccessible::Name), "Go");
            QVERIFY2(control->role() == role, qPrintable(name + " has role " + QString::number(control->role())));
            // Only the switch and the radio are set to on in the scene. All others must not claim
            // to be checked. The state is a bit field, and bool() gives both sides the same type.
            QCOMPARE(bool(control->state().checked), name == "switch" || name == "radio");
        }
    }

    void showsTooltips()
    {
        // The two buttons with tooltips lie at opposite edges. From y 244 only 300 - 244 = 56 are
        // left to the lower edge, the button itself included.
        QmlScene scene(R"(
            import Ostrane.LumoTheme
            Item {
                width: 400; height: 300
                LumoFilledButton { objectName: 'top'; x: 100; text: 'Top'; tooltip: '<b>Top</b>' }
                LumoFilledButton { objectName: 'bottom'; x: 100; y: 244; text: 'Bottom'; tooltip: 'Bottom' }
                LumoFilledButton { objectName: 'plain'; x: 300; text: 'Plain' }
            })");
        scene.hover("top");
        // The tooltip needn't appear at once, so this waits for it.
        QTRY_VERIFY(scene.find("lumoTooltip"));
        QCOMPARE(scene.evaluate("lumoTooltip", "text").toString(), "<b>Top</b>");
        // For the upper button it has to lie below, starting further down than 50.
        QVERIFY(scene.item("lumoTooltip").mapToScene(QPointF()).y() > 50);
        scene.hover("bottom");
        // The tooltip of 'top' may still be there, so the wait is for the place as well. find()
        // comes first, because item() is only of use once there is something to find.
        QTRY_VERIFY(scene.find("lumoTooltip") && scene.item("lumoTooltip").mapToScene(QPointF()).y() < 250);
        // This button has no tooltip, so moving onto it must take the last one away and show none.
        scene.hover("plain");
        QTRY_VERIFY(!scene.find("lumoTooltip"));
        // It doesn't lie over what people type.
        scene.hover("top");
        QTRY_VERIFY(scene.find("lumoTooltip"));
        scene.type("a");
        QTRY_VERIFY(!scene.find("lumoTooltip"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    void tellsTheStateOfAField()
    {
        QmlScene scene(R"(
            import Ostrane.LumoTheme
            Column {
                LumoOutlinedTextField { objectName: 'field'; hintText: 'Name' }
                LumoOutlinedTextField { objectName: 'secret'; obscureText: true; readOnly: true; text: 'abc' }
                LumoSearchBar { objectName: 'search'; hintText: 'Search' }
            })");
        // Reads one property of the field's border, its width or its colour.
        const auto border = [&](const QString &what) { return scene.evaluate("field", "background.border." + what); };
        QCOMPARE(scene.property("field", "height").toReal(), 48.0);
        QCOMPARE(border("width").toInt(), 1);
        QCOMPARE(border("color").value<QColor>(), theme.colors()->outline);
        scene.click("field");
        // Focus changes the border in two ways, from 1 to 3 and from outline to primary.
        QCOMPARE(border("width").toInt(), 3);
        QCOMPARE(border("color").value<QColor>(), theme.colors()->primary);
        scene.item("field").setProperty("errorText", "Taken");
        // The field still has the focus. The error takes over the colour, while the width stays at
        // 3.
        QCOMPARE(border("width").toInt(), 3);
        QCOMPARE(border("color").value<QColor>(), theme.colors()->error);
        // The field grows by its error text: 48 + 4 + 16 = 68.
        QCOMPARE(scene.property("field", "height").toReal(), 48 + 4 + 16.0);

        // One bullet, U+2022, stands for each of the three letters of 'abc'.
        QCOMPARE(scene.property("secret", "displayText").toString(), QString(3, QChar(0x2022)));
        QCOMPARE(scene.property("secret", "selectByMouse"), QVariant(false));

        scene.click("search");
        scene.type("abc");
        QCOMPARE(scene.property("search", "text").toString(), "abc");
        // Clicks 28 from the right edge and 28 from the top, where the search bar has what empties
        // it. The focus has to stay in the bar, so that one can go on typing.
        scene.clickAt(scene.item("search").mapToScene(QPointF(scene.item("search").width() - 28, 28)).toPoint());
        QCOMPARE(scene.property("search", "text").toString(), "");
        QCOMPARE(scene.focused(), "search");
        QCOMPARE(scene.warnings(), QStringList());
    }

    // The menu leaves the selection as it is, and doesn't give a hidden text away.
    void offersWhatCanBeDoneWithAText()
    {
        QmlScene scene(R"(
            import Ostrane.LumoTheme
            Column {
                LumoOutlinedTextField { objectName: 'field'; text: 'abc' }
                LumoOutlinedTextField { objectName: 'secret'; text: 'abc'; obscureText: true }
            })");
        // Opens the menu of a field with the right button and clicks an entry. Whether it is
        // enabled is read before the click, because the menu closes with an entry that works. A
        // disabled one leaves it open, and Escape closes it, so the next call starts without a
        // menu either way.
        const auto choose = [&](const QString &field, const QString &entry) {
            scene.click(field, Qt::RightButton);
            const bool offered = scene.property("lumoFieldMenu." + entry, "enabled").toBool();
            scene.click("lumoFieldMenu." + entry);
            // For a disabled entry this holds at once. For an enabled one it waits until the click
            // has closed the menu.
            QTRY_VERIFY2(!scene.find("lumoFieldMenu") || !offered, qPrintable(entry));
            if (!offered)
                scene.key(Qt::Key_Escape);
            QTRY_VERIFY(!scene.find("lumoFieldMenu"));
        };
        scene.click("field");
        // Each step builds on the one before: the selection has to outlast the next right click
        // for cut to take 'abc', and paste brings back what cut has put on the clipboard.
        choose("field", "selectAll");
        QCOMPARE(scene.property("field", "selectedText").toString(), "abc");
        choose("field", "cut");
        QCOMPARE(scene.property("field", "text").toString(), "");
        choose("field", "paste");
        QCOMPARE(scene.property("field", "text").toString(), "abc");
        QCOMPARE(scene.focused(), "field");

        // A known text on the clipboard, in place of the 'abc' from above. The hidden text is
        // 'abc' too, so without this a copy of it couldn't be told apart.
        QGuiApplication::clipboard()->setText("mine");
        scene.click("secret");
        choose("secret", "selectAll");
        choose("secret", "copy");
        QCOMPARE(QGuiApplication::clipboard()->text(), "mine");
        QCOMPARE(scene.warnings(), QStringList());
    }

    // It starts closed, and its header's key says what a press does.
    void opensABox()
    {
        // Tests above click without taking the names, and the count at the end must hold only the
        // two presses made here.
        records.take();
        QmlScene scene(R"(
            import Ostrane.LumoTheme
            CollapsibleDecoratedBox { width: 300; title: 'Identity'; LumoText { objectName: 'inside'; text: 'Me' } }
        )");
        QVERIFY(!scene.find("inside"));
        const qreal closed = scene.root()->property("height").toReal();
        // The header's key is made of the title and what a press will do, so it is 'Identity
        // collapse' once the box is open.
        scene.click("Identity expand");
        QVERIFY(scene.find("inside"));
        // The content is there at once, but the height may take its time, so this waits until it
        // is clearly larger than when closed.
        QTRY_VERIFY(scene.root()->property("height").toReal() > closed + 20);
        scene.click("Identity collapse");
        QVERIFY(!scene.find("inside"));
        QCOMPARE(records.take().size(), 2);
        QCOMPARE(scene.warnings(), QStringList());
    }

    void fitsARegionIntoItsParent()
    {
        // Both regions allow 450. One has a parent of 400 and the other one of 500, so the smaller
        // number wins each time: 400 and 450.
        QmlScene scene(R"(
            import Ostrane.LumoTheme
            Column {
                width: 500
                Item { width: 400; height: 50; InfoRegion { objectName: 'narrow'; maxWidth: 450; LumoText {} } }
                InfoRegion { objectName: 'wide'; maxWidth: 450; LumoText {} }
                InfoBox { objectName: 'abc'; text: 'Text' }
            })");
        QCOMPARE(scene.property("narrow", "width").toReal(), 400.0);
        QCOMPARE(scene.property("wide", "width").toReal(), 450.0);
        // The box names its parts after itself: 'abc' gives 'abcIcon' and 'abcText'.
        QVERIFY(scene.find("abcIcon") && scene.find("abcText"));
        QCOMPARE(scene.warnings(), QStringList());
    }

private:
    Records records;
    OstrDazozevAppTheme &theme = OstrDazozevAppTheme::instance();
};

TEST_CASE(TestComponents)
#include "TestComponents.moc"
