/*
 * Stands for one window of a viewer session. What the window reports on seven channels goes
 * through take(), which tells messages apart by method name alone, keeps the geometry they bring
 * and passes them on as Qt signals. The other direction is resize(), move(), relay() and
 * showTexture(), each a call on a channel that only sends.
 */
#include "ViewerWindow.h"

namespace {

// The session's first window has the id 0 and isn't told a number; further ones get theirs. No
// size or position is passed, so commonArguments() adds just the theme.
QStringList arguments(const Options &options, int id)
{
    if (id == 0)
        return QStringList{QStringLiteral("isDazozevedViewer")} + options.commonArguments();
    return QStringList{QStringLiteral("connectedViewerSubWindow"), QString::number(id)} + options.commonArguments();
}

QVariantList asValues(const QList<int> &numbers)
{
    QVariantList list;
    for (int number : numbers)
        list.append(number);
    return list;
}

// Takes two numbers from `first` on: 1, 30, 40 with `first` 1 gives (30, 40). Missing numbers
// count as 0.
QPointF point(const QVariantList &numbers, int first = 0)
{
    return {numbers.value(first).toDouble(), numbers.value(first + 1).toDouble()};
}

} // namespace

// Windows are counted from 1 in their names: the ids 0, 1 and 2 of a session "demo" are called
// "demo", "demo-2" and "demo-3".
ViewerWindow::ViewerWindow(const Options &options, const QString &sessionName, int id, QObject *parent)
    : Window(id == 0 ? sessionName : QStringLiteral("%1-%2").arg(sessionName).arg(id + 1), arguments(options, id),
             parent),
      m_id(id), m_log(link(), name(), options.logLevel), m_startUp(link()), m_portal(link()),
      m_events(link(), QStringLiteral("com.ostrane.viewer/windowEventsCh")),
      m_geometry(link(), QStringLiteral("com.ostrane.viewer/multiWindowManager")),
      m_creation(link(), QStringLiteral("com.ostrane.viewer/multiWindowCreation")),
      m_desktop(link(), QStringLiteral("com.ostrane.viewer/CDesktopChannel")),
      m_keys(link(), QStringLiteral("com.ostrane.viewer/keyHandler")),
      m_combination(link(), QStringLiteral("com.ostrane.viewer/sendCad")),
      m_errors(link(), QStringLiteral("com.ostrane.dazozev/allowDazozevionD2C")),
      m_desktopWindow(link(), QStringLiteral("com.ostrane.viewer/desktopWindow")),
      m_relay(link(), QStringLiteral("com.ostrane.viewer/multiWindowManagerCh")),
      m_texture(link(), QStringLiteral("com.ostrane.viewer/updateTexInfoCh"))
{
    connect(&m_startUp, &StartUp::started, this, &ViewerWindow::started);
    // The listeners have to be in place before start().
    for (MethodChannel *channel : {&m_events, &m_geometry, &m_creation, &m_desktop, &m_keys, &m_combination, &m_errors})
        listen(*channel);
    start();
}

void ViewerWindow::listen(MethodChannel &channel)
{
    // Every call gets an empty answer, also one whose method take() doesn't know.
    channel.onOther([this](const MethodCall &call) {
        take(call);
        return QVariant();
    });
}

void ViewerWindow::take(const MethodCall &call)
{
    // Empty when the argument is no list, as with "updateWindowData", which brings a map.
    const QVariantList numbers = call.argument().toList();
    if (call.is("pointerEvent")) {
        // The position begins at the second number, after the one that is passed on by itself.
        emit pointerMoved(numbers.value(0).toInt(), point(numbers, 1));
    } else if (call.is("onPointerZoomUpdateEvent")) {
        // Four numbers, two for each point.
        emit wheelTurned(point(numbers), point(numbers, 2));
    } else if (call.is("clientSurfaceResized")) {
        m_surface = {numbers.value(0).toDouble(), numbers.value(1).toDouble()};
        // Kept for resize(). Without a third number the ratio is 1, which leaves sizes as they
        // are.
        m_pixelRatio = numbers.value(2, 1.0).toDouble();
        emit surfaceChanged();
    } else if (call.is("windowMoved")) {
        m_position = point(numbers);
        emit moved();
    } else if (call.is("updateScrollOffset")) {
        m_scrolled = point(numbers, 1);
        emit moved();
    } else if (call.is("updateWindowData")) {
        // Brings surface, position and scroll offset in one message, so one signal follows after
        // all three are set; the pixel ratio isn't part of it and stays.
        const QVariantMap data = call.argument().toMap();
        const QVariantList size = data[QStringLiteral("size")].toList();
        m_surface = {size.value(0).toDouble(), size.value(1).toDouble()};
        m_position = point(data[QStringLiteral("position")].toList());
        m_scrolled = point(data[QStringLiteral("scrollOffset")].toList());
        emit surfaceChanged();
    } else if (call.is("windowFocused")) {
        emit focused();
    } else if (call.is("windowCreated")) {
        emit started();
    } else if (call.is("sendCad")) {
        emit keysCombined();
    } else if (call.is("closeSession")) {
        emit sessionClosed();
    } else if (call.is("windowClosed") || call.is("close")) {
        // With the first window the session ends; another only shows one monitor less.
        close();
    }
}

void ViewerWindow::resize(QSize size)
{
    // The window wants pixels: 800x600 at a ratio of 1.5 is sent as 1200x900. The ratio is the one
    // last reported with "clientSurfaceResized".
    const QSize pixels = size * m_pixelRatio;
    m_desktopWindow.call(QLatin1StringView("updateWindowSize"), values(pixels.width(), pixels.height()));
}

void ViewerWindow::move(QPoint position)
{
    // Unlike the size in resize(), the position is sent without the pixel ratio.
    m_desktopWindow.call(QLatin1StringView("setPosition"), values(position.x(), position.y()));
}

void ViewerWindow::relay(const char *method, const QList<int> &numbers)
{
    m_relay.call(QLatin1StringView(method), asValues(numbers));
}

void ViewerWindow::showTexture(const QList<int> &numbers)
{
    m_texture.call(QLatin1StringView("updateTextureInfo"), asValues(numbers));
}
