/*
 * Tests a store of preferences whose file several windows share. Each test works in its own
 * temporary folder and usually opens a second StorageManager on the same file to see what was
 * really kept. A change may reach the disk only after its setter has returned, so the tests either
 * end the first store or let the event loop run until the change is there. What the store reports
 * is caught from Qt's message handler.
 */
#include "platform/storage/StorageManager.h"
#include "support/FullDisk.h"
#include "support/TestCase.h"

#include <QDir>
#include <QElapsedTimer>
#include <QFile>
#include <QTemporaryDir>
#include <QThread>
#include <QTimer>

#include <memory>
#include <vector>

#include <sys/file.h>

namespace {

// Qt takes a plain function as message handler, which can't capture anything, so the handler
// reaches the current listener through this variable.
std::function<void(const QString &)> onConsoleLine;

} // namespace

class StorageManagerTest : public QObject
{
    Q_OBJECT

private:
    // The console's lines while `run` runs; `each` hears them at once.
    QStringList console(const std::function<void()> &run, const std::function<void(const QString &)> &each = {})
    {
        QStringList lines;
        onConsoleLine = [&](const QString &line) {
            // Noted before `each` is called, which may change files while the store is still in
            // the middle of its work.
            lines.append(line);
            if (each)
                each(line);
        };
        const QtMessageHandler before = qInstallMessageHandler(
            [](QtMsgType, const QMessageLogContext &, const QString &line) { onConsoleLine(line); });
        run();
        // The listener refers to `lines` and `each`, so the old handler must be back before this
        // method returns.
        qInstallMessageHandler(before);
        return lines;
    }

private slots:
    void valuesComeBackAsWhatTheyWere()
    {
        QTemporaryDir folder;
        // Neither folder exists yet; the store has to make them.
        const QString file = folder.filePath("new/folder/preferences");
        {
            StorageManager store(file);
            store.init();
            // False, 0 and an empty list are values too and must not come back as missing. 800.0
            // must stay a double although it has no fraction.
            QVERIFY(store.setBool("false", false) && store.setInt("zero", 0) && store.setInt("fifteen", 15)
                    && store.setDouble("size", 800.0) && store.setStringList("empty", {})
                    && store.setStringList("texts", {"é", ""}) && store.setBool("removed", true)
                    && store.remove("removed"));
            QCOMPARE(store.getDouble("size"), 800.0);
            // An open store isn't read again.
            store.init();
            QVERIFY(store.containsKey("size") && !store.containsKey("removed"));
        }
        StorageManager store(file);
        // Until init is called a store knows nothing, even if its file is full. The first store
        // ended with the block above, so its changes are on the disk.
        QVERIFY(!store.containsKey("size"));
        store.init();
        QCOMPARE(store.getBool("false"), false);
        QCOMPARE(store.getInt("zero"), 0);
        QCOMPARE(store.getInt("fifteen"), 15);
        QCOMPARE(store.getDouble("size"), 800.0);
        QCOMPARE(store.getStringList("empty"), QStringList());
        QCOMPARE(store.getStringList("texts"), (QStringList{"é", ""}));
        QVERIFY(!store.containsKey("removed"));
        // Another type is as good as none.
        QVERIFY(!store.getDouble("fifteen") && !store.getInt("size") && !store.getBool("zero")
                && !store.getStringList("zero") && !store.getBool("removed"));
    }

    void windowsDontOverwriteOneAnother()
    {
        QTemporaryDir folder;
        const QString file = folder.filePath("preferences");
        std::vector<std::unique_ptr<QThread>> windows;
        for (int window = 0; window < 4; ++window) {
            // `window` is copied because it changes with the loop. `file` may be a reference,
            // since all threads are waited for before it goes.
            windows.emplace_back(QThread::create([&file, window] {
                for (int i = 0; i < 20; ++i) {
                    StorageManager store(file);
                    store.init();
                    // Each round opens the file, adds one key and closes the store again, with
                    // three other threads doing the same. A store that wrote back only what it had
                    // read at init would wipe out keys added since; all 80 must be there.
                    store.setInt(QStringLiteral("%1 %2").arg(window).arg(i), i);
                }
            }));
            windows.back()->start();
        }
        for (const auto &window : windows)
            window->wait();

        // Both read the same state, and then each makes a change that the other doesn't know of.
        // The file must end up with both.
        StorageManager one(file), other(file);
        one.init();
        other.init();
        for (int window = 0; window < 4; ++window) {
            for (int i = 0; i < 20; ++i)
                QCOMPARE(one.getInt(QStringLiteral("%1 %2").arg(window).arg(i)), i);
        }
        one.remove("0 0");
        other.setBool("toolbarPinned", true);
        const auto saved = [&file] {
            StorageManager store(file);
            store.init();
            return !store.containsKey("0 0") && store.getBool("toolbarPinned") == true;
        };
        QTRY_VERIFY(saved());
    }

    // Nor does a window wait for one that hangs in the middle of it.
    void aLockThatIsTakenStopsNobody()
    {
        QTemporaryDir folder;
        const QString name = folder.filePath("preferences");
        QFile lock(name + ".lock");
        QVERIFY(lock.open(QIODevice::ReadWrite));
        // flock belongs to the opened file, not to the process, so this lock keeps out the store
        // in this very test as another window's would.
        QCOMPARE(::flock(lock.handle(), LOCK_EX), 0);
        StorageManager store(name);
        store.init();
        store.setInt("size", 15);
        int turns = 0;
        QTimer clock;
        connect(&clock, &QTimer::timeout, this, [&] { ++turns; });
        clock.start(10);
        QTest::qWait(500);
        // About 50 turns fit into 500 ms if the event loop stays free. More than 10 is enough to
        // rule out a store that blocks while it waits, and leaves room for a slow machine.
        QVERIFY2(turns > 10, qPrintable(QString::number(turns)));
        QVERIFY(!QFile::exists(name));
        lock.close();
        // Closing the file gives up the lock. The store must then try again by itself, without
        // another change to prompt it.
        QTRY_VERIFY(QFile::exists(name));
        // Qt reports the current user's rights besides the owner's, so those are masked out. What
        // remains must be the owner's alone, with nothing for group or others.
        QCOMPARE(QFile::permissions(name + ".lock") & ~(QFile::ReadUser | QFile::WriteUser),
                 QFile::ReadOwner | QFile::WriteOwner);

        QVERIFY(lock.open(QIODevice::ReadWrite));
        QCOMPARE(::flock(lock.handle(), LOCK_EX), 0);
        QElapsedTimer end;
        end.start();
        // The store ends inside the lambda, with its change still waiting for the lock. It may
        // neither wait for long nor drop the change silently: it names the key and returns within
        // half a second.
        const QStringList lines = console([&] {
            StorageManager ending(name);
            ending.init();
            ending.setBool("toolbarPinned", true);
        });
        QCOMPARE(lines, QStringList("StorageManager: Not kept: toolbarPinned"));
        QVERIFY2(end.elapsed() < 500, qPrintable(QString::number(end.elapsed())));
    }

    void whatCouldntBeWrittenGoesWithTheNextChange()
    {
        QTemporaryDir folder;
        const QString place = folder.filePath("preferences");
        StorageManager store(place + "/file");
        store.init();
        // A file lies where its folder was.
        QVERIFY(QDir().rmdir(place));
        // With a plain file in place of the folder, neither the lock nor the preferences can be
        // created. That rmdir worked shows that init had left the folder empty.
        QFile obstacle(place);
        QVERIFY(obstacle.open(QIODevice::WriteOnly));
        QStringList lines = console([&] {
            store.setInt("size", 15);
            QTest::qWait(400);
        });
        // Exactly one line: in 400 ms a failure is reported once and not over and over.
        QVERIFY2(lines.size() == 1 && lines[0].startsWith("StorageManager: Unable to save: "),
                 qPrintable(lines.join(u'\n')));
        QVERIFY(obstacle.remove() && QDir().mkdir(place));
        // Then the lock can be had, but the disk is full.
        lines = console([&] {
            const FullDisk full;
            store.setInt("rows", 50);
            QTest::qWait(400);
        });
        QVERIFY2(lines.size() == 1 && lines[0].startsWith("StorageManager: Unable to save: "),
                 qPrintable(lines.join(u'\n')));
        // Only this key changes now, yet the two that failed before have to reach the file with
        // it.
        store.setBool("toolbarPinned", true);
        const auto saved = [&] {
            StorageManager other(place + "/file");
            other.init();
            return other.getInt("size") == 15 && other.getInt("rows") == 50 && other.getBool("toolbarPinned") == true;
        };
        QTRY_VERIFY(saved());

        // What damages the file doesn't damage what a running window knows.
        QFile file(place + "/file");
        QVERIFY(file.open(QIODevice::WriteOnly) && file.write("no preferences") > 0);
        file.close();
        // The store finds its file unreadable while saving. It reports the new name of the damaged
        // one and writes a fresh file with everything it knows, which is why "size" is there again
        // below though only the other key changed.
        lines = console([&] {
            store.setBool("toolbarPinned", false);
            QTest::qWait(400);
        });
        QVERIFY2(lines.size() == 1 && lines[0].contains("It is now called"), qPrintable(lines.join(u'\n')));
        StorageManager other(place + "/file");
        other.init();
        QCOMPARE(other.getInt("size"), 15);
        QCOMPARE(other.getBool("toolbarPinned"), false);
    }

    void aStoreThatCantBeOpenedStopsNobody()
    {
        QTemporaryDir folder;
        const QString name = folder.filePath("preferences");
        // Opening for writing empties the file first, so nothing of its former content remains.
        const auto fill = [&](const QByteArray &bytes) {
            QFile file(name);
            QVERIFY(file.open(QIODevice::WriteOnly));
            file.write(bytes);
        };
        fill("no preferences");
        {
            StorageManager store(name);
            const QStringList lines = console([&] { store.init(); });
            // The failure, the notice and the failed second try. After that the store is empty but
            // still takes changes.
            QCOMPARE(lines.size(), 3);
            QVERIFY(
                lines[0].startsWith("StorageManager: Unable to open SharedPreferences, attempting recovery: " + name));
            QCOMPARE(lines[1],
                     QStringLiteral("StorageManager: MacOS/iOS preferences corruption - manual intervention required"));
            QVERIFY(lines[2].startsWith("StorageManager: Recovery failed: " + name));
            QVERIFY(!store.containsKey("size"));
            QVERIFY(store.setDouble("size", 1.0));
        }
        // What was chosen then is kept, and so is the old file.
        {
            StorageManager store(name);
            store.init();
            QCOMPARE(store.getDouble("size"), 1.0);
            // The unreadable file was renamed rather than overwritten, and its bytes must be the
            // same as before.
            const QStringList aside = QDir(folder.path()).entryList({"preferences.unreadable-*"});
            QCOMPARE(aside.size(), 1);
            QFile file(folder.filePath(aside.first()));
            QVERIFY(file.open(QIODevice::ReadOnly));
            QCOMPARE(file.readAll(), QByteArray("no preferences"));
        }

        fill("no preferences");
        StorageManager store(name);
        // The second line comes between the failed opening and the second try. Removing the file
        // at that moment lets the second try succeed.
        const QStringList lines = console([&] { store.init(); },
                                          [&](const QString &line) {
                                              if (line.contains("manual intervention"))
                                                  QFile::remove(name);
                                          });
        // `value` gives an empty string if there are fewer lines, so the comparison fails instead
        // of the access.
        QCOMPARE(lines.value(2), QStringLiteral("StorageManager: Recovery successful"));
        QVERIFY(store.setBool("works", true));
    }
};

TEST_CASE(StorageManagerTest)
#include "StorageManagerTest.moc"
