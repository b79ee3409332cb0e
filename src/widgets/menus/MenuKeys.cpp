#include "MenuKeys.h"

#include "shell/window/MeantInput.h"

#include <QQuickWindow>

void MenuKeys::move(QQuickItem *menu, bool forward) const
{
    if (!menu->window())
        return;
    QList<QQuickItem *> entries;
    QQuickItem *entry = menu->nextItemInFocusChain();
    for (; menu->isAncestorOf(entry) && !entries.contains(entry); entry = entry->nextItemInFocusChain())
        entries += entry;
    if (entries.isEmpty())
        return;
    const qsizetype at = entries.indexOf(menu->window()->activeFocusItem());
    const qsizetype next = forward ? (at + 1) % entries.size() : (at > 0 ? at : entries.size()) - 1;
    entries.at(next)->forceActiveFocus(forward ? Qt::TabFocusReason : Qt::BacktabFocusReason);
}

void MenuKeys::follow(QQuickItem *entry) const
{
    if (auto *input = entry->window() ? entry->window()->findChild<MeantInput *>() : nullptr)
        input->point(*entry);
}

void MenuKeys::closeAround(QQuickItem *entry) const
{
    QList<QObject *> menus;
    for (const QQuickItem *item = entry; item; item = item->parentItem()) {
        if (!item->inherits("QQuickPopupItem"))
            continue;
        // What a popup shows stands in the window's overlay; the popup itself knows the item that it belongs to.
        menus += item->parent();
        if (!menus.last()->property("isSubmenu").toBool())
            break;
        item = menus.last()->property("parent").value<QQuickItem *>();
    }
    for (QObject *menu : menus)
        QMetaObject::invokeMethod(menu, "close");
}
