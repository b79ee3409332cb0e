#pragma once

#include <QQuickItem>

#include <algorithm>
#include <tuple>

// The Tab key and screen readers go by the order of the items, and one that a view uses again keeps its old place there.
inline void putInReadingOrder(QQuickItem *content)
{
    const auto isBefore = [](const QQuickItem *a, const QQuickItem *b) {
        return std::tuple(a->y(), a->x()) < std::tuple(b->y(), b->x());
    };
    QList<QQuickItem *> items = content->childItems();
    if (std::is_sorted(items.cbegin(), items.cend(), isBefore))
        return;
    std::stable_sort(items.begin(), items.end(), isBefore);
    for (qsizetype i = 1; i < items.size(); ++i)
        items.at(i)->stackAfter(items.at(i - 1));
}
