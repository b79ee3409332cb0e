/*
 * Runs one built program as a child process in a temporary home and gathers what it prints. The
 * constructor prepares environment and process, start() launches with whatever the environment
 * holds by then, and the destructor waits for the end and turns a bad exit or gathered complaints
 * into test failures. Waiting goes through QTest::qWaitFor, which keeps events running, so that
 * readConsole() is called meanwhile.
 */
#include "support/TestProgram.h"

#include <QCoreApplication>
#include <QFile>
#include <QRegularExpression>
#include <QTest>

namespace {

// The size of a usual screen; by itself the platform without a display has a small square one.
constexpr char screen[] = R"({"screens": [{"name": "screen", "x": 0, "y": 0, "width": 1920, "height": 1080,
    "logicalDpi": 96, "logicalBaseDpi": 96, "dpr": 1}]})";
// The console is cut back to this only once it holds more than twice as much, so that removing
// from its front stays rare: at 2,000,001 characters the first 1,000,001 go.
constexpr qsizetype keptConsole = 1'000'000;
constexpr qsizetype enoughComplaints = 20;

void fail(const QString &text)
{
    QTest::qFail(qPrintable(text), __FILE__, __LINE__);
}

} // namespace

TestProgram::TestProgram(const QString &name, const QStringList &arguments)
    : environment(QProcessEnvironment::systemEnvironment()), m_name(name)
{
    QFile screens(m_home.filePath(QStringLiteral("screens.json")));
    if (!screens.open(QIODevice::WriteOnly) || screens.write(screen) < 0)
        qFatal("Nothing can be written to %s", qPrintable(m_home.path()));

    // Nothing of the user's own, and nothing left from the last test.
    for (const char *folder :
         {"HOME", "XDG_CONFIG_HOME", "XDG_DATA_HOME", "XDG_CACHE_HOME", "XDG_RUNTIME_DIR", "TMPDIR"})
        environment.insert(QString::fromLatin1(folder), m_home.path());
    environment.insert(QStringLiteral("LC_ALL"), QStringLiteral("C.UTF-8"));
    environment.insert(QStringLiteral("LANGUAGE"), QStringLiteral("en"));
    environment.insert(QStringLiteral("QT_QPA_PLATFORM"), QStringLiteral("offscreen:configfile=") + screens.fileName());
    m_process.setProgram(QCoreApplication::applicationDirPath() + u'/' + name);
    m_process.setArguments(arguments);
    m_process.setProcessChannelMode(QProcess::MergedChannels);
    QObject::connect(&m_process, &QProcess::readyRead, &m_process, [this] { readConsole(); });
}

TestProgram::~TestProgram()
{
    // waitForEnd() sets m_endIsExpected itself, so what the test asked for has to be read before
    // that call.
    const bool endIsExpected = m_endIsExpected;
    const int exitCode = waitForEnd();
    // An exit code of 3 fails only if the test never waited for the end, -1 even if it did, and
    // after kill() neither does.
    if (!m_isKilled && (exitCode == -1 || (exitCode != 0 && !endIsExpected)))
        fail(QStringLiteral("%1 ended with %2").arg(m_name).arg(exitCode));
    if (!m_complaints.isEmpty())
        fail(QStringLiteral("%1 complained:\n%2").arg(m_name, m_complaints.join(u'\n')));
    if (QTest::currentTestFailed())
        qInfo("The console of %s:\n%s", qPrintable(m_name), qPrintable(m_console.right(10'000)));
}

void TestProgram::start(std::function<void()> inNewProcess)
{
    m_process.setChildProcessModifier(std::move(inNewProcess));
    m_process.setProcessEnvironment(environment);
    m_process.start();
}

void TestProgram::kill()
{
    m_isKilled = true;
    m_process.kill();
    m_process.waitForFinished();
}

void TestProgram::readConsole()
{
    static const QRegularExpression complaint(
        QStringLiteral("\\.(qml|js|mjs):\\d|QML|QQml|QQuick|runtime error:|Sanitizer|ASSERT|The host doesn't know"));
    // A read can stop in the middle of a line or of a UTF-8 character, so only whole lines are
    // decoded and the rest waits for the next read.
    m_unfinishedLine += m_process.readAll();
    for (qsizetype end = 0; (end = m_unfinishedLine.indexOf('\n')) >= 0; m_unfinishedLine.remove(0, end + 1)) {
        const QString line = QString::fromUtf8(m_unfinishedLine.constData(), end);
        m_console += line + u'\n';
        if (m_complaints.size() < enoughComplaints && line.contains(complaint))
            m_complaints.append(line);
    }
    if (m_console.size() > 2 * keptConsole)
        m_console.remove(0, m_console.size() - keptConsole);
}

bool TestProgram::waitForConsole(const QString &text)
{
    // The wait also stops when the program ends, hence the second look for the text.
    return QTest::qWaitFor([&] { return m_console.contains(text) || !isRunning(); }, patience)
        && m_console.contains(text);
}

int TestProgram::waitForEnd()
{
    m_endIsExpected = true;
    if (!QTest::qWaitFor([this] { return !isRunning(); }, patience)) {
        m_process.kill();
        m_process.waitForFinished();
        return -1;
    }
    return m_process.exitStatus() == QProcess::NormalExit ? m_process.exitCode() : -1;
}
