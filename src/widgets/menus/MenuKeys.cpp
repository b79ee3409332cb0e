#include "MenuKeys.h"

#include <QQuickWindow>

void MenuKeys::move(QQuickItem *menu, bool forward) const
{
    QQuickItem *from = menu->window() ? menu->window()->activeFocusItem() : nullptr;
    if (!from || !menu->isAncestorOf(from))
        from = menu;
    QQuickItem *next = from->nextItemInFocusChain(forward);
    if (next && menu->isAncestorOf(next))
        next->forceActiveFocus(forward ? Qt::TabFocusReason : Qt::BacktabFocusReason);
}

void MenuKeys::closeAround(QQuickItem *entry) const
{
    for (const QQuickItem *item = entry; item; item = item->parentItem()) {
        if (item->inherits("QQuickPopupItem")) {
            QMetaObject::invokeMethod(item->parent(), "close");
            return;
        }
    }
}
