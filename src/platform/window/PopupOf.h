#pragma once

#include <QQuickItem>

// The popup that the item is in, if it is in one.
inline const QQuickItem *popupOf(const QQuickItem *item)
{
    while (item && !item->inherits("QQuickPopupItem"))
        item = item->parentItem();
    return item;
}
