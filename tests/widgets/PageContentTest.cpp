/*
 * Checks how pages and settings cards lay out their content, by loading each into a scene and
 * reading positions, sizes and warnings. The window host is created once, before the first scene.
 */
#include "support/QmlScene.h"
#include "support/TestCase.h"
#include "support/WindowHost.h"

class PageContentTest : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase() { windowHost(); }

    void givesTheBodyWhatTheHeadLeaves()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            PageContent {
                objectName: 'page'; width: 400; height: 300; title: 'Devices'; maximumWidth: 200
                Item { objectName: 'body'; anchors.fill: parent }
            })");
        QCOMPARE(scene.property("pageTitleText", "text"), "Devices");
        const QRectF head = scene.item("pageTitleText").mapRectToScene(scene.item("pageTitleText").boundingRect());
        const QRectF body = scene.item("body").mapRectToScene(scene.item("body").boundingRect());
        QCOMPARE(head.topLeft(), QPointF(132, 32));
        // The second point is the bottom right corner, not a size. A column of 200 centred in 400
        // starts at 100, and a margin of 32 makes that 132; on the right 400 - 132 gives 268, and
        // at the bottom 300 - 32 does too.
        QCOMPARE(body, QRectF(QPointF(132, head.bottom() + 24), QPointF(268, 268)));
        QCOMPARE(scene.warnings(), QStringList());
    }

    void comesBackWhereItWasScrolledTo()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            Loader {
                id: loader
                objectName: 'loader'; width: 400; height: 300
                sourceComponent: PageContent {
                    objectName: 'page'; scrollable: true
                    Item { width: parent.width; implicitHeight: 900; height: 900 }
                }
            })");
        scene.item("page").setProperty("contentY", 200);
        // Destroys the page and then builds a new one, so the position has to be kept outside the
        // page itself.
        scene.item("loader").setProperty("active", false);
        scene.item("loader").setProperty("active", true);
        QTRY_COMPARE(scene.property("page", "contentY"), 200);
        // The item's 900 plus a margin of 32 above and below.
        QCOMPARE(scene.property("page", "contentHeight"), 964);
        QCOMPARE(scene.warnings(), QStringList());
    }

    // In a window that somebody has made as small as can be.
    void aCardShrinksToNothing()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            SettingsCardLayout {
                objectName: 'card'; width: 260; height: 130; title: 'Security'
                description: 'Who may connect to this computer, and how they prove who they are'
            })");
        QQuickItem &card = scene.item("card");
        // One card goes through all the sizes, so it must also recover after a height of 0.2. A
        // single QML warning fails the test.
        for (const QSizeF size : {QSizeF(260, 60), {260, 130}, {200, 0.2}, {200, 69}, {40, 130}, {260, 130}}) {
            card.setSize(size);
            scene.settle();
            QCOMPARE(scene.warnings(), QStringList());
        }
    }
};

TEST_CASE(PageContentTest)
#include "PageContentTest.moc"
