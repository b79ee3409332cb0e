/*
 * Walks the keyboard focus down a long list with Tab and back up with Backtab. The view is 100
 * high and a row 60, so it can't hold two whole rows, and the list has to scroll along as the
 * focus moves.
 */
#include "support/QmlScene.h"
#include "support/TestCase.h"
#include "support/WindowHost.h"

class ScrollingListTest : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase() { windowHost(); }

    void theKeyboardGetsToEveryRow()
    {
        QmlScene scene(R"(
            import Ostrane.LumoTheme
            import Ostrane.Widgets
            ScrollingList {
                id: list
                objectName: 'list'; width: 200; height: 100; model: 60
                delegate: Item {
                    required property int index
                    width: 200; height: 60
                    LumoTextButton { objectName: 'row' + parent.index; text: parent.index }
                }
            })");
        scene.settle();
        scene.item("row0").forceActiveFocus(Qt::TabFocusReason);
        // The whole focused item must lie within the view, in scene coordinates. One that is cut
        // off at an edge doesn't count as in sight.
        const auto isInSight = [&] {
            const QQuickItem &focused = scene.item(scene.focused());
            return QRectF(0, 0, 200, 100).contains(focused.mapRectToScene(focused.boundingRect()));
        };
        for (int row = 1; row < 60; ++row) {
            scene.key(Qt::Key_Tab);
            QCOMPARE(scene.focused(), QStringLiteral("row%1").arg(row));
            QVERIFY(isInSight());
        }
        // The way down ended on row 59, so the first step back must reach 58.
        for (int row = 58; row >= 0; --row) {
            scene.key(Qt::Key_Backtab);
            QCOMPARE(scene.focused(), QStringLiteral("row%1").arg(row));
            QVERIFY(isInSight());
        }
        QCOMPARE(scene.warnings(), QStringList());
    }
};

TEST_CASE(ScrollingListTest)
#include "ScrollingListTest.moc"
