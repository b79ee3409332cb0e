#include "Presses.h"
#include "support/QmlScene.h"
#include "support/TestCase.h"

#include <QAccessible>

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

        const auto add = [](const char *qml, QAccessible::Role role, const char *name, bool checked = false) {
            QTest::newRow(qml) << QByteArray(qml) << int(role) << QString::fromUtf8(name) << checked;
        };
        add("CopyIconButton { tooltip: 'Copy the code' }", QAccessible::Button, "Copy the code");
        add("Clickable { Text { text: 'Sales' } }", QAccessible::Button, "Sales");
        add("LinkText { text: 'Profile' }", QAccessible::Link, "Profile");
        add("CustomSwitch { text: 'Server'; value: true }", QAccessible::CheckBox, "Server", true);
        add("LumoCheckbox { text: 'Sales'; value: true }", QAccessible::CheckBox, "Sales", true);
        add("LumoRadioListTile { label: 'No proxy'; value: 1; groupValue: 1 }", QAccessible::RadioButton, "No proxy",
            true);
        add("LumoSimpleListTile { title: 'anna' }", QAccessible::ListItem, "anna");
        add("DropDownMenu { items: ['Windows', 'Linux']; currentIndex: 1 }", QAccessible::ComboBox, "Linux");
        add("LumoSwitch { text: 'Server'; value: true }", QAccessible::CheckBox, "Server", true);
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
        QQuickItem *control = scene.window().activeFocusItem();
        QVERIFY(control && control != scene.window().contentItem());
        const QAccessibleInterface *told = QAccessible::queryAccessibleInterface(control);
        QVERIFY(told);
        QCOMPARE(int(told->role()), role);
        QTEST(told->text(QAccessible::Name), "name");
        QCOMPARE(bool(told->state().checked), checked);
        QCOMPARE(scene.warnings(), QStringList());
    }
};

TEST_CASE(AccessibilityTest)
#include "AccessibilityTest.moc"
