/*
 * Runs the host as a real process, gives it commands on its input, and checks that it and its
 * windows end together. One test lets it quit by itself, the other kills it and follows its child
 * processes.
 */
#include "support/TestCase.h"
#include "support/TestProgram.h"

#include <QFile>

#include <sys/prctl.h>
#include <sys/wait.h>

namespace {

// Reads the children of the process's main thread from /proc. If the file can't be opened, the
// list is empty.
QList<pid_t> childrenOf(qint64 process)
{
    QFile list(QStringLiteral("/proc/%1/task/%1/children").arg(process));
    QList<pid_t> children;
    if (list.open(QIODevice::ReadOnly)) {
        for (const QByteArray &child : list.readAll().simplified().split(' '))
            children.append(child.toInt());
    }
    return children;
}

} // namespace

class BundledHostTest : public QObject
{
    Q_OBJECT

private slots:
    void itOpensTheMainWindowAndEndsWithIt()
    {
        TestProgram host(QStringLiteral("ostrane-host"), {});
        host.start();
        host.write("window\nquit\n");
        QCOMPARE(host.waitForEnd(), 0);
        QVERIFY(host.console().startsWith(u"main"));
    }

    void noWindowStaysBehindWhenTheHostIsKilled()
    {
        // The windows then become this process's own, which learns how they end.
        QCOMPARE(prctl(PR_SET_CHILD_SUBREAPER, 1), 0);
        TestProgram host(QStringLiteral("ostrane-host"), {});
        host.start();
        host.write("window\n");
        QVERIFY(host.waitForConsole(QStringLiteral("main")));
        // Read before the kill, since the windows have another parent as soon as the host is gone.
        const QList<pid_t> windows = childrenOf(host.processId());
        QVERIFY(!windows.isEmpty());
        host.kill();
        for (const pid_t window : windows) {
            int status = -1;
            // Asks without blocking, so a window that stays behind fails the test and doesn't hang
            // it.
            QVERIFY(QTest::qWaitFor([&] { return waitpid(window, &status, WNOHANG) == window; }));
            // 0 means that the window ended by itself with code 0, not by a signal.
            QCOMPARE(status, 0);
        }
    }
};

TEST_CASE(BundledHostTest)
#include "BundledHostTest.moc"
