/*
 * Swallows the keys and presses of its window for a short time through an event filter. Becoming
 * visible, changing the scene or calling restart() begins that time anew; the timeout and the
 * destructor take the filter away through end().
 */
#include "ReadingTime.h"

#include <QPointerEvent>
#include <QQuickWindow>

ReadingTime::ReadingTime(QQuickItem *parent) : QQuickItem(parent)
{
    m_time.setSingleShot(true);
    connect(&m_time, &QTimer::timeout, this, [this] {
        end();
        emit runningChanged();
    });
}

ReadingTime::~ReadingTime()
{
    end();
}

void ReadingTime::itemChange(ItemChange change, const ItemChangeData &data)
{
    QQuickItem::itemChange(change, data);
    if (change == ItemVisibleHasChanged || change == ItemSceneChange) {
        restart();
    }
}

void ReadingTime::restart()
{
    // Comes before the check, so that an item now hidden or without a window leaves no filter
    // behind.
    end();
    if (!isVisible() || !window())
        return;
    // With a length of zero nothing is swallowed, but the timer still runs out once through the
    // event loop.
    if (length > std::chrono::milliseconds::zero()) {
        m_window = window();
        m_window->installEventFilter(this);
    }
    m_time.start(length);
    emit runningChanged();
}

void ReadingTime::end()
{
    m_time.stop();
    if (m_window)
        m_window->removeEventFilter(this);
    m_window = nullptr;
}

bool ReadingTime::eventFilter(QObject *, QEvent *event)
{
    switch (event->type()) {
    case QEvent::KeyPress:
    case QEvent::ShortcutOverride:
        return true;
    case QEvent::MouseButtonPress:
    case QEvent::MouseButtonDblClick:
    case QEvent::TouchBegin:
        // Without an automatic device every press is swallowed, otherwise all but its own.
        return !automatic || static_cast<QPointerEvent *>(event)->pointingDevice() != automatic;
    default:
        return false;
    }
}
