/*
 * Hears of presses from the window's MeantInput and emits pressedElsewhere for one that hits
 * neither a visible child of the region nor an open popup. The connection is made when the region
 * enters a scene and replaced when the scene changes, so follow() runs for the current window's
 * presses alone.
 */
#include "PressRegion.h"

#include "MeantInput.h"

#include <QQuickWindow>

#include <algorithm>

namespace {

// Looks at direct children only, each by its own contains(): a grandchild that sticks out of its
// parent isn't found.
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

void PressRegion::itemChange(ItemChange change, const ItemChangeData &data)
{
    if (change == ItemSceneChange) {
        // Leaving a scene brings a null window: the old connection goes and no new one is made.
        disconnect(m_presses);
        if (const auto *input = data.window ? data.window->findChild<MeantInput *>() : nullptr)
            m_presses = connect(input, &MeantInput::pressed, this, &PressRegion::follow);
    }
    QQuickItem::itemChange(change, data);
}

void PressRegion::follow(QPointF position)
{
    // The region's own area doesn't count: a press in the gap between two children is elsewhere.
    if (isVisible() && !hasChildUnder(*this, position) && !isPopupUnder(*window(), position))
        emit pressedElsewhere();
}
