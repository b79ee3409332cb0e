/*
 * Checks the tree model by itself, then a tree list with keys and pointer. The model is given a
 * function that returns the children of a key, with the empty key for the top level, and turns the
 * open nodes into one flat list of rows. Opening and closing go by key, and the tests compare the
 * keys of the resulting rows in order.
 */
#include "support/QmlScene.h"
#include "support/TestCase.h"
#include "support/WindowHost.h"
#include "widgets/tree/TreeModel.h"

#include <QElapsedTimer>
#include <QSignalSpy>

namespace {

// Makes childless rows whose keys are the parent's key and a number, such as "a0" and "a1", so
// they differ between parents.
QList<TreeRow> leaves(const QString &parent, int count)
{
    QList<TreeRow> rows;
    for (int i = 0; i < count; ++i)
        rows.append({parent + QString::number(i), i});
    return rows;
}

QStringList keys(const TreeModel &tree)
{
    QStringList keys;
    for (const TreeRow &row : tree.items())
        keys += row.key;
    return keys;
}

} // namespace

class TreeTest : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase() { windowHost(); }

    void opensALargeNodeAtOnce()
    {
        TreeModel tree([](const QString &key) {
            return key.isEmpty() ? QList<TreeRow>{{"a", {}, true}, {"b", {}, true}} : leaves(key, 5000);
        });
        // The spies are connected before the first change, so they count each signal that opening
        // and closing send.
        const QSignalSpy inserted(&tree, &TreeModel::rowsInserted);
        const QSignalSpy removed(&tree, &TreeModel::rowsRemoved);
        const QSignalSpy reset(&tree, &TreeModel::modelReset);
        QElapsedTimer time;
        time.start();
        tree.setOpen("a", true);
        // 5000 children now stand between "a" in row 0 and "b".
        QCOMPARE(tree.rowOf("b"), 5001);
        tree.setOpen("a", false);
        QVERIFY2(time.elapsed() < 200, qPrintable(QString::number(time.elapsed())));
        QCOMPARE(keys(tree), QStringList({"a", "b"}));
        // The children come and go as one block each. A signal for each row, or a reset, would
        // make views do far more work or lose their place.
        QCOMPARE(inserted.size(), 1);
        QCOMPARE(removed.size(), 1);
        QCOMPARE(reset.size(), 0);
    }

    // The host may send a tree that bites its own tail.
    void showsNoNodeBelowItself()
    {
        TreeModel tree([](const QString &key) -> QList<TreeRow> {
            if (key.isEmpty())
                return {{"a", {}, true}};
            return key == "a" ? QList<TreeRow>{{"b", {}, true}} : QList<TreeRow>{{"a", {}, true}, {"c", {}, false}};
        });
        tree.setOpen("a", true);
        tree.setOpen("b", true);
        // "b" has "a" and "c" as children, but "a" is already above it, so it is left out there.
        // Otherwise the tree would have no end.
        QCOMPARE(keys(tree), QStringList({"a", "b", "c"}));
        QCOMPARE(tree.parentOf(2), 1);
        QCOMPARE(tree.parentOf(0), -1);

        // What is gone for good comes back closed.
        tree.forgetOpen([](const QString &key) { return key == "b"; });
        tree.refresh();
        // "a" is still open and so shows "b", which has been closed by forgetting its key. Thus
        // "c" is gone too.
        QCOMPARE(keys(tree), QStringList({"a", "b"}));
    }

    void showsANodeInEachOfItsPlaces()
    {
        TreeModel tree([](const QString &key) -> QList<TreeRow> {
            if (key.isEmpty())
                return {{"a", {}, true}, {"both", {}, true}};
            return key == "a" ? QList<TreeRow>{{"both", {}, true}} : QList<TreeRow>{{"leaf", {}}};
        });
        // Opened while it shows only at the top level. As open is kept by key, the node is open as
        // well when it appears below "a" later.
        tree.setOpen("both", true);
        QCOMPARE(keys(tree), QStringList({"a", "both", "leaf"}));
        tree.setOpen("a", true);
        QCOMPARE(keys(tree), QStringList({"a", "both", "leaf", "both", "leaf"}));
        // Closes the node in both places at once, for the same reason.
        tree.setOpen("both", false);
        QCOMPARE(keys(tree), QStringList({"a", "both", "both"}));
    }

    void isUsedByKeyAndByPointer()
    {
        QmlScene scene(R"(
            import Ostrane.LumoTheme
            import Ostrane.Widgets
            Column {
                TextInput { objectName: 'before'; width: 50; height: 20; activeFocusOnTab: true }
                TreeList {
                    id: tree
                    objectName: 'tree'
                    width: 300; height: 200
                    model: TreeModel {
                        nodes: [{key: 'sales', value: 'Sales', nodes: [{key: 'north', value: 'North'}, {key: 'south', value: 'South'}]},
                                {key: 'lab', value: 'Lab'}]
                    }
                    onChosen: key => selectedKey = key
                    delegate: TreeListRow { id: row; objectName: key; LumoText { text: row.value } }
                }
                Item { objectName: 'after'; width: 50; height: 20; activeFocusOnTab: true }
            })");
        const auto selected = [&] { return scene.property("tree", "selectedKey").toString(); };
        scene.item("before").forceActiveFocus();
        scene.key(Qt::Key_Tab);
        QVERIFY(scene.item("tree").hasActiveFocus());
        QVERIFY(!scene.find("north"));
        // From "sales", the first Right opens it, the second goes to its first child "north", Down
        // goes on to "south", and Return chooses that.
        for (const Qt::Key key : {Qt::Key_Right, Qt::Key_Right, Qt::Key_Down, Qt::Key_Return})
            scene.key(key);
        QCOMPARE(selected(), "south");
        // The first Left goes from the child to its parent, the second closes the parent.
        scene.key(Qt::Key_Left);
        scene.key(Qt::Key_Left);
        scene.settle();
        QVERIFY(!scene.find("north"));
        scene.key(Qt::Key_Return);
        QCOMPARE(selected(), "sales");
        // The whole tree is one stop for Tab, so the next one leaves it, whatever row is current.
        scene.key(Qt::Key_Tab);
        QCOMPARE(scene.focused(), "after");

        // The button opens the node and leaves the selection alone.
        scene.click("sales_expandButton");
        scene.settle();
        QCOMPARE(selected(), "sales");
        scene.click("north");
        QCOMPARE(selected(), "north");
        // The first press of two chooses nothing, as the second opens or closes.
        scene.doubleClick("sales");
        scene.settle();
        QVERIFY(!scene.find("north"));
        // Presses on one row count once a second.
        QTest::qWait(1000);
        // The wait is also long enough for a delayed choice to show, if the double click had left
        // one behind.
        QCOMPARE(selected(), "north");
        scene.click("sales");
        // A node with children is not chosen at once, since a second press could follow. "north"
        // has none and was chosen without a wait.
        QCOMPARE(selected(), "north");
        QTRY_COMPARE(selected(), "sales");
        // Using the tree by pointer has not taken the focus from the item that had it.
        QCOMPARE(scene.focused(), "after");
        QCOMPARE(scene.warnings(), QStringList());
    }
};

TEST_CASE(TreeTest)
#include "TreeTest.moc"
