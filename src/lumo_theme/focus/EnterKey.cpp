/*
 * Lets Enter press the focused button as Space does. It follows the focus and filters the events
 * of one button at a time, turning each Enter press or release into the same event for Space.
 */
#include "EnterKey.h"

#include <QGuiApplication>
#include <QKeyEvent>

EnterKey::EnterKey(QObject *parent) : QObject(parent)
{
    connect(qGuiApp, &QGuiApplication::focusObjectChanged, this, &EnterKey::follow);
}

void EnterKey::follow(QObject *focused)
{
    if (m_button)
        m_button->removeEventFilter(this);
    m_button = focused && focused->inherits("QQuickAbstractButton") ? focused : nullptr;
    if (m_button)
        m_button->installEventFilter(this);
}

bool EnterKey::eventFilter(QObject *button, QEvent *event)
{
    if (event->type() != QEvent::KeyPress && event->type() != QEvent::KeyRelease)
        return false;
    const auto *key = static_cast<QKeyEvent *>(event);
    const bool isEnter = key->key() == Qt::Key_Return || key->key() == Qt::Key_Enter;
    // A button without this property gives false, so Enter works unless it is declined.
    if (!isEnter || button->property("leavesEnterKey").toBool())
        return false;
    QKeyEvent space(event->type(), Qt::Key_Space, key->modifiers(), QStringLiteral(" "), key->isAutoRepeat());
    // This event passes through the filter too, but as Space it is let through, so nothing goes
    // round in circles.
    QCoreApplication::sendEvent(button, &space);
    return true;
}
