#include "support/TestCase.h"

#include <QCoreApplication>
#include <QDir>
#include <QFile>
#include <QImage>
#include <QProcess>
#include <QTemporaryDir>

#include <csignal>

namespace {

// The host as people start it, with the real window program.
class HostProgram : public QProcess
{
public:
    explicit HostProgram(const QStringList &arguments)
    {
        QProcessEnvironment environment = QProcessEnvironment::systemEnvironment();
        environment.insert(QStringLiteral("XDG_CONFIG_HOME"), m_home.path());
        environment.insert(QStringLiteral("XDG_DATA_HOME"), m_home.path());
        environment.insert(QStringLiteral("XDG_RUNTIME_DIR"), m_home.path());
        setProcessEnvironment(environment);
        setProcessChannelMode(ForwardedErrorChannel);
        start(QCoreApplication::applicationDirPath() + QStringLiteral("/ostrane-host"), arguments);
    }
    ~HostProgram() override
    {
        kill();
        waitForFinished();
    }

    // What it prints from now on, up to the word.
    QString answer(const QByteArray &command, const QByteArray &until)
    {
        write(command + '\n');
        QByteArray printed;
        while (!printed.contains(until)) {
            if (!waitForReadyRead(20'000))
                return QStringLiteral("nothing more than ") + QString::fromUtf8(printed);
            printed += readAll();
        }
        return QString::fromUtf8(printed);
    }
    // The processes of its windows.
    QList<qint64> windows() const
    {
        QFile children(QStringLiteral("/proc/%1/task/%1/children").arg(processId()));
        QList<qint64> found;
        if (children.open(QIODevice::ReadOnly)) {
            for (const QByteArray &child : children.readAll().simplified().split(' '))
                found.append(child.toLongLong());
        }
        return found;
    }

private:
    QTemporaryDir m_home;
};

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
        host.answer("window session-1\nwindow", "session-1");
        const QList<qint64> windows = host.windows();
        QCOMPARE(windows.size(), 2);
        host.kill();
        for (qint64 window : windows)
            QTRY_VERIFY(!isRunning(window));
    }

    void aKilledSessionHarmsNobodyElse()
    {
        HostProgram host({QStringLiteral("--do"), QStringLiteral("desktop edit-a")});
        QCOMPARE(host.answer("wait 300\nwindow session-1-2\nwindow", "session-1-2"),
                 QStringLiteral("main\nsession-1\nsession-1-2\n"));
        ::kill(pid_t(host.windows()[1]), SIGKILL);
        QTRY_COMPARE(host.windows().size(), 1);
        QCOMPARE(host.answer("window", "main"), QStringLiteral("main\n"));
        host.write("quit\n");
        QVERIFY(host.waitForFinished());
        QCOMPARE(host.exitStatus(), QProcess::NormalExit);
        QCOMPARE(host.exitCode(), 0);
    }

    void endingASessionClosesItsWindowsOnly()
    {
        HostProgram host({QStringLiteral("--do"), QStringLiteral("desktop edit-a")});
        host.write("window session-1-2\n"
                   "press toolbarDisconnectButtonKey\n"
                   "press terminateSessionButton\n"
                   "window main\n");
        QCOMPARE(host.answer("wait 500\nwindow", "main\n"), QStringLiteral("main\n"));
        host.write("quit\n");
        QVERIFY(host.waitForFinished());
        QCOMPARE(host.exitCode(), 0);
    }

    void aPictureNeedsNoDisplay()
    {
        const QTemporaryDir folder;
        const QString file = folder.filePath(QStringLiteral("window.png"));
        HostProgram host({QStringLiteral("--picture"), file, QStringLiteral("--size"), QStringLiteral("820x510")});
        QVERIFY(host.waitForFinished());
        QCOMPARE(host.exitCode(), 0);
        QCOMPARE(QImage(file).size(), QSize(820, 510));
    }
};

TEST_CASE(HostProgramTest)
#include "HostProgramTest.moc"
