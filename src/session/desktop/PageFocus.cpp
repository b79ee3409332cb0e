/*
 * Focuses an item at once if nobody has the keyboard or its owner is on the same page, and
 * otherwise only prepares the focus within the item's own page.
 */
#include "PageFocus.h"

#include <QQuickWindow>

namespace {

// The whole of the window's own content, or of what lies over it.
const QQuickItem *page(const QQuickItem *item)
{
    // Stops one level below the root item, which all pages share.
    while (item->parentItem() && item->parentItem()->parentItem())
        item = item->parentItem();
    return item;
}

} // namespace

void PageFocus::take(QQuickItem *item, Qt::FocusReason reason)
{
    const QQuickItem *focused = item->window() ? item->window()->activeFocusItem() : nullptr;
    const QQuickItem *own = page(item);
    if (!focused || page(focused) == own)
        return item->forceActiveFocus(reason);
    for (QQuickItem *scope = item; scope->parentItem() && scope != own; scope = scope->parentItem()) {
        if (scope == item || scope->isFocusScope())
            scope->setFocus(true, reason);
    }
}
