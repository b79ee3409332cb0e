#include "Presses.h"
#include "support/QmlScene.h"
#include "support/TestCase.h"

class MenuTest : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase() { windowHost(); }

    void choosesFromADropDownMenu()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            Item {
                width: 400; height: 300
                DropDownMenu {
                    objectName: 'type'
                    property int chosen: -1
                    items: ['Windows', 'Master', 'Single']
                    currentIndex: 0
                    onSelected: index => chosen = index
                }
                DropDownMenu { objectName: 'off'; y: 250; enabled: false; items: ['One'] }
            })");
        scene.click("type");
        scene.settle();
        scene.click("type");
        scene.settle();
        QCOMPARE(scene.property("type", "chosen").toInt(), -1);

        // By key, from the first entry to the last.
        scene.item("type").forceActiveFocus(Qt::TabFocusReason);
        scene.key(Qt::Key_Return);
        scene.settle();
        scene.key(Qt::Key_Down);
        scene.key(Qt::Key_Up);
        scene.key(Qt::Key_Return);
        QCOMPARE(scene.property("type", "chosen").toInt(), 2);
        QCOMPARE(scene.property("type", "text").toString(), QStringLiteral("Windows"));
        QTRY_COMPARE(scene.focused(), QStringLiteral("type"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    // A menu opens above its anchor when there is no room below, and at the pointer for a right click.
    void opensWhereThereIsRoom()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            Item {
                width: 400; height: 300
                Clickable { objectName: 'low'; y: 260; width: 100; height: 30; onTapped: menu.toggle()
                    CustomMenu { id: menu; objectName: 'menu'; offset: 8; CustomMenuItemButton { text: 'One' } }
                }
                Item { x: 100; width: 300; height: 250
                    Clickable { objectName: 'below'; property int taps; anchors.fill: parent; onTapped: ++taps }
                    ContextMenu { objectName: 'area'; CustomMenuItemButton { objectName: 'entry'; text: 'Rename' } }
                }
            })");
        scene.click("low");
        scene.settle();
        const QQuickItem &menu = scene.item("menu");
        QCOMPARE(menu.mapToScene({0, menu.height()}).y(), 252.0);
        scene.key(Qt::Key_Escape);
        scene.settle();

        scene.clickAt({200, 100}, Qt::RightButton);
        scene.settle();
        QCOMPARE(scene.item("entry").mapToScene({0, 0}), QPointF(201, 101));
        scene.click("entry");
        scene.settle();
        QVERIFY(!scene.find("entry"));
        scene.clickAt({200, 100});
        QCOMPARE(scene.property("below", "taps").toInt(), 1);
        QCOMPARE(scene.warnings(), QStringList());
    }
};

TEST_CASE(MenuTest)
#include "MenuTest.moc"
