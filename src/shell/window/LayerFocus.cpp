#include "LayerFocus.h"

#include <QQuickWindow>

namespace {

// What the item is a part of: the window's own content, or one of the popups over it. They come in the order in which they
// lie upon each other.
struct Layer
{
    explicit Layer(const QQuickItem *item)
    {
        const QQuickItem *inner = nullptr;
        for (; item->parentItem() && item->parentItem()->parentItem(); item = item->parentItem())
            inner = item;
        isPopup = item->inherits("QQuickOverlay");
        root = isPopup && inner ? inner : item;
    }

    bool isAbove(const Layer &other) const
    {
        if (root == other.root || !isPopup)
            return false;
        if (!other.isPopup)
            return true;
        const QList<QQuickItem *> popups = root->parentItem()->childItems();
        return root->z() != other.root->z() ? root->z() > other.root->z()
                                            : popups.indexOf(root) > popups.indexOf(other.root);
    }

    // A popup outlives what it was declared in by a moment.
    bool isGoing() const
    {
        const QObject *owner = isPopup ? root->parent() : nullptr;
        while (owner && !qobject_cast<const QQuickItem *>(owner))
            owner = owner->parent();
        return owner && !static_cast<const QQuickItem *>(owner)->window();
    }

    const QQuickItem *root = nullptr;
    bool isPopup = false;
};

} // namespace

void LayerFocus::take(QQuickItem *item, Qt::FocusReason reason)
{
    const QQuickItem *focused = item->window() ? item->window()->activeFocusItem() : nullptr;
    const Layer own(item);
    if (!focused || !Layer(focused).isAbove(own) || Layer(focused).isGoing())
        return item->forceActiveFocus(reason);
    // It gets the keyboard when its layer does.
    for (QQuickItem *scope = item; scope->parentItem() && scope != own.root; scope = scope->parentItem()) {
        if (scope == item || scope->isFocusScope())
            scope->setFocus(true, reason);
    }
}
