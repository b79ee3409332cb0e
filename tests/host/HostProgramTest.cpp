#include "support/HostProgram.h"
#include "support/TestCase.h"

#include <QDir>
#include <QFile>
#include <QImage>
#include <QTemporaryDir>

#include <csignal>

namespace {

// The files of a session's two computers, once somebody has looked at them.
QDir filesOf(const HostProgram &host)
{
    const QDir home(host.home());
    return home.filePath(home.entryList({QStringLiteral("ostrane-files-*")}, QDir::Dirs).value(0));
}

bool isRunning(qint64 process)
{
    QFile status(QStringLiteral("/proc/%1/stat").arg(process));
    // One that nobody has waited for yet is a Z.
    return status.open(QIODevice::ReadOnly) && !status.readAll().contains(") Z ");
}

} // namespace

class HostProgramTest : public QObject
{
    Q_OBJECT

private slots:
    void noWindowOutlivesTheHost()
    {
        HostProgram host({QStringLiteral("--do"), QStringLiteral("desktop reception")});
        host.start();
        host.answer("window session-1", QStringLiteral("session-1"));
        const QList<qint64> windows = host.windows();
        QCOMPARE(windows.size(), 2);
        host.kill();
        for (qint64 window : windows)
            QTRY_VERIFY(!isRunning(window));
    }

    void aKilledSessionHarmsNobodyElse()
    {
        HostProgram host({QStringLiteral("--do"), QStringLiteral("desktop edit-a")});
        host.start();
        QVERIFY(host.answer("wait 300\nwindow session-1-2", QStringLiteral("session-1-2"))
                    .endsWith(u"main\nsession-1\nsession-1-2\n"));
        ::kill(pid_t(host.windows()[1]), SIGKILL);
        QTRY_COMPARE(host.windows().size(), 1);
        QVERIFY(host.answer({}).endsWith(u"main\n"));
    }

    void endingASessionClosesItsWindowsOnly()
    {
        HostProgram host({QStringLiteral("--do"), QStringLiteral("desktop edit-a")});
        host.start();
        host.write("window session-1-2\n"
                   "press toolbarDisconnectButtonKey\n"
                   "press terminateSessionButton\n"
                   "window main\n");
        QVERIFY(host.answer("wait 500").endsWith(u"main\n"));
    }

    void aSessionShowsOneMonitorOrSeveral()
    {
        HostProgram host({QStringLiteral("--do"), QStringLiteral("desktop edit-b")});
        host.start();
        host.answer("wait 500\nwindow session-1-3", QStringLiteral("session-1-3"));
        QCOMPARE(host.windows().size(), 4);
        host.write("window session-1\n"
                   "press monitorSelectToolbarButtonKey\n"
                   "press monitorSelectViewTogglesingle\n"
                   "press monitorSelectGridTile1\n");
        QTRY_COMPARE(host.windows().size(), 2);
        // There is a next one now, and after a refusal still the same.
        host.write("press monitorSelectNextToolbarButtonKey\nrefuse\n"
                   "wait 1100\npress monitorSelectNextToolbarButtonKey\nwait 200\n"
                   "press monitorSelectToolbarButtonKey\npress monitorSelectViewTogglemultiView\n"
                   "press monitorSelectGridTile0\n");
        QTRY_COMPARE_WITH_TIMEOUT(host.windows().size(), 4, 15000);
    }

    void filesAreCarriedAcrossAndBack()
    {
        HostProgram host({QStringLiteral("--do"), QStringLiteral("desktop reception")});
        host.start();
        // All of them press what a person would, in windows that really are there.
        const auto press = [&](const QList<QByteArray> &widgets) {
            for (const QByteArray &widget : widgets)
                host.write("press " + widget + "\nwait 100\n");
        };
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
        QTRY_COMPARE_WITH_TIMEOUT(names("remote/home/Pictures").size(), 1000, 30'000);
        QTRY_COMPARE(names("local/home"),
                     (QStringList{"Film of the fair.mp4", "Minutes.txt", "Pictures", "Setup.tar.gz"}));

        // Back into a new folder, while the ones that they were copied from are deleted.
        press({"localExplorerAddDirButton"});
        host.write("wait 300\ndoublepress localExplorerRow_0\nwait 300\n");
        press({"remoteExplorerRow_2", "fileManagerTransferToLocal", "localExplorerDirUpButton"});
        host.write("wait 300\n");
        press({"localExplorerRow_1", "localExplorerDeleteFileButton"});
        host.write("wait 700\n");
        press({"dialogYesButton"});
        QTRY_COMPARE_WITH_TIMEOUT(names("local/home/New folder/Pictures").size(), 1000, 30'000);
        QCOMPARE(names("local/home"),
                 (QStringList{"Film of the fair.mp4", "Minutes.txt", "New folder", "Setup.tar.gz"}));
        const QDir there(filesOf(host).filePath("remote/home/Pictures"));
        for (const QFileInfo &picture : there.entryInfoList(QDir::Files))
            QCOMPARE(QFileInfo(filesOf(host).filePath("local/home/New folder/Pictures/" + picture.fileName())).size(),
                     picture.size());
    }

    void aPictureNeedsNoDisplay()
    {
        const QTemporaryDir folder;
        const QString file = folder.filePath(QStringLiteral("window.png"));
        HostProgram host({QStringLiteral("--picture"), file, QStringLiteral("--size"), QStringLiteral("820x510")});
        host.start();
        QCOMPARE(host.waitForEnd(), 0);
        QCOMPARE(QImage(file).size(), QSize(820, 510));
    }
};

TEST_CASE(HostProgramTest)
#include "HostProgramTest.moc"
