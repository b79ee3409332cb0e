#include "Presses.h"
#include "support/QmlScene.h"
#include "support/TestCase.h"

#include <QClipboard>
#include <QGuiApplication>

class FieldTest : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase() { windowHost(); }

    // The owner's value replaces what was typed only when it changes.
    void keepsWhatIsTyped()
    {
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
        scene.root()->setProperty("value", "one");
        QCOMPARE(text(), QStringLiteral("one!"));
        scene.root()->setProperty("value", "two");
        scene.type("!");
        QCOMPARE(text(), QStringLiteral("two!"));
        scene.root()->setProperty("value", "three");
        QCOMPARE(text(), QStringLiteral("three"));

        scene.click("other");
        QCOMPARE(scene.root()->property("lost").toStringList(), QStringList("three"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    void keepsOnlyIntegers()
    {
        QmlScene scene("import Ostrane.Widgets\n"
                       "InputTextField { objectName: 'field'; inputFilter: InputFilters.integersOnly }");
        scene.click("field");
        scene.type("-12a3");
        QCOMPARE(scene.property("field", "text").toString(), QStringLiteral("-123"));
        scene.key(Qt::Key_A, Qt::ControlModifier);
        QGuiApplication::clipboard()->setText("45 minutes");
        scene.key(Qt::Key_V, Qt::ControlModifier);
        QCOMPARE(scene.property("field", "text").toString(), QStringLiteral("45"));
        QGuiApplication::clipboard()->setText("minutes");
        scene.key(Qt::Key_A, Qt::ControlModifier);
        scene.key(Qt::Key_V, Qt::ControlModifier);
        QCOMPARE(scene.property("field", "text").toString(), QString());
    }

    void searches()
    {
        QmlScene scene("import Ostrane.Widgets\n"
                       "LUMOSearchBar { objectName: 'groups'; width: 200; showClearButton: true; text: 'Sales' }");
        recordedPresses();
        scene.click("groupsSearchbar");
        QCOMPARE(recordedPresses(), QStringList("groups"));
        scene.key(Qt::Key_End);
        scene.type("!");
        QCOMPARE(scene.property("groups", "text").toString(), QStringLiteral("Sales!"));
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
        QVERIFY(scene.item("field").hasActiveFocus());
        QQuickWindow other;
        other.show();
        other.requestActivate();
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
        QCOMPARE(scene.focused(), QStringLiteral("noteTextField"));
        scene.key(Qt::Key_Tab);
        QCOMPARE(scene.focused(), QStringLiteral("afterTextField"));
        scene.key(Qt::Key_Backtab, Qt::ShiftModifier);
        scene.key(Qt::Key_Backtab, Qt::ShiftModifier);
        QCOMPARE(scene.focused(), QStringLiteral("beforeTextField"));
        QCOMPARE(scene.property("note", "text").toString(), QStringLiteral("one"));
    }

    void hidesASecret()
    {
        QmlScene scene("import Ostrane.Widgets\n PasswordField { objectName: 'field'; value: 'secret' }");
        QCOMPARE(scene.evaluate("field", "input.displayText").toString(), QStringLiteral("••••••"));
        scene.click("inputTextFieldShowTextButton");
        QCOMPARE(scene.evaluate("field", "input.displayText").toString(), QStringLiteral("secret"));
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
        scene.type("1");
        scene.root()->setProperty("name", "Changed meanwhile");
        QCOMPARE(scene.property("labelTextField", "text").toString(), QStringLiteral("Office1"));
        scene.key(Qt::Key_Return);
        QCOMPARE(heard(), QStringList("Office1"));
        QVERIFY(!scene.find("labelTextField"));

        scene.click("label");
        scene.type("2");
        // The field's own menu only borrows the focus.
        scene.click("labelTextField", Qt::RightButton);
        scene.settle();
        QVERIFY(scene.find("lumoFieldMenu"));
        scene.key(Qt::Key_Escape);
        scene.settle();
        QCOMPARE(heard(), QStringList("Office1"));
        scene.click("other");
        QCOMPARE(heard(), QStringList({"Office1", "Changed meanwhile2"}));
        QCOMPARE(scene.warnings(), QStringList());
    }
};

TEST_CASE(FieldTest)
#include "FieldTest.moc"
