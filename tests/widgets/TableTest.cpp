#include "Presses.h"
#include "support/QmlScene.h"
#include "support/TestCase.h"
#include "widgets/tables/ColumnWidths.h"

#include <QSignalSpy>

namespace {

QVariantList columnsOf(const QList<qreal> &widths)
{
    QVariantList columns;
    for (const qreal width : widths)
        columns += QVariantMap{{"width", width}, {"minWidth", 100}, {"maxWidth", 600}};
    return columns;
}

} // namespace

class TableTest : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase() { windowHost(); }

    // Only the first column follows the table's room, and only when the columns filled it or will fill it.
    void followsTheRoom_data()
    {
        QTest::addColumn<qreal>("before");
        QTest::addColumn<qreal>("after");
        QTest::addColumn<qreal>("first");

        QTest::newRow("room to spare, before and after") << 900.0 << 1000.0 << 300.0;
        QTest::newRow("too little, before and after") << 600.0 << 700.0 << 300.0;
        QTest::newRow("fills what is new") << 700.0 << 1000.0 << 500.0;
        QTest::newRow("gives way") << 800.0 << 750.0 << 250.0;
        QTest::newRow("gives way as far as it may") << 800.0 << 400.0 << 100.0;
    }

    void followsTheRoom()
    {
        QFETCH(qreal, before);
        QFETCH(qreal, after);
        ColumnWidths widths;
        widths.setAvailableWidth(before);
        widths.setColumns(columnsOf({300, 300, 200}));
        QSignalSpy told(&widths, &ColumnWidths::adapted);
        widths.setAvailableWidth(after);
        QTEST(widths.widths().first(), "first");
        QCOMPARE(widths.widths().mid(1), QList<qreal>({300, 200}));
        QVERIFY(told.wait(100));
        QCOMPARE(told.size(), 1);
    }

    void startsAgainWithOtherColumns()
    {
        ColumnWidths widths;
        widths.setAvailableWidth(900);
        widths.setColumns(columnsOf({300, 300}));
        widths.resize(0, 400);
        widths.setColumns(columnsOf({200, 200}));
        QCOMPARE(widths.widths(), QList<qreal>({400, 300}));
        QSignalSpy told(&widths, &ColumnWidths::adapted);
        widths.setColumns(columnsOf({200, 200, 200}));
        widths.setAvailableWidth(1000);
        QCOMPARE(widths.widths(), QList<qreal>({200, 200, 200}));
        QVERIFY(told.wait(100));
        QCOMPARE(told.size(), 1);
    }

    // At a limit the edge waits for the pointer to come back to it.
    void dragsAnEdge()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            ResizableColumn {
                objectName: 'column'
                property var heard: []
                property int ends
                height: 40; wantedWidth: 150; minimumWidth: 100; maximumWidth: 300
                onResized: width => heard = heard.concat(width)
                onDragEnded: ++ends
            })",
                       {600, 100});
        scene.press({142, 20});
        for (const int x : {182, 400, 350, 293, 282, 10})
            scene.moveTo({x, 20});
        scene.release({10, 20});
        QCOMPARE(scene.property("column", "heard").toList(), QVariantList({190.0, 300.0, 290.0, 100.0}));
        QCOMPARE(scene.property("column", "ends").toInt(), 1);

        scene.root()->setProperty("wantedWidth", 250);
        QCOMPARE(scene.item("column").width(), 250.0);
        QCOMPARE(scene.property("column", "heard").toList().size(), 4);
        scene.root()->setProperty("maximumWidth", 200);
        QCOMPARE(scene.property("column", "heard").toList().last().toReal(), 200.0);
    }

    void resizesItsRows()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            ResizableTable {
                objectName: 'table'
                property var reports: []
                width: 600; height: 300
                columns: [{name: 'Name', width: 200, minWidth: 100, maxWidth: 600}, {name: 'Address', width: 100, minWidth: 80, maxWidth: 600}]
                header: Item { objectName: column.name; implicitHeight: 30 }
                model: 100
                delegate: TableRow {
                    required property int index
                    columns: ListView.view.columns
                    height: 30
                    Item { objectName: 'name' + index }
                    Item { objectName: 'address' + index }
                }
                onColumnWidthsReported: widths => reports = reports.concat([widths.slice()])
            })",
                       {600, 300});
        scene.settle();
        QCOMPARE(scene.item("address3").x(), 200.0);
        scene.press({192, 15});
        scene.moveTo({212, 15});
        scene.moveTo({242, 15});
        scene.settle();
        QCOMPARE(scene.property("table", "reports").toList().size(), 0);
        scene.release({242, 15});
        scene.settle();
        QCOMPARE(scene.item("address3").x(), 250.0);
        QCOMPARE(scene.property("table", "reports").toList(), QVariantList({QVariant(QVariantList({250.0, 100.0}))}));
        QCOMPARE(scene.warnings(), QStringList());
    }
};

TEST_CASE(TableTest)
#include "TableTest.moc"
