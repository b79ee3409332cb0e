/*
 * Turns drags into resized() signals that carry a width for the parent item, held within the
 * limits, and leaves the resizing to whoever listens. Positions are taken in the parent's
 * coordinates, since the handle may itself move along during a drag.
 */
#include "ResizeHandle.h"

#include <QCursor>

#include <cmath>

ResizeHandle::ResizeHandle(QQuickItem *parent) : QQuickItem(parent)
{
    setAcceptedMouseButtons(Qt::LeftButton);
    setAcceptHoverEvents(true);
    setCursor(Qt::SplitHCursor);
    // Keeps a Flickable around it from taking over the drag.
    setKeepMouseGrab(true);
    connect(this, &QQuickItem::widthChanged, this, &ResizeHandle::dividerMoved);
}

qreal ResizeHandle::dividerX() const
{
    const qreal room = width() - 1;
    return m_dividerAlignment & Qt::AlignRight ? room : m_dividerAlignment & Qt::AlignLeft ? 0 : std::floor(room / 2);
}

void ResizeHandle::setMinWidth(qreal width)
{
    if (width == m_minWidth)
        return;
    m_minWidth = width;
    limitsMoved();
}

void ResizeHandle::setMaxWidth(qreal width)
{
    if (width == m_maxWidth)
        return;
    m_maxWidth = width;
    limitsMoved();
}

void ResizeHandle::limitsMoved()
{
    emit limitsChanged();
    // While the component is being created, the other limit may not be set yet.
    if (isComponentComplete() && parentItem())
        emit resized(withinLimits(parentItem()->width()));
}

void ResizeHandle::mousePressEvent(QMouseEvent *event)
{
    // A parent 200 wide, pressed at 197, has a grip of 3; with the pointer at 247 it wants 250.
    m_grip = parentItem()->width() - parentItem()->mapFromScene(event->scenePosition()).x();
    m_isPressed = true;
    emit pressedChanged();
}

void ResizeHandle::mouseMoveEvent(QMouseEvent *event)
{
    const qreal wanted = parentItem()->mapFromScene(event->scenePosition()).x() + m_grip;
    const qreal width = withinLimits(wanted);
    if (width != wanted)
        m_grip = 0;
    if (width != parentItem()->width())
        emit resized(width);
}

void ResizeHandle::mouseReleaseEvent(QMouseEvent *)
{
    endDrag();
}

void ResizeHandle::mouseUngrabEvent()
{
    endDrag();
}

// Both a release and a lost grab lead here; only the first after a press gets through, so
// dragEnded comes once.
void ResizeHandle::endDrag()
{
    if (!std::exchange(m_isPressed, false))
        return;
    emit pressedChanged();
    emit dragEnded();
}

void ResizeHandle::hoverEnterEvent(QHoverEvent *event)
{
    setHovered(true);
    event->ignore();
}

void ResizeHandle::hoverLeaveEvent(QHoverEvent *event)
{
    setHovered(false);
    event->ignore();
}

void ResizeHandle::setHovered(bool hovered)
{
    if (hovered == m_isHovered)
        return;
    m_isHovered = hovered;
    emit hoveredChanged();
}
