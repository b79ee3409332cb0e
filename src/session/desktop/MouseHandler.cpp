#include "MouseHandler.h"

#include <QCursor>
#include <QGuiApplication>
#include <QQuickWindow>

#include <cmath>

namespace {

// How far one step of a mouse wheel scrolls, in logical pixels.
constexpr double wheelStep = 50;
constexpr double wheelStepAngle = 120;

QPointF scrolledBy(const QWheelEvent &event)
{
    // Only a gesture on a trackpad has phases, and only there can the number of pixels be relied on.
    const QPointF delta = event.phase() != Qt::NoScrollPhase && event.hasPixelDelta()
        ? QPointF(event.pixelDelta())
        : QPointF(event.angleDelta()) * wheelStep / wheelStepAngle;
    // Under X11 the toolkit swaps up and down with left and right while Alt is held.
    static const bool isX11 = QGuiApplication::platformName() == QLatin1StringView("xcb");
    return isX11 && event.modifiers() & Qt::AltModifier ? delta.transposed() : delta;
}

} // namespace

MouseHandler::MouseHandler(QQuickItem *parent) : QQuickItem(parent)
{
    setAcceptedMouseButtons(Qt::LeftButton | Qt::RightButton | Qt::MiddleButton | Qt::BackButton | Qt::ForwardButton);
    setAcceptHoverEvents(true);
    // The remote computer's own pointer is part of the picture.
    setCursor(Qt::BlankCursor);
}

MouseHandler::~MouseHandler()
{
    releaseButtons();
}

void MouseHandler::releaseButtons()
{
    if (!m_pressed || !m_session)
        return;
    m_abandoned |= std::exchange(m_pressed, {});
    m_session->pointerEvent(0, *m_position);
}

void MouseHandler::mousePressEvent(QMouseEvent *event)
{
    emit pressed();
    m_abandoned &= ~event->button();
    sendPointer(*event);
}

std::optional<QPointF> MouseHandler::toDesktop(const QSinglePointEvent &event) const
{
    // A finger that has been lifted hovers at infinity.
    if (!std::isfinite(event.position().x()) || !std::isfinite(event.position().y()))
        return {};
    return m_windows->toDesktop(event.position() - m_windows->getScrollOffset(m_windows->windowId()));
}

void MouseHandler::sendPointer(const QSinglePointEvent &event)
{
    const auto position = toDesktop(event);
    if (!position)
        return;
    m_abandoned &= event.buttons();
    m_pressed = event.buttons() & acceptedMouseButtons() & ~m_abandoned;
    m_position = position;
    m_session->pointerEvent(int(m_pressed), *position);
}

void MouseHandler::hoverMoveEvent(QHoverEvent *event)
{
    // It is told again with every picture. Whoever sits at the remote computer uses the same pointer meanwhile.
    if (toDesktop(*event) != m_position)
        sendPointer(*event);
    // The view around it follows the pointer too.
    event->ignore();
}

void MouseHandler::wheelEvent(QWheelEvent *event)
{
    if (const auto position = toDesktop(*event))
        m_session->onPointerZoomUpdateEvent(scrolledBy(*event), *position);
}
