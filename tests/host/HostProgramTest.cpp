/*
 * Starts the host as a real program and checks which of its windows stay and which go when
 * something ends: the host, a session's process or a session. Windows are followed by their
 * process ids and by the names with which an answer ends. Most steps take effect a little later,
 * so the tests poll or wait before they compare.
 */
#include "support/HostProgram.h"
#include "support/TestCase.h"

#include <QFile>
#include <QImage>
#include <QTemporaryDir>

#include <csignal>

namespace {

bool isRunning(qint64 process)
{
    // In this file the state follows the name in brackets, as in "12 (name) Z 1", so the bracket
    // keeps a Z within the name from counting. A process without the file is gone.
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
        // Taken before the host is killed, as the ids are needed afterwards.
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
        // The session's other window has to go too, and only the main one stays.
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
        // The main window and three of the session.
        QCOMPARE(host.windows().size(), 4);
        host.write("window session-1\n"
                   "press monitorSelectToolbarButtonKey\n"
                   "press monitorSelectViewTogglesingle\n"
                   "press monitorSelectGridTile1\n");
        // One monitor in one window, next to the main window.
        QTRY_COMPARE(host.windows().size(), 2);
        // There is a next one now, and after a refusal still the same.
        host.write("press monitorSelectNextToolbarButtonKey\nrefuse\n"
                   "wait 1100\npress monitorSelectNextToolbarButtonKey\nwait 200\npress dialogYesButton\nwait 200\n"
                   "press monitorSelectToolbarButtonKey\npress monitorSelectViewTogglemultiView\n"
                   "press monitorSelectGridTile0\n");
        // Showing several monitors again brings back all the windows of the session.
        QTRY_COMPARE_WITH_TIMEOUT(host.windows().size(), 4, TestProgram::patience);
    }

    void aPictureNeedsNoDisplay()
    {
        const QTemporaryDir folder;
        const QString file = folder.filePath(QStringLiteral("window.png"));
        HostProgram host({QStringLiteral("--picture"), file, QStringLiteral("--size"), QStringLiteral("820x510")});
        host.start();
        // The program ends by itself once the picture is written, so the file is read only after
        // that.
        QCOMPARE(host.waitForEnd(), 0);
        QCOMPARE(QImage(file).size(), QSize(820, 510));
    }
};

TEST_CASE(HostProgramTest)
#include "HostProgramTest.moc"
