#include "support/ScriptedHost.h"

#include <QCoreApplication>
#include <QTest>

#include <fcntl.h>
#include <sys/socket.h>
#include <unistd.h>

namespace {

const QString automation = QStringLiteral("com.ostrane.viewer/fluttercomms");
const QString automationResults = QStringLiteral("com.ostrane.viewer/fluttercommsCb");

} // namespace

// Gives every call to the script, whatever its channel.
class ScriptedHost::Link : public HostLink
{
public:
    Link(int socket, ScriptedHost &host) : HostLink(socket), m_host(host) {}

protected:
    void receive(const QString &channel, QByteArrayView message, const Answer &answer) override
    {
        m_host.send(channel, message, answer);
    }

private:
    ScriptedHost &m_host;
};

ScriptedHost::ScriptedHost(const QStringList &arguments) : m_window(QStringLiteral("ostrane-rarirev"), arguments)
{
    int ends[2];
    if (socketpair(AF_UNIX, SOCK_STREAM | SOCK_CLOEXEC, 0, ends) != 0)
        qFatal("No socket pair for the window");
    m_link = std::make_unique<Link>(ends[0], *this);
    m_raw = fcntl(ends[0], F_DUPFD_CLOEXEC, 0);
    m_windowsEnd = ends[1];
    m_window.environment.insert(QStringLiteral("OSTRANE_HOST_FD"), QString::number(m_windowsEnd));
    QObject::connect(m_link.get(), &HostLink::broken, m_link.get(), [](const QString &reason) {
        QTest::qFail(qPrintable(QStringLiteral("The window sent ") + reason), __FILE__, __LINE__);
    });
}

ScriptedHost::~ScriptedHost()
{
    closeLink();
}

void ScriptedHost::start()
{
    m_window.start([end = m_windowsEnd] { fcntl(end, F_SETFD, 0); });
    ::close(m_windowsEnd);
    m_link->start();
}

bool ScriptedHost::waitFor(const QString &method, int timeout)
{
    const auto called = [&] {
        return std::any_of(calls.cbegin(), calls.cend(), [&](const Call &call) { return call.method == method; });
    };
    return QTest::qWaitFor([&] { return called() || !m_window.isRunning(); }, timeout) && called();
}

QStringList ScriptedHost::order(const QStringList &channels) const
{
    QStringList methods;
    for (const Call &call : calls) {
        if (channels.contains(call.channel))
            methods.append(call.method);
    }
    return methods;
}

FakeHost::Reply ScriptedHost::pushBytes(const QString &channel, QByteArrayView message)
{
    const auto reply = std::make_shared<Reply>();
    m_link->send(channel, message, [reply](std::optional<QByteArrayView> bytes) { *reply = readReply(bytes); });
    if (!QTest::qWaitFor([&] { return reply->answered || !m_window.isRunning(); }, TestProgram::patience)
        || !reply->answered)
        qWarning("The window doesn't answer on %s", qPrintable(channel));
    return *reply;
}

void ScriptedHost::writeRaw(const QByteArray &bytes)
{
    for (qsizetype sent = 0; sent < bytes.size() && m_window.isRunning();) {
        const ssize_t more = ::send(m_raw, bytes.data() + sent, size_t(bytes.size() - sent), MSG_NOSIGNAL);
        if (more > 0)
            sent += more;
        else if (errno != EAGAIN)
            return; // The window has had enough.
        QCoreApplication::processEvents();
    }
}

QVariant ScriptedHost::operate(const QString &method, const QVariantList &arguments)
{
    push(QStringLiteral("com.ostrane.viewer/muiCommsTestChannel"), QStringLiteral("isTestEnabled"), true);
    take(automationResults);
    // The result arrives before the answer.
    push(automation, method, arguments);
    return take(automationResults).value(0).argument;
}

bool ScriptedHost::operateOnceShown(const QString &method, const QVariantList &arguments)
{
    QVariant done;
    const auto isOver = [&] {
        done = operate(method, arguments);
        // As long as there is nothing to do it with, nothing has happened.
        return done != QVariant(false) || !m_window.isRunning();
    };
    return QTest::qWaitFor(isOver, TestProgram::patience) && done.toBool();
}

bool ScriptedHost::tap(const QString &path)
{
    return operateOnceShown(QStringLiteral("tap"), {path});
}

bool ScriptedHost::doubleClick(const QString &path)
{
    return operateOnceShown(QStringLiteral("dblclick"), {path});
}

bool ScriptedHost::rightClick(const QString &path)
{
    return operateOnceShown(QStringLiteral("rightclick"), {path});
}

bool ScriptedHost::setText(const QString &path, const QString &text)
{
    return operateOnceShown(QStringLiteral("setText"), {path, text});
}

bool ScriptedHost::pressEnter(const QString &path)
{
    return operateOnceShown(QStringLiteral("pressEnter"), {path});
}

QString ScriptedHost::state(const QString &path)
{
    return operate(QStringLiteral("state"), {path}).toString();
}

QStringList ScriptedHost::widgets()
{
    return operate(QStringLiteral("dialogs"), {}).toString().split(u'\n', Qt::SkipEmptyParts);
}

void ScriptedHost::closeLink()
{
    m_link.reset();
    if (m_raw >= 0)
        ::close(m_raw);
    m_raw = -1;
}
