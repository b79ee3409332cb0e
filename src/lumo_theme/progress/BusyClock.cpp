/*
 * Runs a repeating timer only while its item can be seen. Changes of the item's visibility, its
 * window and the permission all lead to follow(), which compares what should be with the timer's
 * own state and acts only on a difference.
 */
#include "BusyClock.h"

#include <QQuickWindow>

BusyClock::BusyClock(QQuickItem *item, std::chrono::milliseconds step, std::function<void()> tick)
    : QObject(item), m_item(item)
{
    m_timer.setInterval(step);
    connect(&m_timer, &QTimer::timeout, this, std::move(tick));
    connect(item, &QQuickItem::visibleChanged, this, &BusyClock::follow);
    connect(item, &QQuickItem::windowChanged, this, [this](QQuickWindow *window) {
        // The window that the item has left must not call follow() any more.
        disconnect(m_window);
        if (window)
            m_window = connect(window, &QWindow::visibilityChanged, this, &BusyClock::follow);
        follow();
    });
}

void BusyClock::setAllowed(bool allowed)
{
    m_isAllowed = allowed;
    follow();
}

void BusyClock::follow()
{
    const QQuickWindow *window = m_item->window();
    const bool isSeen = m_isAllowed && m_item->isVisible() && window && window->isVisible()
        && window->visibility() != QWindow::Minimized;
    if (isSeen == m_timer.isActive())
        return;
    if (isSeen) {
        // Started anew each time, so milliseconds() counts from 0 whenever the item comes back
        // into sight.
        m_since.start();
        m_timer.start();
    } else {
        m_timer.stop();
    }
    m_item->update();
}
