#include <QCoreApplication>
#include <QEvent>
#include <QFile>
#include <QGenericPlugin>
#include <QQuickWindow>
#include <QTimer>

#include <chrono>
#include <cstdio>

using namespace std::chrono_literals;

namespace {

std::chrono::nanoseconds now()
{
    return std::chrono::steady_clock::now().time_since_epoch();
}

// What this process has written, in kB. Pages of programs and libraries come from their files: whether another process
// shares them at the moment says nothing of this one.
int ownMemory()
{
    QFile file(QStringLiteral("/proc/self/smaps_rollup"));
    int sum = 0;
    if (file.open(QIODevice::ReadOnly)) {
        for (const QByteArray &line : file.readAll().split('\n')) {
            if (line.startsWith("Private_Dirty"))
                sum += line.simplified().split(' ').value(1).toInt();
        }
    }
    return sum;
}

// Watches the program's window. Once it has come to rest, it prints when the first and the last frame were shown and
// what memory it takes, and ends the program.
class Frames : public QObject
{
public:
    Frames()
    {
        m_rest.setSingleShot(true);
        m_rest.setInterval(300ms);
        connect(&m_rest, &QTimer::timeout, this, [this] {
            std::printf("%lld %lld %d\n", static_cast<long long>(m_first.count()),
                        static_cast<long long>(m_last.count()), ownMemory());
            std::fflush(stdout);
            std::_Exit(0);
        });
        qApp->installEventFilter(this);
    }

    bool eventFilter(QObject *watched, QEvent *event) override
    {
        auto *window = event->type() == QEvent::PlatformSurface ? qobject_cast<QQuickWindow *>(watched) : nullptr;
        if (window) {
            qApp->removeEventFilter(this);
            connect(window, &QQuickWindow::frameSwapped, this, [this] {
                m_last = now();
                if (m_first == 0ns)
                    m_first = m_last;
                m_rest.start();
            });
        }
        return false;
    }

private:
    QTimer m_rest;
    std::chrono::nanoseconds m_first = 0ns;
    std::chrono::nanoseconds m_last = 0ns;
};

} // namespace

// Qt loads it into any program as a further input device, when told to in the environment.
class FramesPlugin : public QGenericPlugin
{
    Q_OBJECT
    Q_PLUGIN_METADATA(IID QGenericPluginFactoryInterface_iid FILE "frames.json")

public:
    QObject *create(const QString &, const QString &) override { return new Frames; }
};

#include "FramesPlugin.moc"
