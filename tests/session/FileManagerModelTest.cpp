/*
 * Tests FileManagerModel without any scene, against a FakeHost that can answer a call, refuse it,
 * or hold it until release(). Tests build their own Fixture, so nothing is carried from one to the
 * next. Listings go in through list() or a push, and the calls that come out are taken with sent()
 * or host.take(), which leave only newer ones for the next look. Many tests put a listing or a
 * second request between a call and its answer, to show that choices belong to names in one folder
 * and that late answers leave newer choices alone.
 */
#include "session/file_transfer/FileManagerModel.h"
#include "support/FakeHost.h"
#include "support/TestCase.h"

#include <QSignalSpy>

namespace {

const QString actions = QStringLiteral("com.ostrane.viewer/fopsActions");
const QString pushes = QStringLiteral("com.ostrane.viewer/fopsData");

} // namespace

// What the user does to files, against a host that lists, changes and carries them as it likes.
class FileManagerModelTest : public QObject
{
    Q_OBJECT

private:
    using Calls = QList<FakeHost::Call>;

    // A host with its model and both sides. The order of the members matters: files takes host
    // when it is made, and local and remote refer into files.
    struct Fixture
    {
        // The members exist before this body runs, so the model is already connected to the host
        // when the answers are set.
        Fixture()
        {
            for (const char *method : {"start", "fetchRoot", "home", "upFolder", "refresh", "enterFolder", "sortBy",
                                       "createFolder", "renameItem", "deleteItem", "transferItem", "cancelTransfer"})
                host.answer(actions, method);
        }

        // Names that end in a slash are folders.
        void list(bool isLocal, const QString &path, const QStringList &names, const QString &sortKey = "name",
                  bool sortFlag = false)
        {
            // Seven values come first: side, flag, path, error, sort key, sort flag and count.
            // Each name adds four more, so a listing of two names has 7 + 2 * 4 = 15.
            QVariantList listing = values(isLocal, false, path);
            listing << QVariant() << sortKey << sortFlag << int(names.size());
            // Every file gets the same size and time. showsAFolderAsListed expects this time to
            // read 01/01/1970.
            for (const QString &name : names)
                listing << QString(name).remove(u'/') << name.endsWith(u'/') << 10 << Q_INT64_C(116444736000000000);
            QCOMPARE(host.push(pushes, "directoryChanged", listing).error, QString());
        }
        // The local folder "/a". Listing it again is news of the same folder, so what was chosen
        // in it stays chosen as far as the names are still there.
        void list(const QStringList &names) { list(true, "/a", names); }

        // With the default modifier a press toggles one name and leaves the others, so press({"b",
        // "c"}) selects both, and a name that was already selected comes out.
        void press(const QStringList &names, int modifiers = Qt::MetaModifier)
        {
            for (const QString &name : names)
                local.press(name, modifiers);
        }
        QStringList selected() const { return local.selection().names; }
        // The arguments of the calls of this method since the last time.
        QVariantList sent(const QString &method)
        {
            // All calls are taken from the host, also those of other methods, which are dropped. A
            // test that compares several methods has to use host.take() or host.methods() instead.
            QVariantList arguments;
            for (const FakeHost::Call &call : host.take(actions)) {
                if (call.method == method)
                    arguments.append(call.argument);
            }
            return arguments;
        }

        FakeHost host;
        FileManagerModel files{host};
        FileView &local = *files.localView();
        FileView &remote = *files.remoteView();
    };

    // Lists inside of a list: braces would copy a single one instead.
    static QVariantList lists(std::initializer_list<QVariantList> items)
    {
        QVariantList all;
        // append() with a QVariantList would add its elements one by one, so each list is wrapped
        // in a QVariant to stay a single element.
        for (const QVariantList &item : items)
            all.append(QVariant(item));
        return all;
    }

private slots:
    // A host that takes its time would look for a folder of the same name in it.
    void opensAFolderOnceUntilItIsShown()
    {
        Fixture it;
        it.list({"Letters/", "Photos/"});
        // Only the first request is sent. The other two wait until it is known which folder comes
        // up.
        for (const char *name : {"Letters", "Letters", "Photos"})
            it.files.navigateToFolder(&it.local, name);
        QCOMPARE(it.sent("enterFolder"), lists({{true, "Letters"}}));
        // The path is another one now, so the two waiting requests are dropped, even though this
        // folder has a Letters of its own.
        it.list(true, "/a/Letters", {"Letters/"});
        it.files.navigateToFolder(&it.local, "Letters");
        it.files.navigateToFolder(&it.local, "Letters");
        // It was locked, so the folder is the same.
        it.list(true, "/a/Letters", {"Letters/"});
        // The first of the two went out at once. The second waited for the listing, which had the
        // same path, and was then sent.
        QCOMPARE(it.sent("enterFolder"), lists({{true, "Letters"}, {true, "Letters"}}));
    }

    // The host knows files by their names in the folder that it has gone to, not in the one that people still see.
    void whatIsAskedOfAFolderReachesNoOther()
    {
        // The same requests with two outcomes: when "/" is shown they were meant for a folder that
        // has been left, and when "/a" is shown again they still hold.
        for (const char *shownThen : {"/", "/a"}) {
            Fixture it;
            it.list({"a", "b", "c/"});
            // The question and the rename field are opened while "/a" is shown and answered only
            // after the way up has been asked for.
            it.press({"a"});
            it.local.askToDelete();
            it.files.startRename(&it.local, "b");
            it.files.navigateFolderUp(&it.local);
            it.files.deleteAsked(&it.local);
            it.files.rename(&it.local, "d");
            it.files.createFolder(&it.local, "New folder");
            it.files.navigateToFolder(&it.local, "c");
            QVERIFY(!it.host.methods(actions).contains("deleteItem"));
            // Clears what was called so far, upFolder included, so that the comparison sees only
            // what the listing sets free.
            it.host.take(actions);
            it.list(true, shownThen, {"a", "b", "c/"});
            const QStringList all{"deleteItem", "renameItem", "createFolder", "enterFolder"};
            // In the same folder all four go out, in the order in which they were asked for. In
            // another one none does.
            QCOMPARE(it.host.methods(actions), shownThen == QLatin1String("/a") ? all : QStringList());
        }
    }

    void aNewStartKnowsNothingOfTheLast()
    {
        Fixture it;
        it.host.push(pushes, "enable", true);
        it.list({"a"});
        it.press({"a"});
        it.local.askToDelete();
        it.files.startRename(&it.local, "a");
        // Leaves the model waiting for a listing, so that the new folder asked for next is held
        // back and still pending at the switch.
        it.files.navigateHome(&it.local);
        it.files.createFolder(&it.local, "New folder");
        it.host.push(pushes, "enable", false);
        it.host.push(pushes, "enable", true);
        QVERIFY(!it.local.isListed() && it.local.isEmpty());
        // The half-done rename and the open question are gone with the old session, though the
        // same folder will be listed again.
        QCOMPARE(it.local.renamed() + it.local.namesToDelete().join(u' '), "");
        it.host.take(actions);
        it.list({"a"});
        // The other folder isn't known yet.
        it.press({"a"});
        it.files.transferSelected(&it.local);
        // Covers two things at once: the createFolder from before the restart isn't sent after
        // all, and a transfer has no target while the remote folder is unknown.
        QCOMPARE(it.host.methods(actions), QStringList());
    }

    void whatTheHostRefusesIsToldOnce()
    {
        Fixture it;
        it.list({"a"});
        it.host.refuse(actions, "upFolder", "locked");
        // The warning is expected: ignoreMessage() keeps it out of the log and fails the test if
        // it never comes.
        QTest::ignoreMessage(QtWarningMsg, "Failed to up folder: 'locked'.");
        it.files.navigateFolderUp(&it.local);
        QVERIFY(!it.files.takeError().isEmpty());

        it.host.refuse(actions, "createFolder", "full");
        // Refused and held: the refusal reaches the model only at release(), after the host has
        // told of the same failure in its own words.
        it.host.hold(actions, "createFolder");
        QTest::ignoreMessage(QtWarningMsg, "Failed to create folder: 'full'.");
        it.list({"a", "b/"});
        it.files.createFolder(&it.local, "New folder");
        it.host.push(pushes, "fileOperationError", "The disk is full.");
        it.host.release();
        // The pushed error is the one that people read. The refusal that came after it adds no
        // second message.
        QCOMPARE(it.files.takeError(), "The disk is full.");
        QVERIFY(!it.files.hasErrorToTell());

        // What waits for the folder to be listed would wait in silence.
        it.host.refuse(actions, "refresh", "offline");
        // Starts the wait for a listing. The createFolder below has to wait as well and has the
        // folder refreshed, and that refresh is refused.
        it.files.navigateToFolder(&it.local, "b");
        QTest::ignoreMessage(QtWarningMsg, "Failed to refresh: 'offline'.");
        it.files.createFolder(&it.local, "New folder");
        QVERIFY(it.files.takeError().endsWith("offline"));
        // What was told as failed stays undone, and can be asked for again.
        it.press({"a"});
        it.local.askToDelete();
        it.files.startRename(&it.local, "a");
        // Two warnings, one for each of the requests below, as both ask for a refresh while the
        // folder isn't listed.
        for (int i = 0; i < 2; ++i)
            QTest::ignoreMessage(QtWarningMsg, "Failed to refresh: 'offline'.");
        it.files.deleteAsked(&it.local);
        it.files.rename(&it.local, "c");
        it.host.take(actions);
        it.list({"a", "b/"});
        // A listing has come at last, but both requests were already told as failed and must not
        // be carried out behind the user's back.
        QCOMPARE(it.host.methods(actions), QStringList());
        // The field is still open on a.txt, so the same rename goes through once the folder is
        // listed.
        it.files.rename(&it.local, "c");
        QCOMPARE(it.host.methods(actions), QStringList("renameItem"));

        it.host.refuse(actions, "fetchRoot", "gone");
        const QVariantList names = values(QString("Desk"), 0, QString("Server"), 0);
        // The host's push gets the refusal of the model's own call as its error, and the model
        // doesn't count as ready.
        QCOMPARE(it.host.push(pushes, "initFileManager", names).error, "gone");
        QVERIFY(!it.files.ready());
    }

    void startsWhenBothComputersAreListed()
    {
        Fixture f;
        f.host.push(pushes, "enable", true);
        // Being switched on only makes the files available. The window stays closed until it is
        // asked for.
        QVERIFY(f.files.enabled() && !f.files.visible());
        f.files.startFileManager(true);
        f.host.push(pushes, "showUi");
        QVERIFY(f.files.visible() && !f.files.ready());
        // Until the names have arrived, opening by the user and by the host each send start.
        QCOMPARE(f.host.take(actions), (Calls{{actions, "start", true}, {actions, "start", true}}));

        // The host answers for the roots only while its own call waits.
        f.host.hold(actions, "fetchRoot");
        // Three values instead of four are refused with an error, and the proper push after it
        // works as if nothing had been.
        QVERIFY(!f.host.push(pushes, "initFileManager", values(QString("Desk"), 0, QString("Server"))).error.isEmpty());
        const QVariantList names = values(QString("Desk"), 0, QString("Server"), 0);
        // The push stays unanswered as long as the model's own fetchRoot calls are held.
        QVERIFY(!f.host.push(pushes, "initFileManager", names).answered);
        QVERIFY(!f.files.ready());
        f.host.release();
        f.host.release();
        QVERIFY(f.files.ready());
        QCOMPARE(f.local.machineName() + f.remote.machineName(), "DeskServer");
        // Both roots are fetched, the local one first, before either side is asked for its home.
        QCOMPARE(f.host.take(actions),
                 (Calls{{actions, "fetchRoot", true},
                        {actions, "fetchRoot", false},
                        {actions, "home", true},
                        {actions, "home", false}}));
        // Once the model is ready, showing the window again needs no new start.
        f.host.push(pushes, "showUi");
        QCOMPARE(f.host.take(actions), Calls());
    }

    void staysOffWhenSwitchedOffWhileItStarts()
    {
        Fixture f;
        f.host.push(pushes, "enable", true);
        f.files.startFileManager(true);
        // Held so that the switch-off falls between the calls for the roots and their answers.
        f.host.hold(actions, "fetchRoot");
        f.host.push(pushes, "initFileManager", values(QString("Desk"), 0, QString("Server"), 0));
        f.host.push(pushes, "enable", false);
        f.host.release();
        f.host.release();
        // The late answers must not bring back a session that has been switched off in the
        // meantime.
        QVERIFY(!f.files.ready() && !f.files.visible() && !f.files.enabled());
        f.host.take(actions);
        f.files.startFileManager(true);
        // Nothing is left of the earlier start, so opening begins with start again.
        QCOMPARE(f.host.methods(actions), QStringList("start"));
    }

    void showsAFolderAsListed()
    {
        Fixture f;
        // The names are in no alphabetical order, and the rows below follow the host's order as it
        // came.
        f.list(true, "home/me", {"docs/", "archive.tar.gz", ".profile", "README"}, "lastModified", true);
        const auto value = [&](int row, FileView::Role role) { return f.local.data(f.local.index(row), role); };
        QCOMPARE(value(0, FileView::IsDirectory), true);
        // Only the last part counts as the extension: archive.tar.gz gives ".gz".
        QCOMPARE(value(1, FileView::Extension), ".gz");
        // In .profile the dot is at the very start and begins no extension.
        QCOMPARE(value(2, FileView::Extension), "");
        QCOMPARE(value(3, FileView::Extension), "");
        QCOMPARE(value(3, FileView::Modified), "01/01/1970");
        QCOMPARE(f.local.sortKey(), int(FileViewSortKeys::LastModified));
        QCOMPARE(f.local.currentPathForDisplay(), "home/me");

        // The fourth value holds an error here, where the other listings have an empty one, and
        // the count is 0.
        QVariantList denied = values(true, true, QString(), QString("AccessDenied"), QString("size"), false, 0);
        // One value more than the count calls for is accepted and left alone.
        f.host.push(pushes, "directoryChanged", denied + values(QString("ignored")));
        QVERIFY(f.local.accessDenied() && f.local.isEmpty());
        // An empty path is shown as "/", so people see a root and not a blank.
        QCOMPARE(f.local.currentPathForDisplay(), "/");

        f.list({"a"});
        // No sort key is called "date", which makes this listing wrong as a whole.
        denied[4] = "date";
        // Announces two names and brings one, so reading four values for the second would run past
        // the end.
        QVariantList tooShort = values(true, false, QString("/b")) << QVariant() << "name" << false << 2;
        tooShort << "x" << false << 1 << 1;
        for (const QVariant &wrong : QVariantList{{}, QVariant(denied), QVariant(tooShort)})
            QVERIFY(!f.host.push(pushes, "directoryChanged", wrong).error.isEmpty());
        // A listing that is refused changes nothing: path and rows are those of the last good one.
        QCOMPARE(f.local.path(), "/a");
        QCOMPARE(f.local.rowCount(), 1);
    }

    // Each row tells what is selected in a to g before, which name is pressed with which
    // modifiers, and what is selected after.
    void clicksSelect_data()
    {
        QTest::addColumn<QStringList>("before");
        QTest::addColumn<QString>("name");
        QTest::addColumn<int>("modifiers");
        QTest::addColumn<QStringList>("after");
        const auto row = [](const char *what, const char *before, const char *name, int modifiers, const char *after) {
            // Empty parts are skipped, so "" means no names at all and not one name that is empty.
            const auto split = [](const char *names) { return QString(names).split(u' ', Qt::SkipEmptyParts); };
            QTest::newRow(what) << split(before) << name << modifiers << split(after);
        };
        row("one", "", "d", 0, "d");
        // A plain press on the only selected file clears it, while one on a file among several
        // leaves that file alone selected.
        row("the only one again", "d", "d", 0, "");
        row("one of several", "c f", "f", 0, "f");
        row("backwards", "f", "c", Qt::ShiftModifier, "c d e f");
        // The range starts at the first selected row, c, and reaches to the pressed one, g.
        row("on from the first", "c d e", "g", Qt::ShiftModifier, "c d e f g");
        // With nothing selected, the range starts at the top row.
        row("from the top", "", "c", Qt::ShiftModifier, "a b c");
        // Meta has the upper hand over Shift: b is added and c and d between them are not. The
        // result follows the order of the listing, not that of the presses.
        row("one more, in order", "e", "b", Qt::MetaModifier | Qt::ShiftModifier, "b e");
        row("one less", "b e", "e", Qt::MetaModifier, "b");
        // Counts as a plain press here, so e replaces b.
        row("Control is no toggle", "b", "e", Qt::ControlModifier, "e");
        // A press can arrive for a row that a listing has just removed, and then the selection
        // stays as it was.
        row("one that has gone", "b", "z", 0, "b");
    }
    void clicksSelect()
    {
        QFETCH(const QStringList, before);
        QFETCH(const QString, name);
        QFETCH(const int, modifiers);
        QFETCH(const QStringList, after);
        Fixture f;
        f.list({"a", "b", "c", "d", "e", "f", "g"});
        f.press(before);
        f.press({name}, modifiers);
        QCOMPARE(f.selected(), after);
        if (before.contains(name))
            return;
        f.local.clearSelection();
        // In multi-select mode plain presses add to the selection, so they must give what the
        // presses with Meta gave before.
        f.local.toggleMultiSelectMode();
        f.press(before, Qt::NoModifier);
        QCOMPARE(f.selected(), before);
    }

    void whatIsChosenFollowsItsNames()
    {
        Fixture f;
        f.list({"b", "c", "d", "e"});
        // Sets up everything that can be chosen at once, a selection, an open question and a
        // half-typed rename, and then lets listings come.
        f.press({"b", "d", "e"});
        f.local.askToDelete();
        f.files.startRename(&f.local, "d");
        f.local.setProperty("newName", "half-typ");
        // A reset would make an attached view rebuild all its rows, the one with the rename field
        // included, so none may happen.
        QSignalSpy resets(&f.local, &QAbstractItemModel::modelReset);

        // Others come and go, also above.
        f.list({"a", "b", "ba", "d", "e"});
        QCOMPARE(f.selected(), (QStringList{"b", "d", "e"}));
        QCOMPARE(f.local.namesToDelete(), (QStringList{"b", "d", "e"}));
        // a and ba have come and c has gone, which puts d at row 3, where it was at row 2.
        QCOMPARE(f.local.data(f.local.index(3), FileView::IsRenaming), true);
        QCOMPARE(f.local.property("newName"), "half-typ");
        // In another order.
        f.list(true, "/a", {"e", "d", "ba", "b", "a"}, "name", true);
        // The selection is given in the order of the new listing, so b, d, e has become e, d, b.
        QCOMPARE(f.selected(), (QStringList{"e", "d", "b"}));
        QCOMPARE(f.local.renamed(), "d");
        // Two of them go.
        f.list({"a", "b"});
        QCOMPARE(f.selected(), QStringList("b"));
        // The question goes on naming all three, since its text must not change while someone
        // reads it.
        QCOMPARE(f.local.namesToDelete(), (QStringList{"b", "d", "e"}));
        // The file that was being renamed has gone, and the rename ends with it.
        QCOMPARE(f.local.renamed(), "");
        // The same names elsewhere are other files.
        f.files.startRename(&f.local, "b");
        f.list(true, "/other", {"a", "b"});
        QCOMPARE(f.selected() + f.local.namesToDelete(), QStringList());
        QCOMPARE(f.local.renamed(), "");
        QCOMPARE(resets.size(), 0);
    }

    void deletesWhatTheQuestionNamed()
    {
        Fixture f;
        f.list({"a", "b", "c", "d"});
        f.press({"b", "c"});
        f.local.askToDelete();
        // Selected after the question was asked, so a is no part of it.
        f.press({"a"});
        // b disappears while the question is open.
        f.list({"0", "a", "c", "d"});
        f.files.deleteAsked(&f.local);
        // b has gone and a wasn't named, which leaves c as the only file to delete.
        QCOMPARE(f.sent("deleteItem"), lists({values(true, QString("c"))}));
        QCOMPARE(f.selected(), QStringList("a"));

        f.local.askToDelete();
        // The question was about a in "/a". The a in "/other" is another file, and a late Yes must
        // not touch it.
        f.list(true, "/other", {"a"});
        f.files.deleteAsked(&f.local);
        f.local.askToDelete();
        f.local.stopAsking();
        // A question that was stopped can't be answered any more.
        f.files.deleteAsked(&f.local);
        QCOMPARE(f.sent("deleteItem"), QVariantList());
    }

    void renamesTheFileThatTheFieldStoodOn()
    {
        Fixture f;
        f.list({"a", "b"});
        f.list(false, "/r", {"x"});
        // No field is open yet, so this sends nothing, as the full list of calls at the end
        // confirms.
        f.files.rename(&f.local, "nothing");
        f.files.startRename(&f.remote, "x");
        f.files.startRename(&f.local, "b");
        // There is one rename at a time for both sides together: starting it on the left ends it
        // on the right.
        QCOMPARE(f.remote.renamed(), "");
        // Pushes b down from row 1 to row 2 while its field is open.
        f.list({"0", "a", "b"});

        f.host.refuse(actions, "renameItem", "exists");
        QTest::ignoreMessage(QtWarningMsg, "Failed to rename item: 'exists'.");
        f.files.rename(&f.local, "a");
        // After a refusal the field stays on b, so another name can be tried.
        QCOMPARE(f.local.renamed(), "b");
        // Takes the refusal back, so that the next rename succeeds.
        f.host.answer(actions, "renameItem");
        // By two Enters.
        f.host.hold(actions, "renameItem");
        f.files.rename(&f.local, "c");
        // The first call is still held when the second Enter comes, so it must not send the rename
        // again.
        f.files.rename(&f.local, "c");
        f.host.release();
        QCOMPARE(f.local.renamed(), "");
        QCOMPARE(f.sent("renameItem"),
                 lists({values(true, QString("b"), QString("a")), values(true, QString("b"), QString("c"))}));
    }

    void sendsWhatWasSelectedOrDragged()
    {
        Fixture f;
        f.list({"a", "b", "c", "d"});
        f.list(false, "/r", {"x"});
        const auto call = [](const char *name) { return values(true, QString(name), QString("/a"), QString("/r")); };
        f.press({"b", "c"});
        f.host.hold(actions, "transferItem");
        // Sends b and c while the answers are held, and d is selected before they come.
        f.files.transferSelected(&f.local);
        f.press({"d"});
        f.host.release();
        // When the answers come, b and c leave the selection, but d was chosen later and stays.
        QCOMPARE(f.selected(), QStringList("d"));
        QCOMPARE(f.sent("transferItem"), lists({call("b"), call("c")}));

        // The selection goes, wherever the drag began.
        FileDrag &drag = *f.files.drag();
        // Begun on a, while d is the one selected. The drag takes d with it and empties the
        // selection.
        drag.start(&f.local, "a");
        QCOMPARE(f.selected(), QStringList());
        // Selected while the drag is under way, so it doesn't join what is being dragged.
        f.press({"b"});
        f.host.push(pushes, "transferProgress", values(0, 1, QString("x"), 10, 5));
        f.list({"0", "a", "b", "c", "d"});
        f.files.drop(&f.remote);
        QCOMPARE(f.sent("transferItem"), lists({call("d")}));
        f.local.clearSelection();

        drag.start(&f.local, "a");
        // Files dropped on the side that they come from go nowhere.
        f.files.drop(&f.local);
        drag.start(&f.local, "a");
        // The folder changes under the drag, and "/other" has a different a. Neither of the two
        // drops that follow may send it.
        f.list(true, "/other", {"a"});
        f.files.drop(&f.remote);
        f.files.drop(&f.remote);
        QCOMPARE(f.sent("transferItem"), QVariantList());
    }

    void aNewFolderLeavesWhatWasSelectedMeanwhile()
    {
        Fixture f;
        f.list({"a", "b"});
        f.press({"a"});
        f.host.hold(actions, "createFolder");
        f.files.createFolder(&f.local, "New folder");
        // Added to a while the new folder is still being made.
        f.press({"b"});
        f.host.release();
        // The answer takes out a, which was selected when the folder was asked for, and leaves the
        // later b.
        QCOMPARE(f.selected(), QStringList("b"));
    }

    void theHostSorts()
    {
        Fixture f;
        f.list({"a", "b"});
        f.press({"a"});
        // The listing is already sorted by name with the flag false, so asking for the same key
        // flips the flag to true.
        f.files.sortBy(&f.local, FileViewSortKeys::Name);
        QCOMPARE(f.selected(), QStringList());
        // Another key starts with the flag false, whatever the flag of the present one is.
        f.files.sortBy(&f.local, FileViewSortKeys::LastModified);
        f.list(true, "/a", {"b", "a"}, "name", true);
        // What counts is the order last listed by the host, name with the flag true, and not the
        // lastModified that was asked for. So this flips the flag to false.
        f.files.sortBy(&f.local, FileViewSortKeys::Name);
        QCOMPARE(f.sent("sortBy"),
                 lists({values(true, QString("name"), true), values(true, QString("lastModified"), false),
                        values(true, QString("name"), false)}));
    }

    void transfersMoveFromTheQueueIntoTheHistory()
    {
        Fixture f;
        const TransferView &queue = *f.files.transferQueue();
        const TransferView &history = *f.files.transferHistory();
        // The first two numbers together tell one transfer from another. A push with a known pair
        // updates its row, and a new pair adds one.
        const auto progress = [&](qint64 a, qint64 b, int total, int done) {
            f.host.push(pushes, "transferProgress", values(a, b, QString("f%1").arg(b), total, done));
        };
        progress(0, 1, 1000, 999);
        progress(7, 2, 0, 0);
        progress(0, 3, 50, 0);
        // 999 of 1000 is 99.9 percent and is rounded up to 100.
        QCOMPARE(queue.data(queue.index(0), TransferView::Percent), 100);
        // A total of 0 has to give 0 percent instead of a division by zero.
        QCOMPARE(queue.data(queue.index(1), TransferView::Percent), 0);
        QCOMPARE(queue.data(queue.index(1), TransferView::IsDirectory), true);
        // The same pair again, so the total of 50 is replaced by 60 and not added to it.
        progress(0, 3, 60, 30);
        QCOMPARE(queue.transfers().at(2).status, FileTransferStatus::InProgress);
        // 1000 + 0 + 60, with the updated total of the third transfer.
        QCOMPARE(queue.totalSize(), 1060);

        // Nothing is selected yet, so nothing may be cancelled.
        f.files.stopSelectedTransfer();
        f.files.transferQueue()->press(2);
        // The first transfer leaves the queue and the selected one moves up from row 2 to row 1.
        // The selection has to go with it.
        f.host.push(pushes, "finishedTransfer", values(0, 1));
        f.files.stopSelectedTransfer();
        QCOMPARE(f.sent("cancelTransfer"), lists({values(Q_INT64_C(0), Q_INT64_C(3))}));
        // This transfer has already left the queue, so the second report adds nothing to the
        // history, which ends with two entries.
        f.host.push(pushes, "finishedTransfer", values(0, 1));
        f.host.push(pushes, "cancelledTransfer", values(0, 3));
        QVERIFY(!queue.hasSelection());
        QCOMPARE(history.count(), 2);
        f.files.transferHistory()->press(0);
        f.files.transferHistory()->removeSelected();
        // The selection went with the removed entry, so this second call must not take the next
        // one. The total of 60 shows that the cancelled transfer is still there.
        f.files.transferHistory()->removeSelected();
        QCOMPARE(history.totalSize(), 60);
        f.host.take(actions);
        // One transfer is still in the queue. It is closed here without a cancelTransfer to the
        // host.
        f.host.push(pushes, "enable", false);
        QCOMPARE(queue.count(), 0);
        QCOMPARE(history.transfers().last().status, FileTransferStatus::WasCancelled);
        QCOMPARE(f.host.methods(actions), QStringList());
    }

    void countsBeyondAllReason()
    {
        Fixture f;
        const qint64 most = std::numeric_limits<qint64>::max();
        // Two transfers, with totals of 1 and of the largest 64-bit number.
        for (int i = 0; i < 2; ++i)
            f.host.push(pushes, "transferProgress", values(0, i, QString("f"), i ? most : 1, most));
        // The total of the first one swings from 1 to a huge negative number and then to the
        // largest, so a running sum has to take each old total out correctly.
        f.host.push(pushes, "transferProgress", values(0, 0, QString("f"), -most, most));
        f.host.push(pushes, "transferProgress", values(0, 0, QString("f"), most, most));
        const TransferView &queue = *f.files.transferQueue();
        // Twice the largest 64-bit number doesn't fit into that type, so the sum has to be kept as
        // a double.
        QCOMPARE(queue.totalSize(), 2 * double(most));
        f.host.push(pushes, "transferProgress", values(0, 0, QString("f"), 1, most));
        // A total of 1 with so much done gives a percentage beyond any int, and it is capped at
        // the largest one.
        QCOMPARE(queue.data(queue.index(0), TransferView::Percent), std::numeric_limits<int>::max());
    }

    void listsAgainAfterEachTransferButNotBehindOneAnother()
    {
        Fixture f;
        f.host.push(pushes, "finishedTransfer", values(0, 9));
        // One refresh for each side, although this transfer was never in the queue.
        QCOMPARE(f.sent("refresh"), (QVariantList{true, false}));
        f.host.hold(actions, "refresh");
        // A hundred failures while the refresh is held add no calls beyond the one pair that is
        // already out.
        for (int i = 0; i < 100; ++i)
            f.host.push(pushes, "failedTransfer", values(0, i));
        QCOMPARE(f.sent("refresh"), (QVariantList{true, false}));
        f.host.release();
        // All that ended meanwhile is covered by a single further pair.
        QCOMPARE(f.sent("refresh"), (QVariantList{true, false}));
        f.host.release();
        // Something has ended, though nobody can say what.
        QVERIFY(!f.host.push(pushes, "finishedTransfer", "x").error.isEmpty());
        QCOMPARE(f.sent("refresh"), (QVariantList{true, false}));
    }

    void everyFailureIsTold()
    {
        Fixture f;
        // Counts the signals, as each failure has to announce itself even when another is still
        // waiting to be told.
        QSignalSpy told(&f.files, &FileManagerModel::errorsChanged);
        for (const char *error : {"one", "two"})
            f.host.push(pushes, "fileOperationError", error);
        QCOMPARE(told.size(), 2);
        // Two waiting failures are told one after the other, oldest first.
        QCOMPARE(f.files.takeError(), "one");
        QCOMPARE(f.files.takeError(), "two");
        QVERIFY(!f.files.hasErrorToTell());
        for (const char *error : {"3", "4", "5", "6"})
            f.host.push(pushes, "fileOperationError", error);
        // Four at once come as one message with a line for each, and after it nothing is left.
        QCOMPARE(f.files.takeError(), "3\n4\n5\n6");
        QVERIFY(!f.files.hasErrorToTell());

        // Whoever clicks them away would answer the question beneath them.
        f.list({"a"});
        f.press({"a"});
        f.local.askToDelete();
        f.host.push(pushes, "fileOperationError", "7");
        // The failure is kept but not offered while a question to delete is open.
        QVERIFY(!f.files.hasErrorToTell());
        f.local.stopAsking();
        // With the question out of the way, the failure that was kept back is offered at last.
        QVERIFY(f.files.hasErrorToTell());
    }
};

TEST_CASE(FileManagerModelTest)
#include "FileManagerModelTest.moc"
