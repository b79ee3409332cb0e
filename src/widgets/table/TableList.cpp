#include "TableList.h"

#include <algorithm>

TableList::TableList(QQuickItem *parent) : ScrollingList(parent)
{
    setReuseItems(true);
    setCurrentIndex(-1);
    setHighlightFollowsCurrentItem(false);
    setKeyNavigationEnabled(false);
}

void TableList::moveFocus(int by)
{
    const int row = currentIndex() + by;
    if (row < 0 || row >= count())
        return;
    setCurrentIndex(row);
    positionViewAtIndex(row, Contain);
    if (currentItem())
        currentItem()->forceActiveFocus(Qt::TabFocusReason);
}

void TableList::viewportMoved(Qt::Orientations orientations)
{
    ScrollingList::viewportMoved(orientations);
    putRowsInOrder();
}

void TableList::updatePolish()
{
    ScrollingList::updatePolish();
    putRowsInOrder();
}

// The Tab key and screen readers go by the order of the items, and a row that is used again keeps its old place there.
void TableList::putRowsInOrder()
{
    const auto isAbove = [](const QQuickItem *a, const QQuickItem *b) { return a->y() < b->y(); };
    QList<QQuickItem *> rows = contentItem()->childItems();
    if (std::is_sorted(rows.cbegin(), rows.cend(), isAbove))
        return;
    std::stable_sort(rows.begin(), rows.end(), isAbove);
    for (qsizetype i = 1; i < rows.size(); ++i)
        rows.at(i)->stackAfter(rows.at(i - 1));
}
