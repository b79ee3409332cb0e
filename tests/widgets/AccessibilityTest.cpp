/*
 * Checks what a screen reader is told of the controls: role, name, state, actions, values and text
 * events. Most tests load a piece of QML, switch accessibility on, move to the control with the
 * Tab key and question its accessible interface. The last two switch on the platform's
 * accessibility instead, and switch it off again when they are done. windowHost() is called before
 * any scene is made, as it sets up the host behind the QML singletons.
 */
#include "Presses.h"
#include "lumo_theme/inputs/SpokenField.h"
#include "support/QmlScene.h"
#include "support/TestCase.h"

#include <QAccessible>

#include <functional>

#include <private/qguiapplication_p.h>
#include <qpa/qplatformaccessibility.h>
#include <qpa/qplatformintegration.h>

class AccessibilityTest : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase() { windowHost(); }

    // Who can't see a control hears what it is, what it's called and whether it is on.
    void tellsWhatThereIs_data()
    {
        QTest::addColumn<QByteArray>("qml");
        QTest::addColumn<int>("role");
        QTest::addColumn<QString>("name");
        QTest::addColumn<bool>("checked");

        // The QML text is also the name of the row, so a failure shows which control it was.
        const auto add = [](const char *qml, QAccessible::Role role, const char *name, bool checked = false) {
            QTest::newRow(qml) << QByteArray(qml) << int(role) << QString::fromUtf8(name) << checked;
        };
        add("CopyIconButton { tooltip: 'Copy the code' }", QAccessible::Button, "Copy the code");
        add("Clickable { Text { text: 'Sales' } }", QAccessible::Button, "Sales");
        // The name has to be the text of the link, not its id.
        add("LinkedText { parts: [{text: 'Profile', id: 'profile'}] }", QAccessible::Link, "Profile");
        add("CustomSwitch { text: 'Server'; value: true }", QAccessible::CheckBox, "Server", true);
        add("LumoCheckbox { text: 'Sales'; value: true }", QAccessible::CheckBox, "Sales", true);
        // Checked because value and groupValue are both 1.
        add("LumoRadioListTile { text: 'No proxy'; value: 1; groupValue: 1 }", QAccessible::RadioButton, "No proxy",
            true);
        add("LumoSimpleListTile { text: 'anna' }", QAccessible::ListItem, "anna");
        // The name is the entry chosen: index 1 of the two is Linux.
        add("DropDownMenu { items: ['Windows', 'Linux']; currentIndex: 1 }", QAccessible::ComboBox, "Linux");
        add("LumoSwitch { text: 'Server'; value: true }", QAccessible::CheckBox, "Server", true);
        // The name is the label; the value must not turn up in its place.
        add("PasswordField { labelText: 'Password'; value: 'secret' }", QAccessible::EditableText, "Password");
        // Without a label the hint serves as the name; in the next row, which has both, the label
        // wins.
        add("InputTextField { hintText: 'Address' }", QAccessible::EditableText, "Address");
        add("LUMOTextField { labelText: 'Username'; hintText: 'anna' }", QAccessible::EditableText, "Username");
    }

    void tellsWhatThereIs()
    {
        QFETCH(QByteArray, qml);
        QFETCH(int, role);
        QFETCH(bool, checked);
        QmlScene scene("import Ostrane.LumoTheme\nimport Ostrane.Widgets\n" + qml);
        // As when a screen reader starts.
        QAccessible::setActive(true);
        // What the Tab key reaches is what is read out.
        scene.key(Qt::Key_Tab);
        // Null, or the content item of the window, means that the Tab key found no control to stop
        // at.
        QQuickItem *control = scene.window().activeFocusItem();
        QVERIFY(control && control != scene.window().contentItem());
        const QAccessibleInterface *told = QAccessible::queryAccessibleInterface(control);
        QVERIFY(told);
        QCOMPARE(int(told->role()), role);
        // QTEST fetches the expected value from the column itself, which is why the name isn't
        // fetched above.
        QTEST(told->text(QAccessible::Name), "name");
        // The state is made of bit fields, so it is cast to compare as a bool.
        QCOMPARE(bool(told->state().checked), checked);
        QCOMPARE(scene.warnings(), QStringList());
    }

    // By a screen reader or by voice.
    void isPressedWithoutAHand_data()
    {
        QTest::addColumn<QByteArray>("qml");
        for (const char *control :
             {"PrimaryButton { text: 'Go'; onTapped: done() }", "Clickable { text: 'Go'; onTapped: done() }",
              "LumoFilledButton { text: 'Go'; onClicked: done() }", "LumoCheckbox { text: 'Go'; onChanged: done() }",
              "LumoRadioListTile { text: 'Go'; value: 1; onChosen: done() }"})
            QTest::newRow(control) << QByteArray(control);
    }
    void isPressedWithoutAHand()
    {
        QFETCH(QByteArray, qml);
        // The control sits inside an Item that counts the calls of done(); the brace added last
        // closes that Item.
        QmlScene scene("import Ostrane.LumoTheme\nimport Ostrane.Widgets\n"
                       "Item { objectName: 'root'; property int presses; function done() { ++presses }\n"
                       + qml + "}");
        QAccessible::setActive(true);
        scene.key(Qt::Key_Tab);
        QQuickItem *control = scene.window().activeFocusItem();
        QAccessibleActionInterface *told = QAccessible::queryAccessibleInterface(control)->actionInterface();
        // The first action offered has to be the one that presses the control.
        told->doAction(told->actionNames().constFirst());
        QCOMPARE(scene.property("root", "presses"), 1);
        control->setEnabled(false);
        // A disabled control may offer no action at all. value(0) then gives an empty name where
        // constFirst() would need an entry, and either way the count has to stay at 1.
        told->doAction(told->actionNames().value(0));
        QCOMPARE(scene.property("root", "presses"), 1);
        QCOMPARE(scene.warnings(), QStringList());
    }

    // Neither as its value, nor letter by letter, nor in what is told of typing.
    void keepsAPasswordToItself()
    {
        QmlScene scene("import Ostrane.Widgets\nPasswordField { objectName: 'password'; labelText: 'Password' }");
        QAccessible::setActive(true);
        scene.key(Qt::Key_Tab);
        scene.type("secret");
        QAccessibleInterface *told = QAccessible::queryAccessibleInterface(scene.window().activeFocusItem());
        // One bullet for each letter of "secret", so the length is told but not the letters.
        const QString bullets(6, u'•');
        QCOMPARE(told->text(QAccessible::Value), bullets);
        QVERIFY(told->state().passwordEdit);
        QAccessibleTextInterface *text = told->textInterface();
        QVERIFY(text);
        QCOMPARE(text->text(0, text->characterCount()), bullets);
        int start = 0;
        int end = 0;
        // Offset 2 is the "c" of "secret", so asking for the word around it would give the letter
        // away if the text weren't hidden here too.
        QVERIFY(!text->textAtOffset(2, QAccessible::WordBoundary, &start, &end).contains(u'c'));
        // Once the user has the password shown, it may be read out as well.
        scene.click("inputTextFieldShowTextButton");
        QCOMPARE(told->text(QAccessible::Value), "secret");
        scene.evaluate("password", "forget()");
        QCOMPARE(scene.property("password", "text"), "");
        // Undo must not bring back what forget() has removed.
        scene.key(Qt::Key_Z, Qt::ControlModifier);
        QCOMPARE(scene.property("password", "text"), "");
    }

    // Qt sends the old and the new text whenever one is set.
    void noEventCarriesAHiddenText()
    {
        QPlatformAccessibility *reader = QGuiApplicationPrivate::platformIntegration()->accessibility();
        reader->setActive(true);
        QmlScene scene("import Ostrane.Widgets\nColumn { LUMOTextField { objectName: 'name'; hintText: 'Name' }\n"
                       "LUMOTextField { objectName: 'password'; obscureText: true } }");
        // Static because the update handler is a plain function pointer, so the lambda can't
        // capture anything.
        static QStringList heard;
        // In the place of the desktop's bus.
        const QAccessible::UpdateHandler usual = QAccessible::installUpdateHandler([](QAccessibleEvent *event) {
            // An update carries both texts, joined here into one entry: a change from "stored" to
            // "other" would show up as "storedother". An event with empty texts adds an empty
            // entry, which fails the comparison at the end too.
            if (const auto *update = dynamic_cast<QAccessibleTextUpdateEvent *>(event))
                heard += update->textRemoved() + update->textInserted();
            else if (const auto *insertion = dynamic_cast<QAccessibleTextInsertEvent *>(event))
                heard += insertion->textInserted();
            else if (const auto *removal = dynamic_cast<QAccessibleTextRemoveEvent *>(event))
                heard += removal->textRemoved();
        });
        SpokenField::install();
        // Sets a text, replaces it and clears it, so that inserting, changing and removing are all
        // tried.
        for (const char *text : {"stored", "other", ""})
            scene.item("password").setProperty("text", text);
        // The field that hides nothing is still heard, which shows that the recording works.
        scene.item("name").setProperty("text", "ann");
        // Put back before the comparison, since a failing QCOMPARE returns from the test at once.
        QAccessible::installUpdateHandler(usual);
        reader->setActive(false);
        QCOMPARE(heard, QStringList("ann"));
    }

    // Texts are read out in their place, but not once more inside the control that they name.
    void readsTexts()
    {
        QPlatformAccessibility *reader = QGuiApplicationPrivate::platformIntegration()->accessibility();
        reader->setActive(true);
        // A failing check leaves the function early, and accessibility has to be switched off then
        // too.
        const auto end = qScopeGuard([reader] { reader->setActive(false); });
        // LumoText has to be read with its "<b>" as written, HtmlText without its tags, the hidden
        // text not at all, and the button and the checkbox once each.
        QmlScene scene(R"(
            import Ostrane.LumoTheme
            import Ostrane.Widgets
            Column {
                LumoText { text: 'Delete <b>?' }
                HtmlText { html: 'Read <a href="x">what is <b>new</b></a>' }
                Item { visible: false; LumoText { text: 'It has failed' } }
                PrimaryButton { text: 'Yes' }
                CheckboxWithText { text: 'Always' }
            })");
        QStringList told;
        const QAccessibleInterface *window = QAccessible::queryAccessibleInterface(&scene.window());
        // A std::function, so that the lambda can call itself for the children.
        const std::function<void(const QAccessibleInterface *)> read = [&](const QAccessibleInterface *part) {
            const QString name = part->text(QAccessible::Name);
            // Only the part itself is left out when it is invisible; its children are visited all
            // the same, so a text in a hidden Item has to report itself as invisible.
            if (!name.isEmpty() && !part->state().invisible)
                told += name;
            for (int i = 0; i < part->childCount(); ++i)
                read(part->child(i));
        };
        read(window);
        QCOMPARE(told, QStringList({"Delete <b>?", "Read what is new", "Yes", "Always"}));
    }
};

TEST_CASE(AccessibilityTest)
#include "AccessibilityTest.moc"
