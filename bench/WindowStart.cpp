#include "Figure.h"

#include "platform/link/HostLink.h"
#include "platform/link/MethodChannel.h"
#include "platform/messages/MessageWriter.h"
#include "support/DeviceMaps.h"

#include <QCoreApplication>
#include <QEventLoop>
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

// What the host says about its computers, made before a window waits for it.
struct Devices
{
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

// The window with a host that answers at once and knows some computers.
template <int deviceCount = 40>
Start runWithHost(const QString &windowKind, const QString &page = QStringLiteral("home"))
{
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
    link.setMessageHandler(deviceRequests, &link, [](QByteArrayView request, const BinaryMessenger::Answer &answer) {
        answer((request.contains("listFilteredServers") ? devices.list : devices.recent).bytes());
    });
    MethodChannel pages(link, QStringLiteral("com.ostrane.dazozev/appNavigationCh"));
    start.onOther([&](const MethodCall &call) {
        if (call.is("willStartApp")) {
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
    link.start();
    const Start result = run(QStringLiteral("ostrane-rarirev"), {windowKind}, ends[1]);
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
    && registerFigure({"the main window with 40 devices", 2.2, measure<runDevicesPage<40>, &Start::completePage>,
                       measure<runBareWindow, &Start::completePage>, Figure::OwnTime})
    && registerFigure({"the main window with 10,000 devices", 2.2, measure<runDevicesPage<10000>, &Start::completePage>,
                       measure<runBareWindow, &Start::completePage>, Figure::OwnTime})
    && registerFigure({"a viewer window's memory", 1.3, measure<runViewer, &Start::memory>,
                       measure<runBareWindow, &Start::memory>, Figure::Memory});

} // namespace
