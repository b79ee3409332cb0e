/*
 * Runs the whole host program, operates its file manager by commands that press widgets by their
 * names, and then looks on the disk for what came of it. Pictures are copied to the remote
 * computer and back while other files are renamed and deleted. Rows are pressed by their position,
 * and each change to a folder can move them, so the steps and the waits between them have to keep
 * their order.
 */
#include "support/HostProgram.h"
#include "support/TestCase.h"

#include <QDir>

namespace {

// The files of the computers, once somebody has looked at them.
QDir filesOf(const HostProgram &host)
{
    const QDir home(host.home());
    // As long as there is no such folder, value(0) is empty and the home folder itself comes back.
    return home.filePath(home.entryList({QStringLiteral("ostrane-files-*")}, QDir::Dirs).value(0));
}

} // namespace

class CarryingFilesTest : public QObject
{
    Q_OBJECT

private slots:
    void filesAreCarriedAcrossAndBack()
    {
        HostProgram host({QStringLiteral("--do"), QStringLiteral("desktop reception")});
        host.start();
        // All of them press what a person would, in windows that really are there.
        const auto press = [&](const QList<QByteArray> &widgets) {
            for (const QByteArray &widget : widgets)
                host.write("press " + widget + "\nwait 100\n");
        };
        // Looks the folder up anew at each call, because it is polled below and may not exist at
        // the first try.
        const auto names = [&](const char *folder) {
            return QDir(filesOf(host).filePath(QLatin1String(folder)))
                .entryList(QDir::AllEntries | QDir::NoDotAndDotDot);
        };
        host.write("window session-1\n");
        press({"fileManagerToolbarButtonKey"});
        host.write("wait 300\n");
        // 1,000 pictures, and meanwhile another file gets another name and a folder goes.
        press({"localExplorerRow_1", "fileManagerTransferToRemote", "localExplorerRow_3"});
        host.write("rightpress localExplorerRow_3\n");
        press({"localExplorerfileManagerContextMenuRename"});
        host.write("text fileManagerRenameInput Minutes.txt\nenter fileManagerRenameInput\nwait 200\n");
        press({"localExplorerRow_0", "localExplorerDeleteFileButton"});
        host.write("wait 700\n");
        press({"dialogYesButton"});
        QTRY_COMPARE_WITH_TIMEOUT(names("remote-reception/home/Pictures").size(), 1000, TestProgram::patience);
        QTRY_COMPARE(names("local/home"),
                     (QStringList{"Film of the fair.mp4", "Minutes.txt", "Pictures", "Setup.tar.gz"}));

        // Back into a new folder, while the ones that they were copied from are deleted.
        press({"localExplorerAddDirButton"});
        // Folders are listed first, so the new one is row 0 and Pictures has moved to row 1. That
        // is why the double press opens the new folder, and the deletion further down, one level
        // up again, meets Pictures.
        host.write("wait 300\ndoublepress localExplorerRow_0\nwait 300\n");
        press({"remoteExplorerRow_2", "fileManagerTransferToLocal", "localExplorerDirUpButton"});
        host.write("wait 300\n");
        press({"localExplorerRow_1", "localExplorerDeleteFileButton"});
        host.write("wait 700\n");
        press({"dialogYesButton"});
        QTRY_COMPARE_WITH_TIMEOUT(names("local/home/New folder/Pictures").size(), 1000, TestProgram::patience);
        QCOMPARE(names("local/home"),
                 (QStringList{"Film of the fair.mp4", "Minutes.txt", "New folder", "Setup.tar.gz"}));
        // The pictures from which these were copied first are deleted by now, so the remote ones
        // serve for comparing the sizes.
        const QDir there(filesOf(host).filePath("remote-reception/home/Pictures"));
        for (const QFileInfo &picture : there.entryInfoList(QDir::Files))
            QCOMPARE(QFileInfo(filesOf(host).filePath("local/home/New folder/Pictures/" + picture.fileName())).size(),
                     picture.size());
    }
};

TEST_CASE(CarryingFilesTest)
#include "CarryingFilesTest.moc"
