#include "MultiWindowManager.h"

#include "DesktopWindowModel.h"

#include <QGuiApplication>

#include <algorithm>

namespace {

bool containsPoint(const QRectF &rect, QPointF point)
{
    return WindowGeometry{rect.size(), rect.topLeft()}.contains(point);
}

} // namespace

MultiWindowManager::MultiWindowManager(BinaryMessenger &host, DesktopWindowModel &window, int windowId)
    : m_outgoing(host, QStringLiteral("com.ostrane.viewer/multiWindowManager")),
      m_incoming(host, QStringLiteral("com.ostrane.viewer/multiWindowManagerCh")),
      m_creation(host, QStringLiteral("com.ostrane.viewer/multiWindowCreation")), m_window(window), m_windowId(windowId)
{
    m_incoming.on("clientSurfaceResized",
                  [this](int window, int width, int height) { m_sizes[window] = QSizeF(width, height); });
    m_incoming.on("windowMoved", [this](int window, int x, int y) { m_positions[window] = QPointF(x, y); });
    m_incoming.on("updateScrollOffset", [this](int window, int x, int y) { m_scrollOffsets[window] = QPointF(x, y); });
    m_incoming.on("updateTextureInfo",
                  [this](int window, int width, int height, int drawnWidth, int drawnHeight, int x, int y) {
                      m_textures[window] = {QSizeF(width, height), QSizeF(drawnWidth, drawnHeight), QPointF(x, y)};
                  });
    m_incoming.on("windowFocused", [this](const QList<int> &windows) { m_focusStack = windows; });
    m_incoming.on("synchroniseWindowData", [this] { synchroniseWindowData(); });
}

void MultiWindowManager::sendExtraDecoration(double height, Then then)
{
    m_outgoing.call(QLatin1StringView("updateExtraDecorationSize"), values(m_windowId, 0.0, height), this,
                    [then = std::move(then)](const MethodReply &) {
                        if (then)
                            then();
                    });
}

void MultiWindowManager::windowCreated(Then then)
{
    if (m_windowId == 0)
        return then();
    m_creation.call(QLatin1StringView("windowCreated"), m_windowId, this, [then](const MethodReply &) { then(); });
}

void MultiWindowManager::sendScrollOffset(QPointF offset)
{
    m_scrollOffsets[m_windowId] = offset;
    m_outgoing.call(QLatin1StringView("updateScrollOffset"), values(m_windowId, offset.x(), offset.y()));
}

void MultiWindowManager::resetScrollOffset()
{
    if (!getScrollOffset(m_windowId).isNull())
        sendScrollOffset({});
}

void MultiWindowManager::synchroniseWindowData()
{
    const auto send = [this](const WindowGeometry &geometry) {
        const QPointF scrolled = getScrollOffset(m_windowId);
        m_outgoing.call(QLatin1StringView("updateWindowData"),
                        QVariantMap{
                            {QStringLiteral("windowId"), m_windowId},
                            {QStringLiteral("size"), values(geometry.size.width(), geometry.size.height())},
                            {QStringLiteral("position"), values(geometry.position.x(), geometry.position.y())},
                            {QStringLiteral("scrollOffset"), values(scrolled.x(), scrolled.y())},
                        });
    };
    m_window.getWindowGeometry(send, [](const QString &error) {
        qWarning("MultiWindowManager: synchroniseWindowData failed: %s", qPrintable(error));
    });
}

WindowGeometry MultiWindowManager::getWindowGeometry(int window) const
{
    if (!m_sizes.contains(window) || !m_positions.contains(window))
        return {};
    return {m_sizes[window], m_positions[window]};
}

QRectF MultiWindowManager::getTextureRect(int window) const
{
    return {-getScrollOffset(window), getTextureInfo(window).textureSize};
}

QList<int> MultiWindowManager::getFocusStack() const
{
    return m_focusStack.isEmpty() ? QList<int>{m_windowId} : m_focusStack;
}

std::optional<std::pair<int, QPointF>> MultiWindowManager::windowUnder(QPointF point) const
{
    // There each window believes to stand in the screen's corner, and a larger one would seem to lie under every point.
    static const bool isWayland = QGuiApplication::platformName().startsWith(QLatin1StringView("wayland"));
    if (isWayland)
        return {};
    const WindowGeometry own = getWindowGeometry(m_windowId);
    const QPointF onScreen = point + own.position;
    if (own.contains(onScreen))
        return {};
    for (int window : m_focusStack) {
        const WindowGeometry geometry = getWindowGeometry(window);
        const QPointF local = onScreen - geometry.position;
        if (window != m_windowId && geometry.contains(onScreen) && containsPoint(getTextureRect(window), local))
            return {{window, local}};
    }
    return {};
}

std::optional<QPointF> MultiWindowManager::toDesktop(QPointF point) const
{
    int window = m_windowId;
    const bool hasOthers = m_focusStack.size() > 1;
    const auto other = hasOthers ? windowUnder(point) : std::nullopt;
    if (other)
        std::tie(window, point) = *other;
    const TextureInfo texture = getTextureInfo(window);
    if (texture.textureSize.isEmpty())
        return {};
    if (hasOthers && !other) {
        const QRectF own = getTextureRect(window);
        point = {std::clamp(point.x(), own.left(), own.right()), std::clamp(point.y(), own.top(), own.bottom())};
    }
    return texture.toDesktop(point + getScrollOffset(window));
}
