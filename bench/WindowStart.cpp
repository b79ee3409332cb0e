#include "Figure.h"

#include "platform/HostLink.h"
#include "platform/MethodChannel.h"
#include "support/DeviceMaps.h"

#include <QCoreApplication>
#include <QEventLoop>
#include <QFile>
#include <QProcess>
#include <QTemporaryDir>

#include <chrono>

#include <fcntl.h>
#include <sys/socket.h>
#include <unistd.h>

namespace {

struct Start
{
    double firstPicture = 0;
    double completePage = 0;
    double memory = 0; // in thousands of megabytes
};

// Runs a program until its window has come to rest, which the plugin in it notices.
Start run(const QString &program, const QStringList &arguments, int hostEnd = -1)
{
    QTemporaryDir home;
    QProcess process;
    QProcessEnvironment environment = QProcessEnvironment::systemEnvironment();
    for (const char *folder : {"HOME", "XDG_CONFIG_HOME", "XDG_CACHE_HOME", "XDG_RUNTIME_DIR"})
        environment.insert(QString::fromLatin1(folder), home.path());
    environment.insert(QStringLiteral("QT_PLUGIN_PATH"), QStringLiteral(BENCH_PLUGINS));
    environment.insert(QStringLiteral("QT_QPA_GENERIC_PLUGINS"), QStringLiteral("frames"));
    if (hostEnd >= 0) {
        environment.insert(QStringLiteral("OSTRANE_HOST_FD"), QString::number(hostEnd));
        process.setChildProcessModifier([hostEnd] { fcntl(hostEnd, F_SETFD, 0); });
    }
    process.setProcessEnvironment(environment);
    process.setProcessChannelMode(QProcess::ForwardedErrorChannel);

    QEventLoop running;
    QObject::connect(&process, &QProcess::finished, &running, &QEventLoop::quit);
    const auto begin = std::chrono::steady_clock::now().time_since_epoch();
    process.start(QCoreApplication::applicationDirPath() + u'/' + program, arguments);
    if (process.waitForStarted())
        running.exec();
    const QList<QByteArray> told = process.readAllStandardOutput().simplified().split(' ');
    if (told.size() != 3)
        return {};
    const auto seconds = [&](const QByteArray &at) {
        return std::chrono::duration<double>(std::chrono::nanoseconds(at.toLongLong()) - begin).count();
    };
    return {seconds(told[0]), seconds(told[1]), told[2].toDouble() / 1e6};
}

// The window with a host that answers at once and knows some computers.
Start runWithHost(const QString &windowKind)
{
    int ends[2];
    if (socketpair(AF_UNIX, SOCK_STREAM | SOCK_CLOEXEC, 0, ends) != 0)
        return {};
    HostLink link(ends[0]);
    MethodChannel start(link, QStringLiteral("com.ostrane.dazozev/startApp"));
    MethodChannel decoration(link, QStringLiteral("com.ostrane.viewer/multiWindowManager"));
    decoration.setMethodCallHandler([](const MethodCall &) { return QVariant(); });
    MethodChannel account(link, QStringLiteral("com.ostrane.dazozev/signInChannel"));
    MethodChannel outbound(link, QStringLiteral("com.ostrane.dazozev/obConns"));
    MethodChannel devices(link, QStringLiteral("com.ostrane.dazozev/deviceAccessFromNative"));
    MethodChannel pages(link, QStringLiteral("com.ostrane.dazozev/appNavigationCh"));
    start.setMethodCallHandler([&](const MethodCall &call) {
        if (call.is("willStartApp")) {
            account.call(QLatin1StringView("signInSignedIn"),
                         QVariantList{"Vav", "Vav", "Radudevu", "vav@example.com"});
            account.call(QLatin1StringView("signInAllTeamsListed"), QVariantList{true, true});
            outbound.call(QLatin1StringView("paramChanged"), true);
            devices.call(QLatin1StringView("updateServerList"), deviceMaps(40));
            pages.call(QLatin1StringView("setInitialPage"), QStringLiteral("home"));
        }
        return QVariant();
    });
    link.start();
    const Start result = run(QStringLiteral("ostrane-rarirev"), {windowKind}, ends[1]);
    ::close(ends[1]);
    return result;
}

Start runMainWindow()
{
    return runWithHost(QStringLiteral("isAb"));
}

Start runViewer()
{
    // The main window runs as well, so the program itself is in memory already and belongs to neither of them alone.
    QFile program(QCoreApplication::applicationDirPath() + QStringLiteral("/ostrane-rarirev"));
    if (!program.open(QIODevice::ReadOnly))
        return {};
    const uchar *bytes = program.map(0, program.size());
    for (qint64 page = 0; bytes && page < program.size(); page += 4096)
        benchmark::DoNotOptimize(bytes[page]);
    return runWithHost(QStringLiteral("isDazozevedViewer"));
}

Start runBareWindow()
{
    return run(QStringLiteral("bare_window"), {});
}

template <Start (*runProgram)(), double Start::*value> void measure(benchmark::State &state)
{
    for (auto _ : state) {
        const double result = runProgram().*value;
        if (result <= 0)
            return state.SkipWithError("the window doesn't start");
        state.SetIterationTime(result);
    }
}

const bool registered =
    registerFigure({"the main window's first picture", 1.5, measure<runMainWindow, &Start::firstPicture>,
                    measure<runBareWindow, &Start::firstPicture>, Figure::OwnTime})
    && registerFigure({"the main window with its page", 2.2, measure<runMainWindow, &Start::completePage>,
                       measure<runBareWindow, &Start::completePage>, Figure::OwnTime})
    && registerFigure({"a viewer window's memory", 1.3, measure<runViewer, &Start::memory>,
                       measure<runBareWindow, &Start::memory>, Figure::Memory});

} // namespace
