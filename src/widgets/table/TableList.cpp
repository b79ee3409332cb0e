/*
 * Takes scrolling to the current row and key navigation away from the view, so that moveFocus and
 * the rows themselves decide which row is current.
 */
#include "TableList.h"

TableList::TableList(QQuickItem *parent) : ScrollingList(parent)
{
    setReuseItems(true);
    setCurrentIndex(-1);
    setHighlightFollowsCurrentItem(false);
    setKeyNavigationEnabled(false);
}

void TableList::moveFocus(int by)
{
    // Of 5 rows, row 4 plus 1 is out of range and nothing moves. From -1, no current row, plus 1
    // gives row 0.
    const int row = currentIndex() + by;
    if (row < 0 || row >= count())
        return;
    setCurrentIndex(row);
    // Scrolls before the focus is given, so that the row is in view when it gets it.
    positionViewAtIndex(row, Contain);
    if (currentItem())
        currentItem()->forceActiveFocus(Qt::TabFocusReason);
}
