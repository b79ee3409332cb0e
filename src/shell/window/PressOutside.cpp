/*
 * Takes the keyboard from a text item once a mouse press or touch begins outside both the item and
 * its `typingArea`, by filtering the window's events.
 */
#include "PressOutside.h"

#include <QPointerEvent>
#include <QQuickItem>
#include <QQuickWindow>

PressOutside::PressOutside(QQuickWindow &window) : QObject(&window), m_window(window)
{
    window.installEventFilter(this);
}

bool PressOutside::eventFilter(QObject *watched, QEvent *event)
{
    if (watched == &m_window && (event->type() == QEvent::MouseButtonPress || event->type() == QEvent::TouchBegin)) {
        const QPointF position = static_cast<QPointerEvent *>(event)->point(0).scenePosition();
        // Null counts as not pressed, so an item without a `typingArea` goes by its own bounds
        // alone.
        const auto isPressed = [position](const QQuickItem *item) {
            return item && item->contains(item->mapFromScene(position));
        };
        QQuickItem *typing = m_window.activeFocusItem();
        if (typing && typing->flags() & QQuickItem::ItemAcceptsInputMethod && !isPressed(typing)
            && !isPressed(typing->property("typingArea").value<QQuickItem *>()))
            typing->setFocus(false);
    }
    return false;
}
