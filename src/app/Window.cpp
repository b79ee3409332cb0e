#include "Window.h"

#include "WindowObjects.h"

#include "l10n/SystemLanguage.h"
#include "lumo_theme/analytics/ThemeAnalyticsServiceAdapter.h"
#include "lumo_theme/theme/OstrDazozevAppTheme.h"
#include "main_window/ViewerScreenState.h"
#include "platform/messages/NativeTypes.h"
#include "platform/window/Shared.h"
#include "session/windows/MultiWindowManager.h"
#include "shell/base/FeatureFlags.h"
#include "shell/navigation/AppNavigationViewModel.h"
#include "shell/pictures/RawImageLoader.h"
#include "shell/reporting/Logger.h"
#include "shell/window/MeantInput.h"
#include "widgets/dialogs/MessageDialogs.h"
#include "widgets/dialogs/MessageType.h"

#include <QGuiApplication>
#include <QQmlComponent>
#include <QQuickItem>
#include <QRegularExpression>
#include <QScreen>

// A size from the command line, and the time that a window manager compares: Qt has no public way to either.
#include <private/qguiapplication_p.h>
#include <qpa/qplatformnativeinterface.h>

namespace {

constexpr int noWindowId = 1;

// A window manager puts a new window in front only if nothing was pressed after it was asked for. By itself this process
// knows no time at all, since nothing was pressed in it yet.
void startNow(const QWindow &window)
{
    if (QGuiApplication::platformName() != QLatin1StringView("xcb"))
        return;
    QPlatformNativeInterface &x11 = *QGuiApplication::platformNativeInterface();
    const auto now = quint32(quintptr(x11.nativeResourceForScreen("gettimestamp", window.screen())));
    using SetTime = void (*)(QScreen *, quint32);
    if (const auto setTime = reinterpret_cast<SetTime>(x11.nativeResourceFunctionForScreen("setapptime")))
        setTime(window.screen(), now);
}

QSize firstSize(bool isMainWindow, QSize room)
{
    if (isMainWindow)
        return QSize(1200, 760).boundedTo(room);
    // A wide screen below the toolbar.
    const QSize toolbar(0, DesktopPageModel::pinnedHeight);
    const QSize desktop(1280, 720);
    return desktop.scaled(desktop.boundedTo(room - toolbar), Qt::KeepAspectRatio) + toolbar;
}

// Of the type that the caller expects.
template <typename Object> Object *makeView(QQmlEngine &engine, const QString &module, const QString &view)
{
    QQmlComponent component(&engine, QUrl(QStringLiteral("qrc:/Ostrane/%1/%2.qml").arg(module, view)));
    auto *object = qobject_cast<Object *>(component.create());
    if (!object)
        qFatal("%s", qPrintable(component.errorString()));
    return object;
}

// Where the host wants the window's content, as "--place=200,60". Qt's own argument has a place for the frame.
std::optional<QPoint> placeFrom(const QStringList &arguments)
{
    static const QRegularExpression form(QStringLiteral("^--place=(-?\\d+),(-?\\d+)$"));
    const qsizetype at = arguments.indexOf(form);
    if (at < 0)
        return {};
    const QRegularExpressionMatch place = form.match(arguments[at]);
    const QPoint point(place.captured(1).toInt(), place.captured(2).toInt());
    // Its screen may have gone since then.
    const bool isInSight = QGuiApplication::primaryScreen()->virtualGeometry().contains(point);
    return isInSight ? std::optional(point) : std::nullopt;
}

std::unique_ptr<QQuickWindow> createWindow(QQmlEngine &engine, bool isMainWindow, std::optional<QPoint> place)
{
    engine.addImportPath(QStringLiteral("qrc:/"));
    RawImageLoader::install(engine);
    std::unique_ptr<QQuickWindow> window(
        makeView<QQuickWindow>(engine, QStringLiteral("Widgets"), QStringLiteral("AppWindow")));
    window->resize(firstSize(isMainWindow, window->screen()->availableSize() * 0.9));
    // A size from the command line. Qt itself heeds it only when the window is shown, after it was centred.
    QGuiApplicationPrivate::applyWindowGeometrySpecificationTo(window.get());
    if (place)
        window->setPosition(*place);
    // The native window exists from here on, hidden: what is set before would be lost.
    window->create();
    startNow(*window);
    return window;
}

} // namespace

Window::Window(BinaryMessenger &host, KeyForwarder &keys, const QStringList &arguments)
    : m_host(host), m_keys(keys), m_arguments(arguments), m_log(host), m_qtMessages(m_log),
      m_window(createWindow(m_engine, arguments.contains(QLatin1StringView("isAb")), placeFrom(arguments))),
      m_adaptor(host, *m_window),
      m_windowManager(m_adaptor, [this] { return std::optional(m_window->effectiveDevicePixelRatio()); }),
      m_focusManager(m_windowManager, *m_window), m_analytics(host),
      m_themeMode(host, ThemeState::parseThemeFromArgs(arguments)), m_parts{host, m_windowManager, m_storage,
                                                                            m_analytics},
      m_automation(host, *m_window), m_startApp(host, QStringLiteral("com.ostrane.dazozev/startApp"))
{
    m_storage.init();
    NativeMessageCodec::initialise(nativeTypeReaders(), nativeTypeWriters());
    FeatureFlags::init(arguments);
    new MeantInput(*m_window);
    new SystemLanguage(this);
    OstrDazozevAppTheme::instance().follow(m_themeMode);
    OstrDazozevAppTheme::instance().setAnalytics(std::make_unique<ThemeAnalyticsServiceAdapter>(m_analytics));

    if (arguments.contains(QLatin1StringView("isAb")))
        runDazozevApp();
    else if (arguments.contains(QLatin1StringView("isDazozevedViewer")))
        runDazozevedViewerApp();
    else if (arguments.contains(QLatin1StringView("connectedViewerSubWindow")))
        showDazozevedViewerSubWindow();
}

void Window::runDazozevApp()
{
    // Never deleted, since views use them to the end.
    static auto &objects = *new MainWindowObjects{m_parts};
    willStart();
    // The host says which page to open; until then there is nothing to start.
    objects.shell.navigation.init(this, [this] {
        const bool hidden = m_arguments.contains(QLatin1StringView("hidden"));
        initialiseLumoModules({.center = !placeFrom(m_arguments), .hidden = hidden, .minWindowSize = QSizeF(800, 500)});
        show(QStringLiteral("MainWindow"), QStringLiteral("DazozevApp"));
        objects.window.screen.initState(*m_window, m_windowManager, hidden);
    });
}

void Window::runDazozevedViewerApp()
{
    SessionModule &session = initViewer(0);
    willStart();
    session.page.sendExtraDecoration([this] {
        initialiseLumoModules({.center = !placeFrom(m_arguments)});
        show(QStringLiteral("Session"), QStringLiteral("DazozevedViewerApp"));
    });
}

void Window::showDazozevedViewerSubWindow()
{
    bool isNumber = false;
    const int id = m_arguments.value(1).toInt(&isNumber);
    if (!isNumber) {
        qCritical("A viewer sub-window needs its window id as the second argument");
        // Only a running event loop can be ended.
        QMetaObject::invokeMethod(
            qApp, [] { QCoreApplication::exit(noWindowId); }, Qt::QueuedConnection);
        return;
    }
    SessionModule &session = initViewer(id);
    // It comes by itself, and somebody may be typing in another window, even in another session.
    m_window->setProperty("_q_showWithoutActivating", true);
    initWindow({.center = false, .takesKeyboard = false}, [this, &session] {
        session.page.sendExtraDecoration([this, &session] {
            session.windows.windowCreated(
                [this] { show(QStringLiteral("Session"), QStringLiteral("DazozevedViewerApp")); });
        });
    });
}

SessionModule &Window::initViewer(int windowId)
{
    // Never deleted, since views use them to the end.
    static auto &objects = *new ViewerWindowObjects{m_parts, m_keys, windowId};
    return objects.session;
}

void Window::willStart()
{
    m_startApp.call(QLatin1StringView("willStartApp"));
}

void Window::initialiseLumoModules(const Placing &placing)
{
    m_startApp.call(QLatin1StringView("startApp"), {}, this, [this, placing](const MethodReply &reply) {
        if (reply.isSuccess())
            initWindow(placing);
        else
            qWarning("The host doesn't let this window start: %s", qPrintable(reply.errorMessage()));
    });
}

void Window::initWindow(const Placing &placing, const LoomWindowManager::Then &then)
{
    const auto reveal = [this, placing, then] {
        if (placing.hidden)
            return then();
        m_windowManager.show([this, placing, then] {
            // A host that refuses this has let the window start all the same.
            m_window->setVisible(true);
            if (placing.takesKeyboard)
                m_windowManager.focus(then);
            else
                then();
        });
    };
    const auto size = [this, placing, reveal] {
        if (placing.minWindowSize)
            m_windowManager.setMinimumSize(*placing.minWindowSize, reveal);
        else
            reveal();
    };
    if (placing.center)
        m_windowManager.setAlignment({}, size);
    else
        size();
}

void Window::show(const QString &module, const QString &view)
{
    createLogger(view).debug(QStringLiteral("Initializing %1 widget").arg(view));
    m_view.reset(makeView<QQuickItem>(m_engine, module, view));
    m_view->setParentItem(m_window->property("contentItem").value<QQuickItem *>());
    tellRefusals(*m_view);
}

void Window::tellRefusals(QQuickItem &root)
{
    m_host.orderRefused = [root = QPointer(&root), dialogs = new MessageDialogs(&m_engine)](const QString &name,
                                                                                            const QString &reason) {
        const QString text = AppLocalizations::current().order_refused(name) + u' ' + reason;
        dialogs->show(root,
                      {{QStringLiteral("type"), MessageType::Error}, {QStringLiteral("message"), text.trimmed()}});
    };
}
