/*
 * Lets people drag the frame by the presses that reach it and moves the keyboard focus in and out
 * of it. A press outside isn't delivered to this item, so it watches its window through an event
 * filter, which follows it from one window to the next. A press in the frame takes the focus, one
 * elsewhere gives it up.
 */
#include "DraggableDialog.h"

#include <QCursor>
#include <QQuickWindow>

// Only Qt knows what lies in front under a pointer.
#include <private/qquickwindow_p.h>

DraggableDialog::DraggableDialog(QQuickItem *parent) : QQuickItem(parent)
{
    setFlag(ItemIsFocusScope);
    setPosition({margin, margin});
    // Whatever button the content leaves alone ends here and doesn't reach the desktop beneath.
    setAcceptedMouseButtons(Qt::AllButtons);
    setAcceptHoverEvents(true);
    // The remote desktop beneath has none.
    setCursor(Qt::ArrowCursor);
}

void DraggableDialog::componentComplete()
{
    QQuickItem::componentComplete();
    if (m_takesKeys)
        setFocus(true, Qt::PopupFocusReason);
}

void DraggableDialog::itemChange(ItemChange change, const ItemChangeData &data)
{
    if (change == ItemSceneChange) {
        // The filter has to leave the old window before the member is overwritten. The pointer is
        // null if that window is gone already.
        if (m_window)
            m_window->removeEventFilter(this);
        m_window = data.window;
        if (m_window)
            m_window->installEventFilter(this);
    }
    QQuickItem::itemChange(change, data);
}

bool DraggableDialog::eventFilter(QObject *window, QEvent *event)
{
    // Both of these event types are pointer events, which is what makes the cast valid. The focus
    // moves before the press is delivered.
    if (m_takesKeys && (event->type() == QEvent::MouseButtonPress || event->type() == QEvent::TouchBegin))
        followPress(*static_cast<QPointerEvent *>(event));
    return QQuickItem::eventFilter(window, event);
}

void DraggableDialog::followPress(const QPointerEvent &press)
{
    if (contains(mapFromScene(press.points().first().position()))) {
        if (!hasActiveFocus() && isPressed(press))
            forceActiveFocus(Qt::MouseFocusReason);
    } else if (hasActiveFocus()) {
        // Then nobody has it, and the desktop takes it.
        for (QQuickItem *item = this; item && item != m_window->contentItem(); item = item->parentItem())
            item->setFocus(false, Qt::MouseFocusReason);
    }
}

// Rather than what lies over it.
bool DraggableDialog::isPressed(const QPointerEvent &press) const
{
    // The targets come with the foremost first, so a popup that covers the dialog at this point is
    // found before it.
    const QList<QQuickItem *> pressed = QQuickWindowPrivate::get(m_window)->deliveryAgentPrivate()->pointerTargets(
        m_window->contentItem(), &press, press.points().first(), true, false);
    return !pressed.isEmpty() && (pressed.first() == this || isAncestorOf(pressed.first()));
}

void DraggableDialog::mousePressEvent(QMouseEvent *event)
{
    m_grip = event->position();
}

void DraggableDialog::mouseMoveEvent(QMouseEvent *event)
{
    // The position is relative to the frame, which moves along. Held at (10, 10) with the pointer
    // now at (15, 12), it moves by (5, 2), and the pointer is at (10, 10) in it again.
    if (event->buttons() & Qt::LeftButton)
        setPosition(position() + event->position() - m_grip);
}
