/*
 * Lists, changes and copies files on the real disk, where one folder stands for this computer and
 * one for each remote one. A request returns an error text if it is refused, while listings and
 * the course of a transfer arrive as calls on a second channel. Transfers go on after their
 * request has returned, so the tests wait for the call that tells the end or for the files
 * themselves. Each test makes its own Fixture, which also sends the start request.
 */
#include "FeatureFixture.h"

#include "host/file_transfer/FileTransfer.h"
#include "support/TestCase.h"

#include <QDir>

namespace {

const QString actions = QStringLiteral("com.ostrane.viewer/fopsActions");
const QString pushes = QStringLiteral("com.ostrane.viewer/fopsData");

} // namespace

// The host's real files, asked for by a window that may ask for anything.
class FileTransferTest : public QObject
{
    Q_OBJECT

private:
    struct Fixture
    {
        // An empty text means that the request was accepted, not that a transfer is complete.
        QString ask(const char *method, const QVariant &argument) { return link.push(actions, method, argument).error; }
        // Without an id the root is that of this computer, with one that of the remote computer.
        QString file(const QString &name) { return folders.root() + u'/' + name; }
        QString remoteFile(const QString &name) { return folders.root(server.uuid) + u'/' + name; }
        void write(const QString &path, const QByteArray &content)
        {
            QFile file(path);
            QVERIFY(file.open(QIODevice::WriteOnly));
            file.write(content);
        }
        // A file that can't be opened gives a sentence instead of nothing, so that a missing file
        // is never taken for an empty one.
        static QByteArray read(const QString &path)
        {
            QFile file(path);
            return file.open(QIODevice::ReadOnly) ? file.readAll() : "can't be read";
        }
        // Names in the last listing of the pane.
        QStringList listed(bool isLocal)
        {
            // Gives listings that come a little after the request the time to arrive.
            QTest::qWait(50);
            QStringList names;
            for (const FakeHost::Call &call : link.take(pushes)) {
                const QVariantList listing = call.argument.toList();
                // The first value tells which pane a listing is for.
                if (call.method != "directoryChanged" || listing[0] != isLocal)
                    continue;
                // Starts again with each listing, so that only the last one counts.
                names.clear();
                // Names stand at 7, 11, 15 and so on, as each entry has four values. A listing
                // with nothing after the first seven gives no names.
                for (int i = 7; i < listing.size(); i += 4)
                    names.append(listing[i].toString());
            }
            return names;
        }
        bool hasEnded(const char *how) { return link.methods(pushes).contains(QLatin1String(how)); }

        // The two references below lead into this, and the feature takes its window, so it has to
        // be built first.
        FeatureFixture world;
        FakeHost &link = world.link;
        SharedFolders &folders = world.host.files;
        const Device server{QVariantMap{{"uuid", "server"}, {"name", "Server"}}};
        FileTransfer feature{world.window, server};
        // As the window does at its start.
        const bool isStarted = (link.push(actions, "start", true), true);
    };

private slots:
    void listsAndChangesTheRealFolder()
    {
        Fixture f;
        QCOMPARE(f.ask("fetchRoot", true), "");
        QCOMPARE(f.listed(true), QStringList("home"));
        f.ask("home", true);
        f.ask("createFolder", values(true, QString("New")));
        // The second folder of the same name isn't refused but becomes New 2.
        f.ask("createFolder", values(true, QString("New")));
        f.ask("renameItem", values(true, QString("Notes.txt"), QString("notes.md")));
        f.ask("deleteItem", values(true, QString("Documents")));
        QCOMPARE(f.listed(true),
                 (QStringList{"New", "New 2", "Pictures", "Film of the fair.mp4", "notes.md", "Setup.tar.gz"}));
        QVERIFY(QFileInfo(f.file("home/New 2")).isDir() && !QFileInfo::exists(f.file("home/Documents")));

        f.ask("setShowHiddenFiles", values(true, true));
        f.ask("sortBy", values(true, QString("size"), true));
        // The first three are the folders New, New 2 and Pictures, which stay in front of the
        // files. The files now go by size, and the hidden one is among them.
        QCOMPARE(f.listed(true).mid(3), (QStringList{"Film of the fair.mp4", "Setup.tar.gz", "notes.md", ".settings"}));
        f.ask("enterFolder", values(true, QString("New")));
        // Takes the folder away from under the pane that shows it. The refresh then has to show
        // the folder above, which has six entries without New.
        QDir(f.file("home/New")).removeRecursively();
        f.ask("refresh", true);
        QCOMPARE(f.listed(true).size(), 6);
    }

    void carriesAFileFromOneRemoteComputerToAnother()
    {
        Fixture f;
        // The way leads over this computer: the file is fetched here from the first one, and sent
        // on to the other below.
        f.ask("transferItem", values(false, QString("Report.pdf"), QString("home"), QString("home")));
        QTRY_VERIFY(f.hasEnded("finishedTransfer"));
        FakeHost link;
        // The second window has its own link but the same host, so it finds the file that the
        // first one has fetched.
        FeatureWindow window{link, QStringLiteral("other"), f.world.host};
        // An id is whatever somebody has typed as an address.
        const Device other(QVariantMap{{"uuid", "../../other"}, {"name", "Other"}});
        const FileTransfer transfer(window, other);
        link.push(actions, "start", true);
        link.push(actions, "createFolder", values(false, QString("New")));
        link.push(actions, "transferItem",
                  values(true, QString("Report.pdf"), QString("home"), QString("home/Incoming")));
        const QDir remote(f.folders.root(other.uuid));
        QTRY_COMPARE(QFileInfo(remote.filePath("home/Incoming/Report.pdf")).size(), 734'003);
        // Both roots have to lie side by side in the same folder. An id used as it is would have
        // led two levels up.
        QCOMPARE(QFileInfo(remote.path()).path(), QFileInfo(f.folders.root()).path());
        QVERIFY(!QFileInfo::exists(f.remoteFile("home/Incoming/Report.pdf")));
    }

    void reachesNothingElse()
    {
        Fixture f;
        QTemporaryDir outside;
        f.write(outside.filePath("secret"), "secret");
        f.ask("home", true);
        QVERIFY(QFile::link(outside.path(), f.file("home/link")));
        const QString notes = "Notes.txt";
        // None of these is the plain name of something in the folder. Each has to be refused as
        // what is acted on and as the new name.
        for (const QString &name :
             {QString(), QString("."), QString(".."), QString("a/b"), QString("/etc"), QString("../x")}) {
            QVERIFY(!f.ask("enterFolder", values(true, name)).isEmpty());
            QVERIFY(!f.ask("createFolder", values(true, name)).isEmpty());
            QVERIFY(!f.ask("deleteItem", values(true, name)).isEmpty());
            QVERIFY(!f.ask("renameItem", values(true, name, notes)).isEmpty());
            QVERIFY(!f.ask("renameItem", values(true, notes, name)).isEmpty());
            QVERIFY(!f.ask("transferItem", values(true, name, QString("home"), QString("home"))).isEmpty());
        }
        QVERIFY(!f.ask("enterFolder", values(true, QString("link"))).isEmpty());
        // First the folder to copy from is wrong and the one to copy to is right, then the other
        // way round, so neither check can hide behind the other.
        for (const char *path : {"..", "home/../..", "home/link", "nowhere"}) {
            QVERIFY(!f.ask("transferItem", values(true, notes, QString(path), QString("home"))).isEmpty());
            QVERIFY(!f.ask("transferItem", values(true, notes, QString("home"), QString("..") + path)).isEmpty());
        }
        QVERIFY(!f.ask("transferItem", values(true, QString("link"), QString("home"), QString("home"))).isEmpty());
        // What a link leads to stays.
        QCOMPARE(f.ask("deleteItem", values(true, QString("link"))), "");
        QCOMPARE(f.read(outside.filePath("secret")), "secret");
        // The many refused requests with this file have neither moved nor renamed it.
        QVERIFY(QFileInfo::exists(f.file("home/Notes.txt")));
        QVERIFY(f.hasEnded("fileOperationError"));
    }

    void copiesWholeFilesAndReplacesNone()
    {
        Fixture f;
        // An empty folder, a file of 200,000 bytes and a hidden one: a copy of the tree has to
        // bring all three.
        QDir().mkpath(f.file("home/tree/empty"));
        f.write(f.file("home/tree/a"), QByteArray(200'000, 'a'));
        f.write(f.file("home/tree/.b"), "b");
        f.write(f.file("home/Report.pdf"), "mine");
        QCOMPARE(f.ask("transferItem", values(true, QString("tree"), QString("home"), QString("home/Incoming"))), "");
        QTRY_VERIFY(f.hasEnded("finishedTransfer"));
        QCOMPARE(f.read(f.remoteFile("home/Incoming/tree/a")), QByteArray(200'000, 'a'));
        QCOMPARE(f.read(f.remoteFile("home/Incoming/tree/.b")), "b");
        QVERIFY(QFileInfo(f.remoteFile("home/Incoming/tree/empty")).isDir());

        QVERIFY(
            !f.ask("transferItem", values(true, QString("Report.pdf"), QString("home"), QString("home"))).isEmpty());
        // The local file has four bytes, so the old size shows that the remote one wasn't
        // replaced.
        QCOMPARE(QFileInfo(f.remoteFile("home/Report.pdf")).size(), 734'003);
        // Nor one that comes while the other is on its way.
        f.link.calls.clear();
        f.ask("transferItem", values(true, QString("Setup.tar.gz"), QString("home"), QString("home")));
        // The request has returned but the file isn't in its place yet, so the name is taken in
        // the meantime. The transfer has to fail then, and leave the newcomer and nothing half
        // done.
        f.write(f.remoteFile("home/Setup.tar.gz"), "theirs");
        QTRY_VERIFY(f.hasEnded("failedTransfer"));
        QCOMPARE(f.read(f.remoteFile("home/Setup.tar.gz")), "theirs");
        QVERIFY(QDir(f.folders.arrivals()).isEmpty());
    }

    void cancellingLeavesWhatHasArrivedAndSaysSo()
    {
        Fixture f;
        f.ask("transferItem", values(true, QString("Pictures"), QString("home"), QString("home")));
        const QDir arrived(f.remoteFile("home/Pictures"));
        QTRY_VERIFY(arrived.entryList(QDir::Files).size() > 100);
        // The first two values tell which transfer it is, and go back with the request to cancel
        // it.
        const QVariantList started = f.link.take(pushes).last().argument.toList();
        f.ask("cancelTransfer", values(started[0].toLongLong(), started[1].toLongLong()));
        QCOMPARE(f.link.methods(pushes).last(), "cancelledTransfer");
        // The call before the last has the final numbers: the size of everything at 3, and what
        // has arrived at 4.
        const QVariantList end = f.link.calls[f.link.calls.size() - 2].argument.toList();
        qint64 size = 0;
        for (const QFileInfo &file : arrived.entryInfoList(QDir::Files)) {
            // Whatever is in the folder has to be whole. A picture that was cut off may not be
            // left there.
            QCOMPARE(file.size(), QFileInfo(f.file("home/Pictures/" + file.fileName())).size());
            size += file.size();
        }
        // What is reported has to be the sum of the files that are there, to the byte, without the
        // one that was under way.
        QCOMPARE(end[4].toLongLong(), size);
        QVERIFY(size < end[3].toLongLong());
        QVERIFY(QDir(f.folders.arrivals()).isEmpty());
    }

    void aLostConnectionEndsWhatIsUnderWay()
    {
        Fixture f;
        f.ask("transferItem", values(true, QString("Setup.tar.gz"), QString("home"), QString("home")));
        // Waits for the first part of the file, so that the connection is lost in the middle of
        // the transfer.
        QTRY_VERIFY(!QDir(f.folders.arrivals()).isEmpty());
        f.feature.loseDesktop();
        // No waiting here: the end has to be told before loseDesktop() returns.
        QVERIFY(f.hasEnded("failedTransfer"));
        QCOMPARE(f.link.calls.last().argument, QVariant(false));
        QVERIFY(QDir(f.folders.arrivals()).isEmpty());
    }
};

TEST_CASE(FileTransferTest)
#include "FileTransferTest.moc"
