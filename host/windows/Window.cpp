#include "Window.h"

#include <QCoreApplication>
#include <QTimer>

#include <fcntl.h>
#include <sys/socket.h>
#include <unistd.h>

namespace {

// Tells the console what the host doesn't know: each is a feature that is missing here.
class WindowLink : public HostLink
{
public:
    WindowLink(int socket, QString window) : HostLink(socket), m_window(std::move(window)) {}

protected:
    void receive(const QString &channel, QByteArrayView message, const Answer &answer) override
    {
        HostLink::receive(channel, message, [this, channel, answer](std::optional<QByteArrayView> reply) {
            if (!reply)
                qWarning("The host doesn't know the channel %s, which %s calls", qPrintable(channel),
                         qPrintable(m_window));
            answer(reply);
        });
    }

private:
    QString m_window;
};

// The host's end of the pair; the other one is the window's.
std::unique_ptr<HostLink> connectWindow(const QString &name, int &windowsEnd)
{
    int ends[2];
    if (socketpair(AF_UNIX, SOCK_STREAM | SOCK_CLOEXEC, 0, ends) != 0)
        qFatal("No socket pair for a window: %s", strerror(errno));
    windowsEnd = ends[1];
    return std::make_unique<WindowLink>(ends[0], name);
}

} // namespace

Window::Window(QString name, const QStringList &arguments, HostParts &host, QObject *parent)
    : QObject(parent), m_link(connectWindow(name, m_windowsEnd)),
      m_automation(std::make_unique<Automation>(*m_link)), m_features{*m_link, std::move(name), host},
      m_startApp(*m_link, QStringLiteral("com.ostrane.dazozev/startApp"))
{
    m_startApp.on("willStartApp", [this](const MethodChannel::Respond &respond) {
        respond({});
        m_features.tell(&Feature::start);
    });
    m_startApp.on("startApp", [this](const MethodChannel::Respond &respond) {
        respond({});
        emit started();
    });

    QProcessEnvironment environment = QProcessEnvironment::systemEnvironment();
    environment.insert(QStringLiteral("OSTRANE_HOST_FD"), QString::number(m_windowsEnd));
    m_process.setProcessEnvironment(environment);
    m_process.setProcessChannelMode(QProcess::ForwardedChannels);
    m_process.setStandardInputFile(QProcess::nullDevice());
    m_process.setProgram(QCoreApplication::applicationDirPath() + QStringLiteral("/ostrane-rarirev"));
    m_process.setArguments(arguments);
    // Only in the new process: a window that inherits another's end would keep that link open.
    m_process.setChildProcessModifier([end = m_windowsEnd] { fcntl(end, F_SETFD, 0); });

    connect(&m_process, &QProcess::finished, this, [this](int exitCode, QProcess::ExitStatus status) {
        if (status == QProcess::CrashExit)
            qWarning("The window %s crashed", qPrintable(this->name()));
        emit ended(status == QProcess::CrashExit ? 1 : exitCode);
        m_automation->giveUp();
    });
    connect(&m_process, &QProcess::errorOccurred, this, [this](QProcess::ProcessError error) {
        if (error != QProcess::FailedToStart)
            return;
        qWarning("The window %s doesn't start: %s", qPrintable(this->name()), qPrintable(m_process.errorString()));
        emit ended(1);
    });
    connect(m_link.get(), &HostLink::broken, this, [this](const QString &reason) {
        qWarning("The window %s sent %s", qPrintable(this->name()), qPrintable(reason));
        close();
    });
}

Window::~Window()
{
    m_process.disconnect(this);
    m_link->stop();
    if (m_process.state() != QProcess::NotRunning && !m_process.waitForFinished(3000)) {
        m_process.kill();
        m_process.waitForFinished();
    }
}

void Window::launch()
{
    m_process.start();
    ::close(m_windowsEnd);
    m_link->start();
}

void Window::close()
{
    // A window ends by itself when the host's end closes. One that hangs doesn't.
    m_link->stop();
    QTimer::singleShot(5000, &m_process, &QProcess::kill);
}
