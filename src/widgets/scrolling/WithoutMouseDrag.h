#pragma once

#include <private/qquickflickable_p.h>

#include <QInputDevice>
#include <QMouseEvent>

// Makes a view of Qt's scroll by wheel, touch, key and scroll bar, but not by dragging its content with the mouse, which
// selects text or moves things.
template <typename View> class WithoutMouseDrag : public View
{
public:
    explicit WithoutMouseDrag(QQuickItem *parent) : View(parent)
    {
        this->setClip(true);
        this->setBoundsBehavior(QQuickFlickable::StopAtBounds);
    }

protected:
    void mousePressEvent(QMouseEvent *event) override
    {
        if (isFromMouse(event))
            event->ignore();
        else
            View::mousePressEvent(event);
    }

    bool childMouseEventFilter(QQuickItem *item, QEvent *event) override
    {
        return !isFromMouse(event) && View::childMouseEventFilter(item, event);
    }

private:
    // Qt makes mouse events of a touch that nobody takes.
    static bool isFromMouse(const QEvent *event)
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
};
