/*
 * Checks the tree of folders in FavoritesModel against a fake host. The host sends the tree as one
 * clearLabels and an addLabel for each folder; the model sends createLabel, editLabel and
 * deleteLabel and works with what is answered. Folders ties the two together, and its shown()
 * turns the open rows into texts to compare. A burst of pushes ends in one changed signal, which
 * some tests wait for before they look.
 */
#include "devices/side_column/FavoritesModel.h"
#include "devices/side_column/SideRow.h"
#include "support/FakeHost.h"
#include "support/TestCase.h"

#include <QSignalSpy>

namespace {

const QString channel = QStringLiteral("com.ostrane.viewer/labels");

QVariantMap folder(const char *id, const QVariant &name = {})
{
    return {{"id", id}, {"name", name}};
}

struct Folders
{
    Folders()
    {
        host.orderRefused = [this](const QString &name, const QString &) { refused.append(name); };
    }
    // Those of the usual tree: 1 (11 (111), 12), 2 (21), 3.
    void push()
    {
        host.push(channel, "clearLabels");
        for (const char *id : {"1", "11", "111", "12", "2", "21", "3"}) {
            // The parent's id is the id without its last digit: 111 goes into 11, and 1 into the
            // empty id, the top level. Parents come before their children in the list.
            const QString parent = QString(id).chopped(1);
            host.push(channel, "addLabel", QVariantList{parent, id, QStringLiteral("Folder %1").arg(id)});
        }
    }
    // All that is open, further in by one blank a level.
    QStringList shown() const
    {
        QStringList rows;
        for (const TreeRow &row : model.folders()->items().mid(1))
            rows.append(QString(row.level, ' ') + row.value.value<SideRow>().name);
        return rows;
    }
    QVariantList sent(const char *method)
    {
        QVariantList arguments;
        // This takes the calls to other methods too, so asking for one method loses the rest.
        for (const FakeHost::Call &call : host.take(channel)) {
            if (call.method == QLatin1StringView(method))
                arguments.append(call.argument);
        }
        return arguments;
    }

    // What people were told of as it was before.
    QStringList refused;
    // Made after refused, which its callback fills, and before model, which is built on it. They
    // are destroyed in the reverse order.
    FakeHost host;
    mutable FavoritesModel model{host};
};

} // namespace

class FavoritesModelTest : public QObject
{
    Q_OBJECT

private slots:
    void pushesAreShownTogether()
    {
        Folders folders;
        FavoritesModel &model = folders.model;
        QSignalSpy changed(&model, &FavoritesModel::changed);
        folders.push();
        QTRY_COMPARE(folders.shown(), QStringList({"Folder 1", "Folder 2", "Folder 3"}));
        QCOMPARE(changed.count(), 1);
        // No name, a number for an id, an empty id and no list at all: each is answered with an
        // error.
        for (const QVariant &wrong : {QVariant(QVariantList{"", "10"}), QVariant(QVariantList{"", 10, "Number"}),
                                      QVariant(QVariantList{"", "", "Without an id"}), QVariant("10")})
            QVERIFY(!folders.host.push(channel, "addLabel", wrong).error.isEmpty());
        QCOMPARE(folders.host.push(channel, "addLabel", QVariantList{"42", "10", "Lost"}).error, QString());

        // What is open stays open, though all of them go and come.
        model.folders()->setOpen("1", true);
        QSignalSpy removed(model.folders(), &TreeModel::rowsRemoved);
        // The same ids come back, so their rows are kept: none is removed, and 1 stays open.
        folders.push();
        QVERIFY(changed.wait());
        QCOMPARE(folders.shown(), QStringList({"Folder 1", " Folder 11", " Folder 12", "Folder 2", "Folder 3"}));
        QCOMPARE(removed.count(), 0);

        // A menu that is open keeps its folders.
        const TreeNode first = model.rootNode().folders().value(0).value<TreeNode>();
        folders.host.push(channel, "clearLabels");
        QVERIFY(model.isEmpty());
        QCOMPARE(first.title(), "Folder 1");
        QCOMPARE(first.folders().value(1).value<TreeNode>().title(), "Folder 12");
    }

    void theHostSaysHowALevelLooks()
    {
        Folders folders;
        FavoritesModel &model = folders.model;
        folders.push();
        model.folders()->setOpen("1", true);
        // The answer is the whole level in its new order, and only the folder that is new needs a
        // name.
        folders.host.answer(channel, "createLabel", QVariantList{folder("12"), folder("9", "Lab"), folder("11")});
        QSignalSpy created(&model, &FavoritesModel::favoriteCreated);
        model.addNewEditableNode("1");
        QCOMPARE(model.currentlyEditingFavoriteId(), "newNode");
        // The row to be named comes last in its folder. The blank is its level, and the name is
        // still empty.
        QCOMPARE(folders.shown().value(3), " ");
        model.submitName("  Lab ");
        QCOMPARE(folders.sent("createLabel"), QVariantList({QVariant(QVariantList{"Lab", "1"})}));
        QCOMPARE(folders.shown(),
                 QStringList({"Folder 1", " Folder 12", " Lab", " Folder 11", "Folder 2", "Folder 3"}));
        QCOMPARE(created.value(0).value(0), QVariant("9"));
        model.folders()->setOpen("11", true);
        QCOMPARE(folders.shown().value(4), "  Folder 111");

        // A new name is kept as it was typed, and known folders keep theirs. Those left out have gone.
        folders.host.answer(channel, "editLabel", QVariantList{folder("9", "old"), folder("12", "other")});
        model.beginRenaming("9");
        model.submitName(" Lab 2 ");
        QCOMPARE(folders.sent("editLabel"), QVariantList({QVariant(QVariantList{"9", " Lab 2 ", "1"})}));
        // One blank is for the level and one is from the typed name. The names in the answer are
        // ignored, and 11 isn't listed, so it goes.
        QCOMPARE(folders.shown(), QStringList({"Folder 1", "  Lab 2 ", " Folder 12", "Folder 2", "Folder 3"}));

        // A folder can't be put into itself, nor twice into another.
        folders.host.answer(channel, "editLabel", QVariantList{folder("1"), folder("12"), folder("12"), folder("2")});
        model.beginRenaming("12");
        model.submitName("Folder 12");
        // 1 is skipped inside itself, the second 12 is dropped, and 2 moves in from the top level.
        QCOMPARE(folders.shown(), QStringList({"Folder 1", " Folder 12", " Folder 2", "Folder 3"}));

        // An answer that doesn't name a new one changes nothing.
        folders.host.answer(channel, "createLabel", QVariantList{folder("9")});
        model.addNewEditableNode("1");
        model.submitName("Lab");
        // 12 and 2 stay though the answer leaves them out, and the row that was being named has
        // gone.
        QCOMPARE(folders.shown(), QStringList({"Folder 1", " Folder 12", " Folder 2", "Folder 3"}));
    }

    void pushesLeaveTheNameAloneThatIsTyped()
    {
        for (const bool isNew : {true, false}) {
            Folders folders;
            FavoritesModel &model = folders.model;
            folders.push();
            QTRY_COMPARE(folders.shown().size(), 3);
            if (isNew)
                model.addNewEditableNode("2");
            else
                model.beginRenaming("2");
            const QStringList before = folders.shown();
            QSignalSpy touched(model.folders(), &TreeModel::dataChanged);
            QSignalSpy removed(model.folders(), &TreeModel::rowsRemoved);
            QSignalSpy changed(&model, &FavoritesModel::changed);
            folders.host.push(channel, "clearLabels");
            folders.host.push(channel, "addLabel", QVariantList{"", "5", "Another"});
            QVERIFY(changed.wait());
            // The new tree has arrived by now, but the rows keep showing the old one until the
            // naming ends.
            QCOMPARE(folders.shown(), before);
            QCOMPARE(touched.count() + removed.count(), 0);

            // The folder has gone, so the host refuses, and says so.
            model.submitName("Lab");
            // A refused new folder is told by the name typed, a refused renaming by the name it
            // had.
            QCOMPARE(folders.refused, QStringList(isNew ? "Lab" : "Folder 2"));
            QCOMPARE(folders.shown(), QStringList("Another"));
        }
    }

    void searchesAtEveryDepth()
    {
        Folders folders;
        FavoritesModel &model = folders.model;
        folders.push();
        model.setSearchText("ER 1");
        // Case doesn't matter, and the match may be anywhere in the name. Hits are listed flat,
        // level by level, which puts 111 after 12.
        QCOMPARE(folders.shown(), QStringList({"Folder 1", "Folder 11", "Folder 12", "Folder 111"}));
        model.folders()->setOpen("11", true);
        QCOMPARE(folders.shown().value(2), " Folder 111");
        // A new one can be seen, whatever its name is.
        model.addNewEditableNode("");
        // Four hits, 111 once more under the opened 11, and the new row make six.
        QCOMPARE(folders.shown().size(), 6);
        model.cancelNaming();
        QCOMPARE(folders.shown().size(), 5);
        // The blank at the end counts, and no name has a 1 followed by one.
        model.setSearchText("1 ");
        QCOMPARE(folders.shown(), QStringList());
        model.setSearchText({});
        QCOMPARE(folders.shown(), QStringList({"Folder 1", "Folder 2", "Folder 3"}));
        QCOMPARE(folders.sent("createLabel"), QVariantList());
    }

    void deletesWhatTheQuestionNamed()
    {
        Folders folders;
        FavoritesModel &model = folders.model;
        folders.push();
        folders.host.answer(channel, "deleteLabel");
        model.updateSelected("111");
        model.setBulkSelectionMode(true);
        model.updateBulkSelection("21", true);
        model.updateBulkSelection("11", true);
        model.updateBulkSelection("1", true);
        QVERIFY(model.isTicked("111"));
        // It goes with the folder around it.
        model.updateBulkSelection("11", false);
        // Given in the order of the tree, not of the ticking. 111 is ticked too but left out, as
        // deleting 1 takes it along.
        const QStringList asked = model.tickedFolders();
        QCOMPARE(asked, QStringList({"1", "21"}));
        QCOMPARE(model.titlesOf(asked), "Folder 1, Folder 21");

        // While the question is open, somebody ticks another one, and the host pushes.
        model.updateBulkSelection("3", true);
        folders.push();
        folders.host.hold(channel, "deleteLabel");
        // Works from the list it's given, so the later tick on 3 doesn't count. The ids go one at
        // a time: 21 waits for the answer to 1.
        model.deleteFavorites(asked);
        model.setBulkSelectionMode(false);
        QCOMPARE(folders.sent("deleteLabel"), QVariantList{QVariant("1")});
        // What is left comes before the answer.
        folders.host.push(channel, "clearLabels");
        for (const char *id : {"2", "21", "3"})
            folders.host.push(channel, "addLabel", QVariantList{QString(id).chopped(1), id, id});
        folders.host.answer(channel, "deleteLabel");
        // The held answer to 1 arrives after a tree without 1, and that must not keep 21 from
        // being sent.
        folders.host.release();
        QCOMPARE(folders.sent("deleteLabel"), QVariantList{QVariant("21")});
        QCOMPARE(folders.shown(), QStringList({"2", "3"}));
        // The devices of a folder that has gone with another one aren't shown any longer.
        QCOMPARE(model.selectedFavoriteId(), QString());

        // Leaving forgets the ticks.
        model.setBulkSelectionMode(true);
        QCOMPARE(model.tickedFolders(), QStringList());
    }

    void stopsAtTheFirstRefusal()
    {
        Folders folders;
        FavoritesModel &model = folders.model;
        folders.push();
        folders.host.answer(channel, "deleteLabel", [&](const QVariant &id) {
            // The refusal set while 11 is being answered meets the next call: 11 is still deleted,
            // and 12 is refused.
            if (id == "11")
                folders.host.refuse(channel, "deleteLabel", "no");
            return QVariant();
        });
        model.updateSelected("12");
        model.deleteFavorites({"gone", "3", "11", "12", "2"});
        // The id that no folder has is skipped without a call, and 2 isn't sent once 12 is
        // refused.
        QCOMPARE(folders.sent("deleteLabel"), QVariantList({"3", "11", "12"}));
        QCOMPARE(folders.refused, QStringList("Folder 12"));
        QCOMPARE(folders.shown(), QStringList({"Folder 1", "Folder 2"}));
        // Its devices were taken off before.
        QCOMPARE(model.selectedFavoriteId(), QString());
    }
};

TEST_CASE(FavoritesModelTest)
#include "FavoritesModelTest.moc"
