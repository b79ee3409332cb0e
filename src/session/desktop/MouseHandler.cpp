#include "MouseHandler.h"

#include <QCursor>

namespace {

// How far one step of a mouse wheel scrolls, in logical pixels.
constexpr double wheelStep = 50;
constexpr double wheelStepAngle = 120;

QPointF scrolledBy(const QWheelEvent &event)
{
    // Only a gesture on a trackpad has phases, and only there can the number of pixels be relied on.
    if (event.phase() != Qt::NoScrollPhase && event.hasPixelDelta())
        return event.pixelDelta();
    return QPointF(event.angleDelta()) * wheelStep / wheelStepAngle;
}

} // namespace

MouseHandler::MouseHandler(QQuickItem *parent) : QQuickItem(parent)
{
    setAcceptedMouseButtons(Qt::LeftButton | Qt::RightButton | Qt::MiddleButton | Qt::BackButton | Qt::ForwardButton);
    setAcceptHoverEvents(true);
    // The remote computer's own pointer is part of the picture.
    setCursor(Qt::BlankCursor);
}

std::optional<QPointF> MouseHandler::toDesktop(const QSinglePointEvent &event) const
{
    return m_windows->toDesktop(event.position() - m_windows->getScrollOffset(m_windows->windowId()));
}

void MouseHandler::sendPointer(const QSinglePointEvent &event)
{
    if (const auto position = toDesktop(event))
        m_session->pointerEvent(int(event.buttons() & acceptedMouseButtons()), *position);
}

void MouseHandler::wheelEvent(QWheelEvent *event)
{
    if (const auto position = toDesktop(*event))
        m_session->onPointerZoomUpdateEvent(scrolledBy(*event), *position);
}
