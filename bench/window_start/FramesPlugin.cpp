#include <QBackingStore>
#include <QCoreApplication>
#include <QEvent>
#include <QFile>
#include <QGenericPlugin>
#include <QQuickWindow>
#include <QTimer>

#include <chrono>
#include <cstdio>
#include <utility>

#include <dlfcn.h>

using namespace std::chrono_literals;

namespace {

std::chrono::nanoseconds now()
{
    return std::chrono::steady_clock::now().time_since_epoch();
}

// What this process has written into memory of its own, in kB. Pages of files aren't: those of a program that was built
// a moment ago would count until they are on the disk, and a picture belongs to the host.
int ownMemory()
{
    QFile file(QStringLiteral("/proc/self/smaps_rollup"));
    int sum = 0;
    if (file.open(QIODevice::ReadOnly)) {
        for (const QByteArray &line : file.readAll().split('\n')) {
            if (line.startsWith("Anonymous:"))
                sum += line.simplified().split(' ').value(1).toInt();
        }
    }
    return sum;
}

// When the window last showed something new: a frame may change nothing.
std::chrono::nanoseconds last = 0ns;

// Once the program's window has come to rest, prints that and what memory it takes. The program goes on idle until it's
// ended from outside.
class Frames : public QObject
{
public:
    Frames()
    {
        m_rest.setSingleShot(true);
        m_rest.setInterval(300ms);
        connect(&m_rest, &QTimer::timeout, this, [this] {
            std::printf("%lld %d\n", static_cast<long long>(last.count()), ownMemory());
            std::fflush(stdout);
        });
        qApp->installEventFilter(this);
    }

    bool eventFilter(QObject *watched, QEvent *event) override
    {
        auto *window = event->type() == QEvent::PlatformSurface ? qobject_cast<QQuickWindow *>(watched) : nullptr;
        if (window) {
            qApp->removeEventFilter(this);
            connect(window, &QQuickWindow::frameSwapped, this, [this] {
                if (std::exchange(m_seen, last) != last)
                    m_rest.start();
            });
        }
        return false;
    }

private:
    QTimer m_rest;
    std::chrono::nanoseconds m_seen = 0ns;
};

} // namespace

// Stands before Qt's own function of that name, since this library is loaded first, and calls it.
extern "C" void showOnScreen(QBackingStore *store, const QRegion &changed, QWindow *window,
                             const QPoint &offset) __asm__("_ZN13QBackingStore5flushERK7QRegionP7QWindowRK6QPoint");
void showOnScreen(QBackingStore *store, const QRegion &changed, QWindow *window, const QPoint &offset)
{
    static const auto qts = reinterpret_cast<decltype(&showOnScreen)>(
        dlsym(RTLD_NEXT, "_ZN13QBackingStore5flushERK7QRegionP7QWindowRK6QPoint"));
    qts(store, changed, window, offset);
    if (!changed.isEmpty())
        last = now();
}

// Qt loads it into any program as a further input device, when told to in the environment.
class FramesPlugin : public QGenericPlugin
{
    Q_OBJECT
    Q_PLUGIN_METADATA(IID QGenericPluginFactoryInterface_iid FILE "frames.json")

public:
    QObject *create(const QString &, const QString &) override { return new Frames; }
};

#include "FramesPlugin.moc"
