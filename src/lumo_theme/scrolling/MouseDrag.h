#pragma once

#include <QInputDevice>
#include <QMouseEvent>

// Qt's scrolling views are dragged with the mouse as with a finger. Here the mouse selects text and moves things, and
// scrolls by its wheel or the scroll bar.
//
// Whether the mouse itself did this: Qt makes mouse events of a touch that nobody takes, too.
inline bool isMouseDrag(const QEvent *event)
{
    switch (event->type()) {
    case QEvent::MouseButtonPress:
    case QEvent::MouseMove:
    case QEvent::MouseButtonRelease:
        return static_cast<const QMouseEvent *>(event)->device()->type() != QInputDevice::DeviceType::TouchScreen;
    default:
        return false;
    }
}
