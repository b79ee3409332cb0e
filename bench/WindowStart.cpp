/*
 * Starts the real program and a bare Qt Quick window as separate processes and registers figures
 * that compare how soon the window comes to rest, what memory it takes and how often it wakes up
 * when idle. run() is the core: it starts a program in the environment of surroundings(), reads
 * the line that the preloaded plugin prints, may let it idle to count wake-ups, and kills it.
 * runWithHost() puts a socket with prepared answers around that. measure() picks one field of the
 * resulting Start and passes it on as an iteration's time.
 */
#include "Figure.h"

#include "platform/link/HostLink.h"
#include "platform/link/MethodChannel.h"
#include "platform/messages/MessageWriter.h"
#include "support/DeviceMaps.h"

#include <QCoreApplication>
#include <QDir>
#include <QEventLoop>
#include <QProcess>
#include <QSize>
#include <QTemporaryDir>
#include <QTemporaryFile>
#include <QTimer>

#include <chrono>

#include <fcntl.h>
#include <sys/socket.h>
#include <unistd.h>

using namespace std::chrono_literals;

namespace {

// By then the threads that helped at the start have ended too.
constexpr auto settling = 35s;

struct Start
{
    double completePage = 0;
    double memory = 0; // in thousands of megabytes
    double wakeUps = 0; // a minute, once nothing happens
};

// What every program is run with: the same screen for all, and caches that stay warm.
QProcessEnvironment surroundings()
{
    // The folder lasts until the benchmark ends, so later programs find the caches that the first
    // one left there.
    static const QTemporaryDir home;
    static const QString screen = [] {
        QFile file(home.filePath(QStringLiteral("screen.json")));
        file.open(QIODevice::WriteOnly);
        file.write(R"({"screens": [{"name": "bench", "x": 0, "y": 0, "width": 1920, "height": 1080, "dpr": 1,
                       "logicalDpi": 96, "logicalBaseDpi": 96}]})");
        return file.fileName();
    }();
    QProcessEnvironment environment = QProcessEnvironment::systemEnvironment();
    for (const char *folder : {"HOME", "XDG_CONFIG_HOME", "XDG_CACHE_HOME", "XDG_RUNTIME_DIR"})
        environment.insert(QString::fromLatin1(folder), home.path());
    environment.insert(QStringLiteral("QT_QPA_PLATFORM"), QStringLiteral("offscreen:configfile=") + screen);
    environment.insert(QStringLiteral("QT_PLUGIN_PATH"), QStringLiteral(BENCH_PLUGINS));
    // The same library comes in twice: as a generic plugin, so that Qt creates its object, and
    // preloaded, so that its QBackingStore::flush is found before Qt's own. Without the preloading
    // it would never notice a changed frame and would print nothing.
    environment.insert(QStringLiteral("QT_QPA_GENERIC_PLUGINS"), QStringLiteral("frames"));
    environment.insert(QStringLiteral("LD_PRELOAD"), QStringLiteral(BENCH_PLUGINS "/generic/libframes.so"));
    return environment;
}

// How often the threads of a process have gone back to work.
qint64 wakeUps(qint64 process)
{
    qint64 sum = 0;
    const QString tasks = QStringLiteral("/proc/%1/task").arg(process);
    for (const QString &task : QDir(tasks).entryList(QDir::Dirs | QDir::NoDotAndDotDot)) {
        QFile status(tasks + u'/' + task + QStringLiteral("/status"));
        if (!status.open(QIODevice::ReadOnly))
            continue;
        for (const QByteArray &line : status.readAll().split('\n')) {
            // The kernel also writes nonvoluntary_ctxt_switches, which doesn't begin this way and
            // so stays out: a thread pushed off the processor hasn't waited for anything.
            if (line.startsWith("voluntary_ctxt_switches"))
                sum += line.split('\t').last().toLongLong();
        }
    }
    return sum;
}

// Runs a program until its window has come to rest, which the plugin in it notices; then lets it idle for a while.
Start run(const QString &program, const QStringList &arguments, int hostEnd = -1, std::chrono::seconds idle = {})
{
    QProcess process;
    QProcessEnvironment environment = surroundings();
    if (hostEnd >= 0) {
        environment.insert(QStringLiteral("OSTRANE_HOST_FD"), QString::number(hostEnd));
        // The socket is made close-on-exec. This runs in the child between fork and exec and
        // clears the flag there alone, so the program inherits the descriptor under the number
        // that its environment names.
        process.setChildProcessModifier([hostEnd] { fcntl(hostEnd, F_SETFD, 0); });
    }
    process.setProcessEnvironment(environment);
    process.setProcessChannelMode(QProcess::ForwardedErrorChannel);

    QEventLoop running;
    // A program that ends without printing must quit the loop too, or the benchmark would wait
    // forever.
    QObject::connect(&process, &QProcess::finished, &running, &QEventLoop::quit);
    QObject::connect(&process, &QProcess::readyReadStandardOutput, &running, &QEventLoop::quit);
    // The plugin prints times of the same monotonic clock, which all processes share, so one can
    // be subtracted from the other.
    const auto begin = std::chrono::steady_clock::now().time_since_epoch();
    process.start(QCoreApplication::applicationDirPath() + u'/' + program, arguments);
    if (process.waitForStarted())
        running.exec();
    // Nanoseconds and kB, such as "5250000000 84000". With a begin of 5000000000 that makes 0.25
    // seconds and 0.084 thousands of megabytes. Anything but two words leaves the zeros, which
    // measure() takes for a failure.
    const QList<QByteArray> told = process.readAllStandardOutput().simplified().split(' ');
    Start start;
    if (told.size() == 2) {
        const auto seconds = [&](const QByteArray &at) {
            return std::chrono::duration<double>(std::chrono::nanoseconds(at.toLongLong()) - begin).count();
        };
        start = {seconds(told[0]), told[1].toDouble() / 1e6, 0};
    }
    // The plugin tells of every later change too, each blink of a cursor for example.
    process.disconnect(&running);
    if (idle.count() > 0) {
        // What follows the start has ended by then.
        QTimer::singleShot(settling, &running, &QEventLoop::quit);
        running.exec();
        const qint64 before = wakeUps(process.processId());
        QTimer::singleShot(idle, &running, &QEventLoop::quit);
        running.exec();
        // 50 wake-ups in 20 seconds make 50 * 60 / 20 = 150 a minute.
        start.wakeUps = double(wakeUps(process.processId()) - before) * 60 / double(idle.count());
    }
    // The program would idle on by itself. Waiting for its end keeps it from disturbing the next
    // run.
    process.kill();
    process.waitForFinished();
    return start;
}

// What the host says about its computers, made before a window waits for it.
struct Devices
{
    // push is a whole call with the method's name in front, while list and recent are answers and
    // begin with a byte 0 instead. There must be at least eight devices for first(8).
    explicit Devices(int count)
    {
        const QVariantList devices = deviceMaps(count);
        push.writeString(QLatin1StringView("updateServerList"));
        push.writeValue(devices);
        list.writeByte(0);
        list.writeValue(devices);
        recent.writeByte(0);
        recent.writeValue(devices.first(8));
    }
    MessageWriter push;
    MessageWriter list;
    MessageWriter recent;
};

// What the windows show when they start for the first time. A desktop fills its window below the toolbar.
constexpr QSize mainWindow(1200, 760);
// 30 pixels higher than the desktop. bare_window takes the same 30 off for its toolbar, so its
// picture is 1280 by 720 as well.
constexpr QSize viewer(1280, 750);
constexpr QSize desktop(1280, 720);

// A remote desktop as the host shares it.
const QString &desktopFile()
{
    static QTemporaryFile file(QStringLiteral("/dev/shm/bench-XXXXXX"));
    static const QString name = [] {
        if (file.open())
            file.write(QByteArray(qsizetype(desktop.width()) * desktop.height() * 4, '\x55'));
        // The file stays open here while another process reads it, so its 1280 * 720 * 4 = 3686400
        // bytes have to leave the buffer first.
        file.flush();
        return file.fileName();
    }();
    return name;
}

// The window with a host that answers at once, knows some computers, and has a session's desktop ready.
template <int deviceCount = 40>
Start runWithHost(const QString &windowKind, const QString &page = QStringLiteral("home"),
                  std::chrono::seconds idle = {})
{
    // One for each deviceCount, filled on the first call and before run() notes its starting time,
    // so that encoding 10,000 devices doesn't count.
    static const Devices devices(deviceCount);
    int ends[2];
    if (socketpair(AF_UNIX, SOCK_STREAM | SOCK_CLOEXEC, 0, ends) != 0)
        return {};
    HostLink link(ends[0]);
    MethodChannel start(link, QStringLiteral("com.ostrane.dazozev/startApp"));
    MethodChannel decoration(link, QStringLiteral("com.ostrane.viewer/multiWindowManager"));
    decoration.onOther([](const MethodCall &) { return QVariant(); });
    MethodChannel account(link, QStringLiteral("com.ostrane.dazozev/signInChannel"));
    MethodChannel outbound(link, QStringLiteral("com.ostrane.dazozev/obConns"));
    MethodChannel busy(link, QStringLiteral("com.ostrane.dazozev/isBusyChannel"));
    const QString deviceRequests = QStringLiteral("com.ostrane.viewer/deviceAccessChannel");
    // Requests aren't decoded: the method's name is looked for in the raw bytes, and any other
    // request on this channel gets the recent devices.
    link.setMessageHandler(deviceRequests, &link, [](QByteArrayView request, const BinaryMessenger::Answer &answer) {
        answer((request.contains("listFilteredServers") ? devices.list : devices.recent).bytes());
    });
    MethodChannel pages(link, QStringLiteral("com.ostrane.dazozev/appNavigationCh"));
    MethodChannel texture(link, QStringLiteral("com.ostrane.viewer/updateTexInfoCh"));
    start.onOther([&](const MethodCall &call) {
        if (windowKind == u"isDazozevedViewer") {
            if (call.is("startApp")) {
                link.sendPicture({1, quint32(desktop.width()), quint32(desktop.height()), quint32(desktop.width()) * 4,
                                  0, desktopFile()});
                texture.call(QLatin1StringView("updateTextureInfo"),
                             values(1, desktop.width(), desktop.height(), desktop.width(), desktop.height(), 0, 0));
            }
        } else if (call.is("willStartApp")) {
            account.call(QLatin1StringView("signInSignedIn"),
                         QVariantList{"Vav", "Vav", "Radudevu", "vav@example.com"});
            account.call(QLatin1StringView("signInAllTeamsListed"), QVariantList{true, true});
            outbound.call(QLatin1StringView("paramChanged"), true);
            link.send(QStringLiteral("com.ostrane.dazozev/deviceAccessFromNative"), devices.push.bytes(), {});
            busy.call(QLatin1StringView("isBusy"), false);
            pages.call(QLatin1StringView("setInitialPage"), page);
        }
        return QVariant();
    });
    // Only after the handlers are set, so that the first request already finds them.
    link.start();
    // This returns once the program has been killed, so the handlers and the locals they refer to
    // are there as long as it can ask. Our copy of its end has to stay open until the child has
    // inherited it.
    const Start result = run(QStringLiteral("ostrane-rarirev"), {windowKind}, ends[1], idle);
    ::close(ends[1]);
    return result;
}

Start runMainWindow()
{
    return runWithHost(QStringLiteral("isAb"));
}

template <int deviceCount> Start runDevicesPage()
{
    return runWithHost<deviceCount>(QStringLiteral("isAb"), QStringLiteral("deviceAccess"));
}

Start runViewer()
{
    return runWithHost(QStringLiteral("isDazozevedViewer"));
}

QStringList inWords(QSize size)
{
    return {QString::number(size.width()), QString::number(size.height())};
}

// A reference, since QSize has private members and can't be a template argument by value. The
// constants above have static storage, which such a reference needs.
template <const QSize &size> Start runBareWindow()
{
    return run(QStringLiteral("bare_window"), inWords(size));
}

Start runBareWindowWithPicture()
{
    return run(QStringLiteral("bare_window"), inWords(viewer) << desktopFile());
}

constexpr auto idle = 20s;
Start runIdleMainWindow()
{
    return runWithHost(QStringLiteral("isAb"), QStringLiteral("deviceAccess"), idle);
}
Start runIdleViewer()
{
    return runWithHost(QStringLiteral("isDazozevedViewer"), {}, idle);
}
Start runIdleBareWindow()
{
    return run(QStringLiteral("bare_window"), inWords(mainWindow), -1, idle);
}

// The benchmark library knows only times, so any field goes in as seconds and comes out as
// milliseconds. Memory in thousands of megabytes thus reads as megabytes, 0.084 as 84, and
// main.cpp divides counts by 1000 again.
template <Start (*runProgram)(), double Start::*value> void measure(benchmark::State &state)
{
    for (auto _ : state) {
        const double result = runProgram().*value;
        // An idle window may really have no wake-ups, so zero is a failure only for the other
        // fields.
        if (result <= 0 && value != &Start::wakeUps)
            return state.SkipWithError("the window doesn't start");
        state.SetIterationTime(result);
    }
}

constexpr auto bareWindow = "a bare Qt Quick window of the same size";

// Initialised before main() runs, for its side effect. registerFigure() has to return true, or &&
// would leave out the figures after it. The number below each name is the most that is allowed:
// for time and memory a ratio, so 3.9 permits 390 ms beside a floor of 100 ms; for counts a
// difference, so 0 permits no more wake-ups than the bare window has.
const bool registered = registerFigure({"the main window with its home page",
                                        3.9,
                                        measure<runMainWindow, &Start::completePage>,
                                        {bareWindow, measure<runBareWindow<mainWindow>, &Start::completePage>},
                                        Figure::OwnTime})
    && registerFigure({"the main window with 40 devices",
                       4.1,
                       measure<runDevicesPage<40>, &Start::completePage>,
                       {bareWindow, measure<runBareWindow<mainWindow>, &Start::completePage>},
                       Figure::OwnTime})
    && registerFigure({"the main window with 10,000 devices",
                       5.0,
                       measure<runDevicesPage<10000>, &Start::completePage>,
                       {bareWindow, measure<runBareWindow<mainWindow>, &Start::completePage>},
                       Figure::OwnTime})
    && registerFigure({"the main window's memory with 10,000 devices",
                       2.2,
                       measure<runDevicesPage<10000>, &Start::memory>,
                       {"the same with 40 devices", measure<runDevicesPage<40>, &Start::memory>},
                       Figure::Memory})
    && registerFigure({"a session's window with the remote desktop",
                       2.2,
                       measure<runViewer, &Start::completePage>,
                       {"the same with a picture of that size",
                        measure<runBareWindowWithPicture, &Start::completePage>},
                       Figure::OwnTime})
    && registerFigure({"a session's window's memory",
                       1.7,
                       measure<runViewer, &Start::memory>,
                       {bareWindow, measure<runBareWindow<viewer>, &Start::memory>},
                       Figure::Memory})
    && registerFigure({"wake-ups a minute of the idle main window",
                       0,
                       measure<runIdleMainWindow, &Start::wakeUps>,
                       {bareWindow, measure<runIdleBareWindow, &Start::wakeUps>},
                       Figure::Count})
    && registerFigure({"wake-ups a minute of an idle session",
                       0,
                       measure<runIdleViewer, &Start::wakeUps>,
                       {bareWindow, measure<runIdleBareWindow, &Start::wakeUps>},
                       Figure::Count});

} // namespace
