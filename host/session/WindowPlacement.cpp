/*
 * Keeps the latest size, place, scroll offset and pixel ratio that a window reports, and passes
 * commands the other way. Reports arrive on the events and geometry channels, pass a range check,
 * are stored and only then announced by a signal, so a listener can read the new values from the
 * getters. A number out of range throws before its own field is changed.
 */
#include "WindowPlacement.h"

namespace {

QVariantList asValues(const QList<int> &numbers)
{
    QVariantList list;
    for (int number : numbers)
        list.append(number);
    return list;
}

// A window is another process, whose numbers may be wrong: no display is larger.
constexpr double farthest = 32767;

// The condition is negated on purpose: NaN fails every comparison, so it is refused here, whereas
// "number < least || number > most" would let it through.
double checked(double number, double least, double most)
{
    if (!(number >= least && number <= most))
        throw MessageError(QStringLiteral("%1 is no size or place of a window").arg(number));
    return number;
}

QSizeF size(double width, double height)
{
    return {checked(width, 0, farthest), checked(height, 0, farthest)};
}

QPointF point(double x, double y)
{
    return {checked(x, -farthest, farthest), checked(y, -farthest, farthest)};
}

double number(const QVariant &numbers, int index)
{
    // A missing list or entry reads as 0, which lies within the range of sizes and of places.
    // Without "size", for example, the surface becomes 0 by 0 and no error is raised.
    return numbers.toList().value(index).toDouble();
}

} // namespace

WindowPlacement::WindowPlacement(FeatureWindow &window)
    : Feature(window), m_events(window.link, QStringLiteral("com.ostrane.viewer/windowEventsCh")),
      m_commands(window.link, QStringLiteral("com.ostrane.viewer/desktopWindow")),
      m_geometry(window.link, QStringLiteral("com.ostrane.viewer/multiWindowManager")),
      m_relay(window.link, QStringLiteral("com.ostrane.viewer/multiWindowManagerCh")),
      m_creation(window.link, QStringLiteral("com.ostrane.viewer/multiWindowCreation")),
      m_texture(window.link, QStringLiteral("com.ostrane.viewer/updateTexInfoCh"))
{
    m_events.on("clientSurfaceResized", [this](double width, double height, double pixelRatio) {
        // The lower limit keeps the ratio above zero, so it can be divided by.
        m_pixelRatio = checked(pixelRatio, 0.1, 10);
        m_surface = size(width, height);
        emit surfaceChanged();
    });
    m_events.on("windowMoved", [this](double x, double y) {
        m_position = point(x, y);
        emit moved();
    });
    m_events.on("windowFocused", [this] { emit focused(); });
    m_events.on("windowBlurred", [] {});
    m_events.on("windowClosed", [this] { emit closed(); });

    m_geometry.on("updateExtraDecorationSize",
                  [this](int, double, double height) { m_toolbarHeight = int(checked(height, 0, farthest)); });
    m_geometry.on("updateScrollOffset", [this](int, double x, double y) {
        m_scrolled = point(x, y);
        emit moved();
    });
    // The full answer to ask(). The three fields are set before the first signal, so whoever hears
    // told() or surfaceChanged() sees one consistent state.
    m_geometry.on("updateWindowData", [this](const QVariant &argument) {
        const QVariantMap data = argument.toMap();
        const QVariant surface = data[QStringLiteral("size")];
        const QVariant position = data[QStringLiteral("position")];
        const QVariant scrolled = data[QStringLiteral("scrollOffset")];
        m_surface = size(number(surface, 0), number(surface, 1));
        m_position = point(number(position, 0), number(position, 1));
        m_scrolled = point(number(scrolled, 0), number(scrolled, 1));
        emit told();
        emit surfaceChanged();
    });
    m_creation.on("windowCreated", [this](int) { emit created(); });
}

void WindowPlacement::relay(const char *method, const QList<int> &numbers)
{
    m_relay.call(QLatin1StringView(method), asValues(numbers));
}

void WindowPlacement::showTexture(const QList<int> &numbers)
{
    m_texture.call(QLatin1StringView("updateTextureInfo"), asValues(numbers));
}
