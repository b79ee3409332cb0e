/*
 * Drives a resizable table, and one resizable column by itself, through changes of room, columns,
 * scrolling, dragging and typing. The tests with a table build it from the same QML text and set
 * columns, rows, width and pinned column as properties of its root. The root gathers the widths
 * that the table reports in a list that is not emptied, so a test compares all reports since its
 * scene began. Changes are followed by settle() before widths or places are read.
 */
#include "support/QmlScene.h"
#include "support/TestCase.h"
#include "support/WindowHost.h"

#include <QSignalSpy>
#include <QStandardItemModel>

namespace {

using Widths = QList<qreal>;

// A table of `columns`, each as wide at first as the model says and at least 100, and of `rows` with a field in each row.
const QByteArray table = R"(
    import Ostrane.Widgets
    Item {
        id: root
        property var columns
        property var rows
        property var reports: []
        property int made
        property bool tells
        property int pinned: -1
        width: 900; height: 300
        ResizableTable {
            objectName: 'table'
            width: root.width; height: 300
            columns: root.columns
            column: ColumnWidget {
                required property int display
                initialWidth: display
                minWidth: 100
                maxWidth: 600
                pinned: index === root.pinned
                implicitHeight: 30
            }
            rows: root.rows
            row: TableRow {
                id: row
                required property string display
                objectName: 'row ' + display
                cellHeight: 30
                Component.onCompleted: ++root.made
                Repeater {
                    model: row.display === 'alone' ? 1 : root.columns
                    TextInput { required property int index; activeFocusOnTab: true; objectName: row.display + ' ' + index }
                }
            }
            notifyWhileDragging: root.tells
            onColumnWidthsReported: widths => root.reports = root.reports.concat([widths])
        }
    })";

} // namespace

// The slots share helpers for making column models, reading widths and reports, and dragging along
// the titles. Each slot makes its own scene, so no widths carry over from one to the next.
class TableTest : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase() { windowHost(); }

    // Only the first column follows the table's room, and only when the columns filled it or will fill it.
    void followsItsRoom_data()
    {
        QTest::addColumn<qreal>("before");
        QTest::addColumn<qreal>("after");
        QTest::addColumn<qreal>("first");

        // The columns of this test take 300 + 300 + 200 = 800. From 900 to 1000 there was room
        // left over before, so the first one stays at 300.
        QTest::newRow("room to spare, before and after") << 900.0 << 1000.0 << 300.0;
        QTest::newRow("too little, before and after") << 600.0 << 700.0 << 300.0;
        // At 700 the columns didn't fit, at 1000 they leave 200 over, and the first takes these:
        // 300 + 200 = 500.
        QTest::newRow("fills what is new") << 700.0 << 1000.0 << 500.0;
        QTest::newRow("gives way") << 800.0 << 750.0 << 250.0;
        // To fit into 400 the first column would have to shrink to -100. It stops at its minimum
        // of 100, and the columns stay wider than the table.
        QTest::newRow("gives way as far as it may") << 800.0 << 400.0 << 100.0;
    }

    void followsItsRoom()
    {
        QFETCH(qreal, before);
        QFETCH(qreal, after);
        QmlScene scene(table, {1000, 300}, {{"columns", columns({300, 300, 200})}, {"width", before}});
        scene.settle();
        QCOMPARE(widths(scene), Widths({300, 300, 200}));
        QVERIFY(reports(scene).isEmpty());

        // Two changes without a pause between them, as when a window is resized. They must lead to
        // one report with the final widths, not one for each step.
        scene.root()->setProperty("width", after - 5);
        scene.root()->setProperty("width", after);
        scene.settle();
        QFETCH(qreal, first);
        QCOMPARE(widths(scene), Widths({first, 300, 200}));
        QCOMPARE(reports(scene), QList<Widths>({{first, 300, 200}}));
        QCOMPARE(scene.warnings(), QStringList());
    }

    void startsAgainWithAnotherNumberOfColumns()
    {
        // Both models are declared before the scene, so they are destroyed after it and outlive
        // the items that use them.
        QStandardItemModel rows;
        for (const char *name : {"a", "alone"})
            rows.appendRow(new QStandardItem(name));
        QStandardItemModel titles;
        for (const int width : {200, 150, 120})
            titles.appendRow(title(width));
        QmlScene scene(table, {1000, 300},
                       {{"columns", QVariant::fromValue(&titles)}, {"rows", QVariant::fromValue(&rows)}});
        scene.settle();
        // The first edge is at 200. It is taken 10 before that and moved by 50, which makes the
        // column 250 wide.
        drag(scene, 190, 240);
        QCOMPARE(widths(scene), Widths({250, 150, 120}));
        QCOMPARE(scene.item("a 1").x(), 250.0);
        // This row has a single cell, which gets the full width of the table and not that of the
        // first column.
        QCOMPARE(scene.item("alone 0").width(), 900.0);

        // The second column moves to the end, and takes nothing with it.
        titles.appendRow(titles.takeRow(1));
        // The number of columns went from 3 to 2 and back to 3 before the table settled. Widths
        // belong to places, not to titles: the title that asked for 120 is now second and gets
        // 150. Nothing is reported for this, as the list of reports below shows.
        scene.settle();
        QCOMPARE(widths(scene), Widths({250, 150, 120}));
        titles.appendRow(title(110));
        scene.settle();
        // A fourth column makes the table drop the dragged widths and begin again with those of
        // the model, in its present order: 200, 120, 150, 110. This is reported.
        QCOMPARE(widths(scene), Widths({200, 120, 150, 110}));
        QCOMPARE(reports(scene), QList<Widths>({{250, 150, 120}, {200, 120, 150, 110}}));
        QCOMPARE(scene.warnings(), QStringList());
    }

    // Where the columns don't fit, each is whole or out of sight, and the pinned one is always there.
    void keepsAColumnInSight()
    {
        QStandardItemModel rows;
        rows.appendRow(new QStandardItem("a"));
        QmlScene scene(table, {1000, 300},
                       {{"columns", columns({200, 150, 160, 120, 140})},
                        {"rows", QVariant::fromValue(&rows)},
                        {"pinned", 3},
                        {"width", 500}});
        // Scrolls to the given offset and lists the cells that exist as "index: x+width" in scene
        // coordinates. The scroller is found by going up four parents from the row, so another
        // level of nesting in the table would break this.
        const auto shown = [&](qreal scrolled) {
            QQuickItem *scroller = scene.item("row a").parentItem()->parentItem()->parentItem()->parentItem();
            scroller->setProperty("contentX", scrolled);
            scene.settle();
            QStringList places;
            for (int i = 0; i < 5; ++i) {
                // A column out of sight has no cell to be found here, so it is missing from the
                // list.
                const QQuickItem *cell = scene.find(QStringLiteral("a %1").arg(i));
                if (cell)
                    places.append(QStringLiteral("%1: %2+%3").arg(i).arg(cell->mapToScene({}).x()).arg(cell->width()));
            }
            return places.join(", ");
        };
        // The pinned column shrinks from 120 to its minimum of 100 and stands at the right edge,
        // at 500 - 100 = 400. Column 2 would reach from 350 to 510 and so under it, and is left
        // out whole.
        QCOMPARE(shown(0), "0: 0+200, 1: 200+150, 3: 400+100");
        QCOMPARE(shown(70), "0: 0+200, 1: 200+150, 3: 400+100");
        // An offset of 70 still showed the first column whole, one of 110 drops it. The next
        // column then begins at 0, not partly cut off.
        QCOMPARE(shown(110), "1: 0+150, 2: 150+160, 3: 400+100");
        QCOMPARE(shown(250), "2: 0+160, 3: 400+100, 4: 160+140");
        // With room for all it stands in its place.
        scene.root()->setProperty("width", 900);
        // The columns ask for 770 together. The 130 left of 900 go to the first one, 200 + 130 =
        // 330, and the pinned one has its 120 again.
        QCOMPARE(shown(0), "0: 0+330, 1: 330+150, 2: 480+160, 3: 640+120, 4: 760+140");

        // It gives way first. The first column does so only while that keeps all others in sight.
        for (const auto &[width, first] : {std::pair(885, 330), {800, 250}, {600, 330}, {800, 250}, {900, 330}}) {
            // At 885 the pinned column gives the missing 15. At 800 it gives 20, down to 100, and
            // the first gives the other 80: 330 - 80 = 250. At 600 the first would have to go down
            // to 50, below its minimum, so it returns to 330 and the table scrolls. The later
            // widths check that the result doesn't depend on the way there.
            scene.root()->setProperty("width", width);
            scene.settle();
            QCOMPARE(widths(scene).first(), first);
        }
        QCOMPARE(scene.warnings(), QStringList());
    }

    void tellsOfADragWhenItEndsOrAllAlong()
    {
        QmlScene scene(table, {1000, 300}, {{"columns", columns({200, 100})}});
        scene.settle();
        drag(scene, 290, 330);
        // The drag has two moves but gives one report, at its end: the edge at 300 is moved by 40,
        // so 100 becomes 140.
        QCOMPARE(reports(scene), QList<Widths>({{200, 140}}));
        scene.root()->setProperty("tells", true);
        drag(scene, 330, 340);
        // Now both moves are reported, with 145 halfway and 150 at the end, and the release adds
        // the final widths once more.
        QCOMPARE(reports(scene), QList<Widths>({{200, 140}, {200, 145}, {200, 150}, {200, 150}}));
    }

    // At a limit the edge waits for the pointer to come back to it.
    void dragsAnEdge()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            ResizableColumn {
                id: column
                objectName: 'column'
                property var heard: []
                property int ends
                height: 40; width: 150; minWidth: 100; maxWidth: 300
                onResized: width => { heard = heard.concat(width); column.width = width }
                onDragEnded: ++ends
            })",
                       {600, 100});
        // The edge is at 150 and is taken 8 before it. This distance is kept at first, so the
        // pointer at 182 gives 190.
        scene.press({142, 20});
        for (const int x : {182, 400, 350, 301, 290, 10, 60, 99, 110})
            scene.moveTo({x, 20});
        scene.release({110, 20});
        // At 400 the width stops at 300, and 350 and 301 are still beyond the edge, so nothing is
        // heard. At 290 the pointer has come back past the edge, which follows it exactly from
        // there, without the 8. The same happens at 100: 60 and 99 are silent, 110 gives 110.
        QCOMPARE(scene.property("column", "heard").toList(), QVariantList({190.0, 300.0, 290.0, 100.0, 110.0}));
        QCOMPARE(scene.property("column", "ends").toInt(), 1);

        scene.root()->setProperty("width", 250);
        // A width set from outside is no drag, so it isn't heard.
        QCOMPARE(scene.property("column", "heard").toList().size(), 5);
        scene.root()->setProperty("maxWidth", 200);
        // A maximum that falls below the present width of 250 pulls the width down with it.
        QCOMPARE(scene.item("column").width(), 200.0);
    }

    // Rows are made for what is in sight, and used again. What is typed in one stays with it, wherever it goes.
    void keepsWhatIsTypedInARow()
    {
        QStandardItemModel rows;
        for (int i = 0; i < 10'000; ++i)
            rows.appendRow(new QStandardItem(QString::number(i)));
        QmlScene scene(table, {1000, 300}, {{"columns", columns({200, 100})}, {"rows", QVariant::fromValue(&rows)}});
        scene.settle();
        // This reference is used until the end of the test, so the row that holds the field must
        // not be destroyed while it is scrolled away.
        QQuickItem &field = scene.item("3 0");
        field.forceActiveFocus();
        scene.type("Till");

        rows.insertRow(0, new QStandardItem("new"));
        // takeRow() hands the items over and appendRow() takes them back. Row "0" goes to the end,
        // so "3" moves down by one and up again, and the field must keep its focus through both.
        rows.appendRow(rows.takeRow(1));
        scene.settle();
        QCOMPARE(scene.focused(), QStringLiteral("3 0"));

        auto *list = scene.evaluate("table", "rowList").value<QQuickItem *>();
        // Rows are 30 high, so 100,000 is more than 3000 rows away. The row with the focus is far
        // out of sight by then, yet must not be given to another entry.
        for (const qreal y : {1000.0, 100'000.0, 200'000.0, 5000.0}) {
            list->setProperty("contentY", y);
            scene.settle();
        }
        // The keys still reach the field, although the list is scrolled elsewhere.
        scene.type(" 3");
        QCOMPARE(field.property("text").toString(), QStringLiteral("Till 3"));
        QMetaObject::invokeMethod(list, "positionViewAtBeginning");
        scene.settle();
        // The addresses are compared: it must be the same item, not a new one with the same name.
        QCOMPARE(&scene.item("3 0"), &field);

        // The way by key leads on row by row, and shows those that were out of sight.
        for (int i = 4; i < 40; ++i) {
            // With two columns a row has two fields, so the first Tab goes to the second field and
            // the next one to the row below.
            scene.key(Qt::Key_Tab);
            scene.key(Qt::Key_Tab);
            QCOMPARE(scene.focused(), QStringLiteral("%1 0").arg(i));
        }
        scene.settle();
        const qreal y = scene.window().activeFocusItem()->mapToItem(list, {0, 0}).y();
        QVERIFY2(y > 0 && y < list->height(), qPrintable(QString::number(y)));
        // Counts the rows that were ever created. Far fewer than 10,000 shows that they are used
        // again while scrolling.
        QVERIFY2(scene.root()->property("made").toInt() < 100, qPrintable(scene.root()->property("made").toString()));
        QCOMPARE(scene.warnings(), QStringList());
    }

private:
    // The width is stored as the display role, since the delegate reads its initial width from
    // there. The caller has to give the item to a model, which then owns it.
    static QStandardItem *title(int width)
    {
        auto *item = new QStandardItem;
        item->setData(width, Qt::DisplayRole);
        return item;
    }

    QVariant columns(const QList<int> &widths)
    {
        // The test object owns the model, so it outlives the scene that shows it.
        auto *model = new QStandardItemModel(this);
        for (const int width : widths)
            model->appendRow(title(width));
        return QVariant::fromValue(model);
    }

    static Widths widths(const QmlScene &scene) { return scene.property("table", "columnWidths").value<Widths>(); }

    static QList<Widths> reports(const QmlScene &scene)
    {
        QList<Widths> reports;
        for (const QVariant &widths : scene.root()->property("reports").toList())
            reports += widths.value<Widths>();
        return reports;
    }

    // Along the titles.
    static void drag(QmlScene &scene, int from, int to)
    {
        scene.press({from, 15});
        // The stop halfway gives a width between the first and the last, which tells reports
        // during a drag from the one at its end.
        scene.moveTo({(from + to) / 2, 15});
        scene.moveTo({to, 15});
        scene.release({to, 15});
        scene.settle();
    }
};

TEST_CASE(TableTest)
#include "TableTest.moc"
