#include "WindowPlacement.h"

namespace {

QVariantList asValues(const QList<int> &numbers)
{
    QVariantList list;
    for (int number : numbers)
        list.append(number);
    return list;
}

QPointF point(const QVariant &numbers)
{
    return {numbers.toList().value(0).toDouble(), numbers.toList().value(1).toDouble()};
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
        m_surface = {width, height};
        m_pixelRatio = pixelRatio;
        emit surfaceChanged();
    });
    m_events.on("windowMoved", [this](double x, double y) {
        m_position = {x, y};
        emit moved();
    });
    m_events.on("windowFocused", [this] { emit focused(); });
    m_events.on("windowBlurred", [] {});
    m_events.on("windowClosed", [this] { emit closed(); });

    m_geometry.on("updateExtraDecorationSize", [](int, double, double) {});
    m_geometry.on("updateScrollOffset", [this](int, double x, double y) {
        m_scrolled = {x, y};
        emit moved();
    });
    m_geometry.on("updateWindowData", [this](const QVariant &argument) {
        const QVariantMap data = argument.toMap();
        const QPointF size = point(data[QStringLiteral("size")]);
        m_surface = {size.x(), size.y()};
        m_position = point(data[QStringLiteral("position")]);
        m_scrolled = point(data[QStringLiteral("scrollOffset")]);
        emit surfaceChanged();
    });
    m_creation.on("windowCreated", [this](int) { emit created(); });
}

void WindowPlacement::resize(QSize size)
{
    const QSize pixels = size * m_pixelRatio;
    m_commands.call(QLatin1StringView("updateWindowSize"), values(pixels.width(), pixels.height()));
}

void WindowPlacement::move(QPoint position)
{
    m_commands.call(QLatin1StringView("setPosition"), values(position.x(), position.y()));
}

void WindowPlacement::relay(const char *method, const QList<int> &numbers)
{
    m_relay.call(QLatin1StringView(method), asValues(numbers));
}

void WindowPlacement::showTexture(const QList<int> &numbers)
{
    m_texture.call(QLatin1StringView("updateTextureInfo"), asValues(numbers));
}
