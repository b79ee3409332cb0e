/*
 * Runs the windows of one connection over a single DesktopScene. Window 0 comes first: once
 * started it signs on, or skips that, and showDesktop() gives it a RemoteScreen through select().
 * When it has a surface it is asked for its place, and the answer lets openOthers() open one
 * window for each further monitor. Each change of size, place, texture or focus is relayed to
 * every window, so that they know of each other. m_views holds a window until it has ended, and
 * the end of window 0 closes the rest.
 */
#include "Session.h"

#include "ViewerWindow.h"

namespace {

constexpr int toolbarHeight = 30;
// Further windows lie over the first one like a fan of cards.
constexpr int fanned = 40;
// In a picture windows stand side by side, and overlap where they would be smaller than they let themselves be made.
constexpr int gap = 8;
constexpr int smallestWidth = 800;

// With so much around it that it has the picture's shape.
QRect framed(const QRect &part, QSizeF picture)
{
    // A part of 1920x1080 for a picture of 200x150 grows to 1920x1440, so 180 are added above and
    // below and nothing at the sides.
    const QSize whole = picture.scaled(part.size(), Qt::KeepAspectRatioByExpanding).toSize();
    const QSize around = (whole - part.size()) / 2;
    return part.adjusted(-around.width(), -around.height(), around.width(), around.height());
}

} // namespace

Session::Session(HostParts &host, QString name, const Device &device, bool direct, const Session *last, QObject *parent)
    : QObject(parent), m_host(host), m_name(std::move(name)), m_device(device), m_direct(direct),
      m_inSeveralWindows(device.monitors > 1),
      m_scene(device.name, device.colour.isValid() ? device.colour : QColor(0x456789), device.monitors)
{
    // The map is ordered, so begin() is the window with the lowest id. If that stands at 100,100
    // in a session with two monitors, its second window opens at 140,140 and this session at
    // 180,180, past the whole fan.
    if (last && !last->m_views.empty())
        m_place = last->m_views.begin()->second.window->placement().position()
            + last->m_device.monitors * QPoint(fanned, fanned);
}

Session::~Session()
{
    // Their features use the session until they have gone.
    m_views.clear();
    // A copy, because each child takes itself out of children() as it is deleted. The views had to
    // go first: a RemoteScreen still tells its window's link that its texture is gone.
    const QObjectList windows = children();
    qDeleteAll(windows);
}

void Session::openWindow(int id)
{
    const auto window = new ViewerWindow(m_host, *this, id);
    // The handlers below hold this reference. A std::map leaves its entries in place when others
    // come or go, so it stays valid until forget() erases this one.
    View &view = m_views[id];
    view.window = window;
    m_focusOrder.append(id);

    connect(window, &Window::started, this, [this, id] { begin(id); });
    connect(&window->placement(), &WindowPlacement::told, this, &Session::openOthers);
    connect(&window->placement(), &WindowPlacement::surfaceChanged, this, [this, &view] {
        relayWindow(view);
        fit(view);
        prepareOthers();
    });
    connect(&window->scaling(), &Scaling::changed, this, [this, &view] { fit(view); });
    connect(&window->monitors(), &Monitors::selected, this, &Session::select);
    connect(&window->monitors(), &Monitors::picturesWanted, this,
            [this, &view](QSizeF size) { showThumbnails(view, size); });
    connect(&window->placement(), &WindowPlacement::moved, this, [this, &view] { relayWindow(view); });
    connect(&window->placement(), &WindowPlacement::focused, this, [this, id] { raise(id); });
    connect(window, &ViewerWindow::sessionClosed, this, &Session::close);
    connect(window, &Window::ended, this, [this, id] { forget(id); });
    connect(&window->signOn(), &SignOn::passed, this, &Session::showDesktop);
    connect(&window->signOn(), &SignOn::lost, this, &Session::loseConnection);
    connect(&window->link(), &HostLink::keyArrived, &m_scene,
            [this, window](bool pressed, quint32 key, quint32 modifiers, const QString &text) {
                const auto held = Qt::KeyboardModifiers::fromInt(int(modifiers));
                // Ctrl+Tab moves on to the next monitor instead of reaching the desktop, but only
                // where there are several. Other presses go to the scene, and releases are
                // dropped.
                const bool isForMonitors = key == Qt::Key_Tab && held == Qt::ControlModifier && m_device.monitors > 1;
                if (pressed && isForMonitors)
                    window->monitors().selectNext();
                else if (pressed)
                    m_scene.pressKey(int(key), held, text);
            });
    emit windowOpened(window);
}

void Session::begin(int id)
{
    ViewerWindow &window = *m_views.at(id).window;
    window.placement().setTitle(titleOf(id));
    // Further windows open only once the first one shows the desktop, so they need no sign-on and
    // get their part at once.
    if (id > 0) {
        showPart(id);
        window.features().tell(&Feature::showDesktop);
        return window.monitors().tellSelection(m_selected, m_inSeveralWindows);
    }
    if (m_direct)
        return showDesktop();
    window.signOn().begin();
}

void Session::showDesktop()
{
    emit connected();
    m_scene.startClock();
    // Gives the first window its screen, with the selection that the session began with, before
    // the features hear that the desktop is there.
    select(m_selected, m_inSeveralWindows);
    m_views.at(0).window->features().tell(&Feature::showDesktop);
}

// The other windows take their places from the first one, once that has its own.
void Session::prepareOthers()
{
    if (!m_isComplete && m_views.at(0).isShown())
        m_views.at(0).window->placement().ask();
}

void Session::openOthers()
{
    // Checked again, as the answer comes later than the question, and the selection or the
    // connection may have changed meanwhile.
    if (m_isComplete || !m_views.at(0).isShown())
        return;
    m_isComplete = true;
    for (int id = 1; id < m_device.monitors; ++id) {
        // Windows that are still there from before are kept, and only the missing ones are opened.
        if (!m_views.contains(id))
            openWindow(id);
    }
}

QString Session::titleOf(int id) const
{
    return m_inSeveralWindows ? QStringLiteral("%1 - monitor %2").arg(m_device.name).arg(id + 1) : m_device.name;
}

QRect Session::partOf(int id) const
{
    // In several windows the id is the monitor; a single window follows the selection. Monitors
    // lie side by side, so monitor 2 begins two widths from the left.
    const int monitor = m_inSeveralWindows ? id : m_selected;
    if (monitor == Monitors::all)
        return {{}, m_scene.size()};
    return {{monitor * DesktopScene::monitorSize.width(), 0}, DesktopScene::monitorSize};
}

void Session::select(int monitor, bool inSeveralWindows)
{
    // Set first, because partOf() and titleOf() read both below.
    m_selected = monitor;
    m_inSeveralWindows = inSeveralWindows;
    showPart(0);
    // With several windows this lets prepareOthers() start the round that opens the missing ones;
    // with one window it keeps that from happening.
    m_isComplete = !inSeveralWindows;
    prepareOthers();
    for (const auto &[id, view] : m_views) {
        if (id > 0 && !inSeveralWindows)
            view.window->close();
    }
    m_views.at(0).window->placement().setTitle(titleOf(0));
    for (const auto &[id, view] : m_views)
        view.window->monitors().tellSelection(monitor, inSeveralWindows);
}

void Session::showThumbnails(View &view, QSizeF size)
{
    QMap<int, int> textures;
    view.thumbnails.clear();
    // Counts from Monitors::all on, which therefore has to lie directly below 0, the first
    // monitor.
    for (int monitor = Monitors::all; monitor < m_device.monitors; ++monitor) {
        const QRect part = monitor == Monitors::all
            ? QRect({}, m_scene.size())
            : QRect({monitor * DesktopScene::monitorSize.width(), 0}, DesktopScene::monitorSize);
        view.thumbnails.push_back(
            std::make_unique<RemoteScreen>(view.window->link(), m_scene, framed(part, size), ++m_textures));
        // The size comes without the pixel ratio, while a RemoteScreen counts real pixels.
        view.thumbnails.back()->setSize((size * view.window->placement().pixelRatio()).toSize());
        // m_textures was raised for the screen just made, so it is that one's number.
        textures.insert(monitor, m_textures);
    }
    view.window->monitors().tellPictures(textures);
}

void Session::showPart(int id)
{
    View &view = m_views.at(id);
    // The old one goes once the window knows the new one.
    const auto old = std::exchange(
        view.screen, std::make_unique<RemoteScreen>(view.window->link(), m_scene, partOf(id), ++m_textures));
    fit(view);
    // All windows are relayed, not just this one, since a window that has just opened knows
    // nothing of the others yet.
    for (const auto &[other, known] : m_views) {
        relayWindow(known);
        relayTexture(known);
    }
    raise(id);
}

bool Session::View::isShown() const
{
    // Both are needed: the screen comes with the desktop, the surface from the window, in either
    // order. View::placement() uses the screen unasked, so its callers check this first.
    return screen && !window->placement().surface().isEmpty();
}

QList<int> Session::View::placement() const
{
    const QRect part = screen->part();
    const WindowPlacement &placement = window->placement();
    // The toolbar takes from the surface only in full screen.
    const int inReach = window->isFullScreen() ? placement.toolbarHeight() : 0;
    const QSize shown = window->scaling().shown(part.size(), placement.surface(), inReach);
    return {part.width(), part.height(), shown.width(), shown.height(), part.x(), part.y()};
}

void Session::fit(View &view)
{
    if (!view.isShown())
        return;
    const QList<int> placement = view.placement();
    // Draws and sends the first picture of a new size at once, so the texture has one before the
    // window is told to show it.
    view.screen->setSize(QSize(placement[2], placement[3]) * view.window->placement().pixelRatio());
    view.window->placement().showTexture(QList<int>{view.screen->texture()} + placement);
    relayTexture(view);
}

QRect Session::placeOfOther(int id) const
{
    const WindowPlacement &first = m_views.at(0).window->placement();
    const int width = first.surface().width();
    // Has the shape of a monitor below the toolbar: for a 16:9 monitor and a width of 960 the
    // height is 540 + 30 = 570.
    const QSize size(width,
                     width * DesktopScene::monitorSize.height() / DesktopScene::monitorSize.width() + toolbarHeight);
    return {first.position() + id * QPoint(fanned, fanned), size};
}

QRect Session::placeInPicture(int id) const
{
    const QSize whole = m_host.options.size;
    const int monitors = m_device.monitors;
    // For three monitors in 1920 the even share is (1920 - 16) / 3 = 634, so 800 wins, and the
    // windows start at 0, 560 and 1120, overlapping. For two it is 956, and they start at 0 and
    // 964 with the gap between them. A single monitor must not reach the division by monitors - 1.
    const int width = qMax((whole.width() - gap * (monitors - 1)) / monitors, qMin(smallestWidth, whole.width()));
    const int x = monitors > 1 ? id * (whole.width() - width) / (monitors - 1) : 0;
    return {x, 0, width, whole.height()};
}

void Session::loseConnection(const QString &reason)
{
    // Somebody has closed its window.
    if (m_views.empty())
        return;
    for (const auto &[id, view] : m_views) {
        if (id > 0)
            view.window->close();
    }
    View &first = m_views.at(0);
    first.window->signOn().showEnd(reason);
    first.window->features().tell(&Feature::loseDesktop);
    // The window lets go of the texture before the screen behind it goes. Without a screen
    // isShown() is false, so later changes of size neither draw nor open further windows.
    first.window->placement().clearTexture();
    first.screen.reset();
    first.thumbnails.clear();
}

void Session::close()
{
    for (const auto &[id, view] : m_views)
        view.window->close();
}

void Session::forget(int id)
{
    // The others end later, and each comes through here too; the last one emits ended.
    if (id == 0)
        close();
    m_views.erase(id);
    m_focusOrder.removeOne(id);
    if (m_views.empty())
        emit ended();
    else
        relay("windowFocused", m_focusOrder);
}

// Goes to the window that it is about as well, so each message names its window in the numbers.
void Session::relay(const char *method, const QList<int> &numbers)
{
    for (const auto &[id, view] : m_views)
        view.window->placement().relay(method, numbers);
}

void Session::relayWindow(const View &view)
{
    ViewerWindow &window = *view.window;
    relay("clientSurfaceResized",
          {window.id(), window.placement().surface().width(), window.placement().surface().height()});
    relay("windowMoved", {window.id(), window.placement().position().x(), window.placement().position().y()});
    relay("updateScrollOffset", {window.id(), window.placement().scrolled().x(), window.placement().scrolled().y()});
}

void Session::relayTexture(const View &view)
{
    if (view.isShown())
        relay("updateTextureInfo", QList<int>{view.window->id()} + view.placement());
}

void Session::raise(int id)
{
    // Taken out first, so that an id stands in the list once: raising 2 in 0, 1, 2 gives 2, 0, 1.
    m_focusOrder.removeOne(id);
    m_focusOrder.prepend(id);
    relay("windowFocused", m_focusOrder);
}
