/*
 * Works the file-transfer window as a user does, with clicks, drags and keys in a small QML scene,
 * and checks what it shows and what it asks of the host. The models are made once for the whole
 * run, while init() builds a fresh scene with both folders listed, so tests that turn on
 * multi-select or the grid view turn it off again. The host's part is played by hand: list()
 * pushes a listing in, and sent() takes out the calls made since it last looked. Listings often
 * arrive in mid-gesture, because choices have to hold on to files by name, not by row.
 */
#include "SessionModels.h"

#include "connection/PromptModels.h"
#include "support/QmlScene.h"
#include "support/TestCase.h"
#include "support/WindowHost.h"

using namespace SessionChannels;

namespace {

// Calls to the host go out on the first channel and its news comes in on the second, so sent()
// reads the one and list() pushes on the other.
const QString actions = QStringLiteral("com.ostrane.viewer/fopsActions");
const QString pushes = QStringLiteral("com.ostrane.viewer/fopsData");

} // namespace

// The file-transfer window over a session, in the smallest window that there is, under a user's hands.
class FileManagerDialogTest : public QObject
{
    Q_OBJECT

private:
    // Members are destroyed in reverse order, so a scene that is still there goes before the
    // models, and the session models go before the prompts.
    std::unique_ptr<PromptModels> m_prompts;
    std::unique_ptr<SessionModels> m_models;
    std::unique_ptr<QmlScene> m_scene;

    // Names that end in a slash are folders.
    static void list(bool isLocal, const QString &path, const QStringList &names)
    {
        // The listing is one flat list: the side, a flag, the path, an error, the sort key with
        // its flag and the number of names, then the files themselves.
        QVariantList listing = values(isLocal, true, path);
        listing << QVariant() << "name" << false << int(names.size());
        // Four values for each name: "Documents/" becomes Documents, true, a size and a time, and
        // "a.txt" becomes a.txt, false and the same two.
        for (const QString &name : names)
            listing << QString(name).remove(u'/') << name.endsWith(u'/') << 12'345 << Q_INT64_C(133500000000000000);
        // When this fails it returns from list() alone. The calling test goes on, with the failure
        // already on record.
        QCOMPARE(windowHost().push(pushes, "directoryChanged", listing).error, QString());
    }
    // Takes the recorded calls away and flattens each into the method's name followed by its
    // arguments. The lone argument of upFolder gives {"upFolder", true}, and the list of
    // enterFolder gives {"enterFolder", true, "Documents"}. Since the calls are taken, a
    // comparison with an empty list means that nothing was asked since the previous one.
    static QList<QVariantList> sent()
    {
        QList<QVariantList> all;
        for (const FakeHost::Call &call : windowHost().take(actions)) {
            const bool isList = call.argument.typeId() == QMetaType::QVariantList;
            all.append(QVariantList{call.method} + (isList ? call.argument.toList() : QVariantList{call.argument}));
        }
        return all;
    }

    // And waits until nothing lies over the window any more.
    void answer(const QString &button)
    {
        m_scene->click(button);
        // The button may outlast the click for a while, so this tries again until it has gone. A
        // click sent sooner could still land on the dialog.
        QTRY_VERIFY(!m_scene->find(button));
        QTest::qWait(50);
    }

private slots:
    void initTestCase()
    {
        // Both live until the run ends, so whatever a test changes in them is there for the next
        // one too.
        m_prompts = std::make_unique<PromptModels>(windowHost());
        m_models = std::make_unique<SessionModels>(windowHost());
        for (const char *method : {"start", "fetchRoot", "home", "upFolder", "enterFolder", "refresh", "createFolder",
                                   "renameItem", "deleteItem", "transferItem"})
            windowHost().answer(actions, method);
    }
    // Leaves each test with the window open, both sides listed and no calls on record. The order
    // follows a real start: switched on, opened, named, then listed.
    void init()
    {
        m_scene = std::make_unique<QmlScene>(R"(
            import QtQuick.Templates as T
            import Ostrane.Session
            T.ApplicationWindow { width: 800; height: 500; DesktopPage { anchors.fill: parent } })");
        const QVariantList place = values(1600, 900, 800, 450, 0, 0);
        windowHost().push(allWindows, "updateTextureInfo", QVariantList{0} + place);
        windowHost().push(texture, "updateTextureInfo", QVariantList{1} + place);
        // Comes before the click, as the files have to be switched on before the window can be
        // opened from the toolbar.
        windowHost().push(pushes, "enable", true);
        m_scene->settle();
        m_scene->click("fileManagerToolbarButtonKey");
        // Has to be looked for here, between the opening and the names of the two computers, while
        // the window is still waiting for the host.
        QVERIFY(m_scene->find("fileManagerLoadingIndicator"));
        windowHost().push(pushes, "initFileManager", values(QString("Desk"), 0, QString("Server"), 0));
        list(true, "", {});
        // The rows are counted from this list: Documents is row 0, a.txt row 1, b.txt row 2 and so
        // on to f.txt at row 6. The listing of the root before it is replaced.
        list(true, "home", {"Documents/", "a.txt", "b.txt", "c.txt", "d.txt", "e.txt", "f.txt"});
        list(false, "home/in", {});
        m_scene->settle();
        // Forgets the calls that the start itself has made, or the first sent() of a test would
        // return them as well.
        windowHost().calls.clear();
    }
    void cleanup()
    {
        // Switched off while the scene still stands, so that warnings from the window's closing
        // are caught by the next line too.
        windowHost().push(pushes, "enable", false);
        // Any warning that QML gave during the test fails it here, even when its own checks have
        // passed.
        QCOMPARE(m_scene->warnings(), QStringList());
        m_scene.reset();
        windowHost().calls.clear();
    }

    void carriesWhatIsSelected()
    {
        // The second click on the only selected file takes it out again, which leaves nothing to
        // carry and the button disabled.
        m_scene->click("localExplorerRow_2");
        m_scene->click("localExplorerRow_2");
        QVERIFY(!m_scene->item("fileManagerTransferToRemote").isEnabled());
        // From here on a click adds its row to the others, so rows 1 and 3 give a.txt and c.txt,
        // each sent in a call of its own.
        m_scene->click("localExplorerToggleMultiSelectButton");
        m_scene->click("localExplorerRow_1");
        m_scene->click("localExplorerRow_3");
        m_scene->click("fileManagerTransferToRemote");
        QCOMPARE(sent(),
                 (QList<QVariantList>{{"transferItem", true, "a.txt", "home", "home/in"},
                                      {"transferItem", true, "c.txt", "home", "home/in"}}));
        // Sending has cleared the selection, so a second click on the button couldn't send the
        // same files twice.
        QVERIFY(!m_scene->item("fileManagerTransferToRemote").isEnabled());
        // Right after it, and the other way.
        m_scene->click("localExplorerRow_4");
        m_scene->click("fileManagerTransferToRemote");
        list(false, "home/in", {"x.txt"});
        m_scene->settle();
        m_scene->click("remoteExplorerRow_0");
        m_scene->click("fileManagerTransferToLocal");
        // One comparison for both directions: the flag names the side that a file comes from, and
        // the two folders change places with it.
        QCOMPARE(sent(),
                 (QList<QVariantList>{{"transferItem", true, "d.txt", "home", "home/in"},
                                      {"transferItem", false, "x.txt", "home/in", "home"}}));
        // Multi-select was turned on in a model that outlives this test, so it is turned off here.
        // The double click below is then one in the ordinary mode.
        m_models->module.files.localView()->toggleMultiSelectMode();
        m_scene->doubleClick("localExplorerRow_0");
        QCOMPARE(sent(), (QList<QVariantList>{{"enterFolder", true, "Documents"}}));
    }

    void dragsWhileListingsAndProgressArrive()
    {
        // a.txt is selected but the press below is on d.txt at row 4. The drag carries the
        // selection, wherever it was begun, so a.txt is what arrives.
        m_scene->click("localExplorerRow_1");
        m_scene->press(m_scene->centre("localExplorerRow_4"));
        // The pointer has to rest on the row before it moves. The end of this test shows that a
        // press moved at once starts no drag.
        QTest::qWait(250);
        m_scene->moveTo(m_scene->centre("localExplorerRow_3"));
        QVERIFY(m_models->module.files.drag()->isActive());
        windowHost().push(pushes, "transferProgress", values(0, 1, QString("x"), 10, 5));
        // Puts 0.txt above a.txt, which slides from row 1 to row 2. A drag that remembered rows
        // would now carry the wrong file.
        list(true, "home", {"Documents/", "0.txt", "a.txt", "b.txt", "c.txt", "d.txt"});
        m_scene->moveTo(m_scene->centre("remoteExplorerDropTarget"));
        m_scene->release(m_scene->centre("remoteExplorerDropTarget"));
        QCOMPARE(sent(), (QList<QVariantList>{{"transferItem", true, "a.txt", "home", "home/in"}}));
        QVERIFY(!m_models->module.files.drag()->isActive());

        // The Escape key puts them back, and what has gone can't be carried on.
        for (const bool hasGone : {false, true}) {
            // Row 5 is d.txt since the last listing, and it is still there in the second round
            // because Escape changes no files.
            m_scene->press(m_scene->centre("localExplorerRow_5"));
            QTest::qWait(250);
            m_scene->moveTo(m_scene->centre("localExplorerRow_4"));
            QVERIFY(m_models->module.files.drag()->isActive());
            // This listing lacks d.txt, the very file that is being dragged, and so ends the drag
            // without any key.
            if (hasGone)
                list(true, "home", {"Documents/", "0.txt", "a.txt", "b.txt", "c.txt"});
            else
                m_scene->key(Qt::Key_Escape);
            QTRY_VERIFY(!m_models->module.files.drag()->isActive());
            // The button is still down after the drag has ended. The gesture is played to its end
            // over the other side, to show that the release drops nothing there.
            m_scene->moveTo(m_scene->centre("remoteExplorerDropTarget"));
            m_scene->release(m_scene->centre("remoteExplorerDropTarget"));
            QCOMPARE(sent(), QList<QVariantList>());
        }

        // A press that is over sooner is a click, and one that never moves too.
        m_scene->press(m_scene->centre("localExplorerRow_1"));
        m_scene->moveTo(m_scene->centre("remoteExplorerDropTarget"));
        m_scene->release(m_scene->centre("remoteExplorerDropTarget"));
        m_scene->press(m_scene->centre("localExplorerRow_1"));
        QTest::qWait(250);
        m_scene->release(m_scene->centre("localExplorerRow_1"));
        QCOMPARE(sent(), QList<QVariantList>());
        // Row 1 is 0.txt by now, as the listings pushed during the drags have put it above a.txt.
        QCOMPARE(m_models->module.files.localView()->firstSelected(), "0.txt");
    }

    void asksBeforeItDeletes()
    {
        // The second name would be markup if the question took it as it is, so it has to arrive
        // there escaped.
        list(true, "home", {"a.txt", "<img src=x>", "c.txt"});
        m_models->module.files.localView()->selectAll();
        m_scene->click("localExplorerDeleteFileButton");
        // Reads the text afresh at each call, so that the same check can be made before and after
        // a listing arrives.
        const auto question = [this] { return m_scene->property("messageBody", "html").toString(); };
        QVERIFY2(question().contains("a.txt, &lt;img src=x&gt;, c.txt?"), qPrintable(question()));
        // c.txt goes and 0.txt comes while the question is open.
        list(true, "home", {"0.txt", "a.txt", "<img src=x>"});
        // What people read stays as it is.
        QVERIFY2(question().contains("a.txt, &lt;img src=x&gt;, c.txt?"), qPrintable(question()));
        answer("dialogYesButton");
        // c.txt was named in the question but has gone, and 0.txt is there but was never named.
        // Only what is both named and still listed is deleted.
        QCOMPARE(sent(), (QList<QVariantList>{{"deleteItem", true, "a.txt"}, {"deleteItem", true, "<img src=x>"}}));

        // All of them go, though nobody could read so many names.
        QStringList many;
        // Makes 2000 names, 1000 to 2999.
        for (int i = 1000; i < 3000; ++i)
            many.append(QString::number(i));
        list(true, "home", many);
        m_models->module.files.localView()->selectAll();
        QTest::qWait(1000);
        m_scene->click("localExplorerDeleteFileButton");
        // The text stops after 500 names, 1000 to 1499, and an ellipsis stands for the rest.
        QVERIFY2(question().endsWith(", 1499, …?"), qPrintable(question().right(50)));
        answer("dialogYesButton");
        // Shortening concerns the text alone: there is one deleteItem for each of the 2000 names.
        QCOMPARE(sent().size(), many.size());
        list(true, "home", {"0.txt"});

        // It belongs to the folder that it was asked in.
        m_scene->click("localExplorerRow_0");
        QTest::qWait(1000);
        m_scene->click("localExplorerDeleteFileButton");
        m_scene->settle();
        QVERIFY(m_scene->find("dialogYesButton"));
        // The other folder has a file of the same name. Were the question kept, a Yes would delete
        // a file that nobody was asked about.
        list(true, "other", {"0.txt"});
        m_scene->settle();
        QVERIFY(!m_scene->find("dialogYesButton"));
        QCOMPARE(sent(), QList<QVariantList>());
    }

    // The keyboard is at the file that was clicked last, also when that click has taken it out.
    void theDeleteKeySparesWhatWasTakenOut()
    {
        FileView &local = *m_models->module.files.localView();
        // Opens the question with the Delete key, notes what it names and says No, so nothing is
        // deleted and the next round starts without a question. The names are read before the
        // answer, while the question still stands.
        const auto asked = [&] {
            m_scene->key(Qt::Key_Delete);
            const QStringList names = local.namesToDelete();
            answer("dialogNoButton");
            return names.join(u' ');
        };
        // The keyboard starts at row 0, so this brings it to a.txt. Nothing is selected yet, and
        // Delete then means the file that the keyboard is at.
        m_scene->key(Qt::Key_Down);
        QCOMPARE(asked(), "a.txt");
        local.toggleMultiSelectMode();
        // b.txt goes in, c.txt goes in, b.txt comes out. The keyboard stays at b.txt, yet the
        // question names a.txt, chosen since the last round, and c.txt.
        for (const char *row : {"localExplorerRow_2", "localExplorerRow_3", "localExplorerRow_2"})
            m_scene->click(row);
        QCOMPARE(asked(), "a.txt c.txt");
        // Goes down from b.txt to c.txt, and Space takes c.txt out. That leaves a.txt alone,
        // though the keyboard is at c.txt.
        m_scene->key(Qt::Key_Down);
        m_scene->key(Qt::Key_Space);
        QCOMPARE(asked(), "a.txt");
        // Space puts c.txt back, then the two clicks take out a.txt and c.txt. With nothing
        // selected, Delete falls back to the keyboard's file, c.txt.
        m_scene->key(Qt::Key_Space);
        m_scene->click("localExplorerRow_1");
        m_scene->click("localExplorerRow_3");
        QCOMPARE(asked(), "c.txt");
        local.toggleMultiSelectMode();
    }

    // And whatever else the keyboard is at.
    void aNewFolderIsInSight()
    {
        windowHost().answer(actions, "createFolder");
        FileManagerModel &files = m_models->module.files;
        // Once as a list and once as a grid. The view is switched at the end of each round, so
        // after two rounds the model shows a list again.
        for (const char *rows : {"localExplorerRow_", "localExplorerGridTile_"}) {
            // Twelve folders take the places 0 to 11, so the new one comes at 12, below what the
            // pane can show at once.
            list(true, "home", {"a/", "b/", "c/", "d/", "e/", "f/", "g/", "h/", "i/", "j/", "k/", "l/"});
            // Asked of the model directly, without a dialog. The folder appears only with the
            // listing that follows, and that is when the view has to move to it.
            files.createFolder(files.localView(), "New folder");
            list(true, "home", {"a/", "b/", "c/", "d/", "e/", "f/", "g/", "h/", "i/", "j/", "k/", "l/", "New folder/"});
            m_scene->settle();
            const QQuickItem &made = m_scene->item(rows + QStringLiteral("12"));
            const QQuickItem &pane = m_scene->item("localExplorerDropTarget");
            // Puts the item's rectangle into the pane's coordinates and wants all of it inside, so
            // a row that is cut off at the edge doesn't count as seen.
            const auto isSeen = [&] {
                return pane.boundingRect().contains(made.mapRectToItem(&pane, made.boundingRect()));
            };
            QVERIFY(isSeen());
            m_scene->click(rows + QStringLiteral("12"));
            m_scene->key(Qt::Key_Home);
            m_scene->settle();
            // Proves that the pane can't show everything. If it could, the check after the listing
            // would pass without any scrolling.
            QVERIFY(!isSeen());
            m_scene->key(Qt::Key_End);
            m_scene->settle();
            QVERIFY(isSeen());
            files.localView()->toggleViewType();
            m_scene->settle();
        }
    }

    void theMenuIsForTheFileItOpensAt()
    {
        FileView &view = *m_models->module.files.localView();
        // Opens the menu with the right button and closes it by Escape, so that it doesn't cover
        // the rows for the next step. What the click did to the selection is left for the caller
        // to check.
        const auto openAt = [this](const char *row) {
            m_scene->click(row, Qt::RightButton);
            m_scene->settle();
            QVERIFY(m_scene->find("localExplorerfileManagerContextMenuTransfer"));
            m_scene->key(Qt::Key_Escape);
            m_scene->settle();
        };
        m_scene->click("localExplorerRow_1");
        // c.txt isn't among the selected, so it takes the place of a.txt as the only one.
        openAt("localExplorerRow_3");
        QCOMPARE(view.firstSelected(), "c.txt");
        QCOMPARE(view.selectedCount(), 1);
        // Several stay together.
        m_scene->key(Qt::Key_A, Qt::ControlModifier);
        const int all = view.selectedCount();
        // Row 2 is already among the selected, so the menu is for all of them and the count stays.
        openAt("localExplorerRow_2");
        QCOMPARE(view.selectedCount(), all);
        m_scene->click("localExplorerRow_2");
        // The keyboard moves to a.txt while b.txt stays selected. The Menu key then has to choose
        // a.txt, or its menu would act on a file elsewhere.
        m_scene->key(Qt::Key_Up);
        m_scene->key(Qt::Key_Menu);
        m_scene->settle();
        QCOMPARE(view.firstSelected(), "a.txt");
        m_scene->key(Qt::Key_Escape);
        m_scene->settle();
    }

    void renamesInPlaceWhateverArrivesMeanwhile()
    {
        // a.txt is selected first, so that a rename going by the earlier selection instead of the
        // clicked row would show up as the wrong file.
        m_scene->click("localExplorerRow_1");
        m_scene->click("localExplorerRow_2", Qt::RightButton);
        m_scene->settle();
        m_scene->click("localExplorerfileManagerContextMenuRename");
        m_scene->settle();
        QCOMPARE(m_scene->focused(), "fileManagerRenameInputTextField");
        // Typed over the old name, not behind it, as the final "new name" shows.
        m_scene->type("new");
        windowHost().push(pushes, "transferProgress", values(0, 1, QString("x"), 10, 5));
        list(true, "home", {"0.txt", "a.txt", "b.txt"});
        // Another program is in front for a moment.
        for (const char *event : {"blur", "focus"}) {
            windowHost().push(WindowAdaptor::channel, event);
            m_scene->settle();
            // The files are out of the scene after the blur and in it again after the focus, and
            // either may take a moment. The half-typed name has to survive that.
            QTRY_COMPARE(m_scene->find("localExplorer") != nullptr, event == QLatin1String("focus"));
        }
        // It comes back in another place.
        list(true, "home", {"b.txt", "a.txt", "0.txt"});
        m_scene->settle();
        list(true, "home", {"0.txt", "a.txt", "b.txt"});
        m_scene->settle();
        // Finishes the name that was begun before the listings and the blur. "new name" comes out
        // only if both the text and the keyboard's place in the field were kept.
        m_scene->type(" name");
        m_scene->key(Qt::Key_Return);
        QCOMPARE(sent(), (QList<QVariantList>{{"renameItem", true, "b.txt", "new name"}}));
        QVERIFY(!m_scene->find("fileManagerRenameInput"));
        QCOMPARE(m_scene->focused(), "localExplorerRow_2");
        // The file now stands at row 3 under its new name, and the keyboard has to follow it there
        // from row 2.
        list(true, "home", {"Documents/", "a.txt", "c.txt", "new name"});
        m_scene->settle();
        QCOMPARE(m_scene->focused(), "localExplorerRow_3");

        // The key that ends it doesn't open the folder as well.
        m_scene->key(Qt::Key_Home);
        m_scene->key(Qt::Key_F2);
        m_scene->type("Letters");
        m_scene->key(Qt::Key_Return);
        QCOMPARE(sent(), (QList<QVariantList>{{"renameItem", true, "Documents", "Letters"}}));
    }

    void thePointerReachesAName()
    {
        m_scene->click("localExplorerRow_1");
        m_scene->key(Qt::Key_F2);
        // A click on a button elsewhere in the window leaves the keyboard in the field.
        m_scene->click("localExplorerRefreshButton");
        m_scene->settle();
        QCOMPARE(m_scene->focused(), "fileManagerRenameInputTextField");
        // A point near the lower right corner, beside the file window, so this click goes to the
        // desktop. The field loses the keyboard but stays open.
        m_scene->clickAt({780, 480});
        QTRY_COMPARE(m_scene->focused(), "remoteDesktop");
        m_scene->click("fileManagerRenameInput");
        // After a click in the field the text is added to the name, where typing right after the
        // rename began would replace it.
        m_scene->type(".old");
        QCOMPARE(m_scene->property("fileManagerRenameInput", "text"), "a.txt.old");
    }

    // Meanwhile only the desktop could be seen.
    void takesNoClickThatBringsTheWindowBack()
    {
        // Taken before the blur, because the button can't be found once the files are hidden.
        const QPoint button = m_scene->centre("localExplorerHomeButton");
        windowHost().push(WindowAdaptor::channel, "blur");
        m_scene->settle();
        windowHost().push(WindowAdaptor::channel, "focus");
        // Both clicks fall where the Home button is about to be. If either reached it, "home"
        // would be among the calls below.
        for (int clicks = 0; clicks < 2; ++clicks) {
            m_scene->clickAt(button);
            QTest::qWait(150);
        }
        QCOMPARE(sent(), QList<QVariantList>());
        QTRY_VERIFY(m_scene->find("localExplorer"));
        QCOMPARE(m_scene->focused(), "remoteDesktop");
    }

    void opensBelowADialogWithoutTakingItsKeys()
    {
        // Closed first, so that the host's showUi below opens it while the other dialog is already
        // up.
        m_scene->click("fileManagerCloseButton");
        const QString info = QStringLiteral("com.ostrane.viewer/sessionInfoChannel");
        windowHost().push(info, "sessionInfoLabels", QStringList{"Computer"});
        windowHost().push(info, "sessionInfoValues", QStringList{"Lab"});
        windowHost().push(info, "sessionInfoShow");
        m_scene->settle();
        windowHost().push(pushes, "showUi");
        m_scene->settle();
        QVERIFY(m_scene->find("fileManagerDialogKey"));
        // Has to close the information dialog on top and not the file window. Afterwards the
        // keyboard goes on to the first row of the files.
        m_scene->key(Qt::Key_Escape);
        QTRY_VERIFY(!m_scene->find("sessionInfoDialogKey"));
        QTRY_COMPARE(m_scene->focused(), "localExplorerRow_0");
    }

    void theKeyboardIsHereUntilTheDesktopIsPressed()
    {
        QCOMPARE(m_scene->focused(), "localExplorerRow_0");
        m_scene->key(Qt::Key_Down);
        m_scene->key(Qt::Key_Space);
        m_scene->key(Qt::Key_Down);
        // Shift extends the selection from a.txt, chosen by the first Space, to b.txt.
        m_scene->key(Qt::Key_Space, Qt::ShiftModifier);
        QCOMPARE(m_models->module.files.localView()->selection().names, (QStringList{"a.txt", "b.txt"}));
        m_scene->key(Qt::Key_Delete);
        answer("dialogNoButton");
        m_scene->key(Qt::Key_Home);
        m_scene->key(Qt::Key_Return);
        m_scene->key(Qt::Key_Backspace);
        // Return on Documents asks to enter it, and Backspace asks to go up even before any new
        // listing has come.
        QCOMPARE(sent(), (QList<QVariantList>{{"enterFolder", true, "Documents"}, {"upFolder", true}}));
        // Shows the folder again after these two moves. FileManagerModelTest has the model hold
        // requests back until a listing comes, and the held key below must not be silent for that
        // reason.
        list(true, "home", {"Documents/", "a.txt", "b.txt"});

        // All keys mean the file that the keyboard is at, whichever is selected.
        m_scene->click("localExplorerRow_1");
        // The keyboard goes to b.txt while a.txt stays selected, which keeps apart the two files
        // that the keys could mean.
        m_scene->key(Qt::Key_Down);
        m_scene->key(Qt::Key_Delete);
        QCOMPARE(m_models->module.files.localView()->namesToDelete(), QStringList("b.txt"));
        answer("dialogNoButton");
        m_scene->key(Qt::Key_F2);
        QCOMPARE(m_models->module.files.localView()->renamed(), "b.txt");
        m_scene->key(Qt::Key_Escape);
        // A key that is held down stays in the folder that it has opened.
        m_scene->key(Qt::Key_Home);
        // The last argument marks the press as an automatic repeat, such as a key makes while it
        // is held down.
        QKeyEvent held(QEvent::KeyPress, Qt::Key_Return, Qt::NoModifier, "\r", true);
        QCoreApplication::sendEvent(&m_scene->window(), &held);
        QCOMPARE(sent(), QList<QVariantList>());

        m_scene->key(Qt::Key_Tab);
        QCOMPARE(m_scene->focused(), "localExplorerRefreshButton");
        m_scene->click("localExplorerRow_1");
        QCOMPARE(m_scene->focused(), "localExplorerRow_1");

        m_scene->clickAt({780, 480});
        QTRY_COMPARE(m_scene->focused(), "remoteDesktop");
        m_scene->click("localExplorerRow_0");
        QCOMPARE(m_scene->focused(), "localExplorerRow_0");
        m_scene->click("fileManagerCloseButton");
        QTRY_COMPARE(m_scene->focused(), "remoteDesktop");
    }

    void renamesOnlyWhereThereIsAField()
    {
        FileView &view = *m_models->module.files.localView();
        view.toggleViewType();
        m_scene->settle();
        m_scene->click("localExplorerGridTile_1");
        // Tiles have no field for a name, so no rename may begin in the model, where it would wait
        // unseen.
        m_scene->key(Qt::Key_F2);
        QCOMPARE(view.renamed(), "");
        m_scene->click("localExplorerGridTile_1", Qt::RightButton);
        m_scene->settle();
        // The menu's other entry is looked for first. Without it, the missing Rename could just
        // mean that no menu had opened.
        QVERIFY(m_scene->find("localExplorerfileManagerContextMenuTransfer"));
        QVERIFY(!m_scene->find("localExplorerfileManagerContextMenuRename"));
        m_scene->key(Qt::Key_Escape);
        // Back to the list, as the model keeps its view for the tests that follow.
        view.toggleViewType();
        m_scene->settle();
    }

    void aDoubleClickSelectsATransfer()
    {
        m_scene->window().resize(800, 800);
        windowHost().push(pushes, "transferProgress", values(0, 1, QString("x"), 10, 5));
        m_scene->settle();
        m_scene->doubleClick("fileManagerQueueRow_0");
        // A second press that toggled would leave nothing selected after a double click.
        QVERIFY(m_models->module.files.transferQueue()->hasSelection());
    }

    void tellsOneFailureAfterTheOther()
    {
        // Neither while the session is behind another window nor while its files are closed.
        windowHost().push(WindowAdaptor::channel, "blur");
        // Kept until it can be shown. The tag in it is there to check that the text is escaped on
        // its way into the message.
        windowHost().push(pushes, "fileOperationError", "first <b>");
        m_scene->settle();
        QVERIFY(!m_scene->find("fileManagerErrorDialog"));
        // Closes the files while the session is still in the background, so the focus that follows
        // leaves one of the two reasons to keep quiet.
        m_models->module.files.startFileManager(false);
        windowHost().push(WindowAdaptor::channel, "focus");
        windowHost().push(pushes, "fileOperationError", "second");
        m_scene->settle();
        QVERIFY(!m_scene->find("fileManagerErrorDialog"));
        QTest::qWait(1000);
        m_scene->click("fileManagerToolbarButtonKey");
        m_scene->settle();
        QCOMPARE(m_scene->property("messageBody", "html"), "first &lt;b&gt;");
        m_scene->click("dialogYesButton");
        m_scene->settle();
        // The second failure has waited behind the first and shows once that is clicked away.
        QCOMPARE(m_scene->property("messageBody", "html"), "second");
        m_scene->click("dialogYesButton");
        m_scene->settle();
        QVERIFY(!m_scene->find("dialogYesButton"));
    }

    void movesByItsFrame()
    {
        const QPointF start = m_scene->item("fileManagerDialogKey").position();
        m_scene->press({60, 55});
        m_scene->moveTo({160, 95});
        m_scene->moveTo({760, 95});
        m_scene->release({760, 95});
        // The whole way counts, the first move included: 760 - 60 = 700 across and 95 - 55 = 40
        // down.
        QCOMPARE(m_scene->item("fileManagerDialogKey").position() - start, QPointF(700, 40));
        // Out of sight, the toolbar's button brings it back.
        QTest::qWait(1000);
        // In a scene 800 wide, a shift of 700 leaves little of the window to grab. The button puts
        // it back where it began instead of closing it.
        m_scene->click("fileManagerToolbarButtonKey");
        m_scene->settle();
        QCOMPARE(m_scene->item("fileManagerDialogKey").position(), start);
    }
};

// The class has Q_OBJECT inside a .cpp file, so the output of moc is included below it, where the
// class is known.
TEST_CASE(FileManagerDialogTest)
#include "FileManagerDialogTest.moc"
