#include "PressRegion.h"

#include "ReadingTime.h"

#include <QGuiApplication>
#include <QPointerEvent>
#include <QQuickWindow>

#include <algorithm>

namespace {

bool hasChildUnder(const QQuickItem &parent, QPointF position, const char *type = "QQuickItem")
{
    const QList<QQuickItem *> children = parent.childItems();
    return std::any_of(children.begin(), children.end(), [position, type](const QQuickItem *child) {
        return child->inherits(type) && child->isVisible() && child->contains(child->mapFromScene(position));
    });
}

// Popups lie in an item of their own above everything else. So does the shade around a dialog, which isn't one.
bool isPopupUnder(const QQuickWindow &window, QPointF position)
{
    const QList<QQuickItem *> layers = window.contentItem()->childItems();
    return std::any_of(layers.begin(), layers.end(), [position](const QQuickItem *layer) {
        return layer->inherits("QQuickOverlay") && hasChildUnder(*layer, position, "QQuickPopupItem");
    });
}

} // namespace

PressRegion::PressRegion(QQuickItem *parent) : QQuickItem(parent)
{
    // The window itself doesn't hear of presses while something has popped up.
    qGuiApp->installEventFilter(this);
    m_age.start();
}

bool PressRegion::eventFilter(QObject *watched, QEvent *event)
{
    const bool isPress = event->type() == QEvent::MouseButtonPress || event->type() == QEvent::TouchBegin;
    // Who opened it by a double click wants it open.
    if (isPress && watched == window() && isVisible() && m_age.elapsed() >= ReadingTime::length.count()) {
        const QPointF position = static_cast<QPointerEvent *>(event)->point(0).scenePosition();
        if (!hasChildUnder(*this, position) && !isPopupUnder(*window(), position))
            emit pressedElsewhere();
    }
    return false;
}
