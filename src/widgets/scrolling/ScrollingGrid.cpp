/*
 * Keeps mouse drags from Qt's grid, and restacks the cells in reading order whenever the viewport
 * moves or the layout is polished.
 */
#include "ScrollingGrid.h"

#include "ItemOrder.h"

#include "lumo_theme/scrolling/MouseDrag.h"

ScrollingGrid::ScrollingGrid(QQuickItem *parent) : QQuickGridView(parent)
{
    setClip(true);
    setBoundsBehavior(StopAtBounds);
    // Set explicitly, for Qt otherwise makes the first item current once the view is complete.
    setCurrentIndex(-1);
    setHighlightFollowsCurrentItem(false);
}

void ScrollingGrid::mousePressEvent(QMouseEvent *event)
{
    if (isMouseDrag(event))
        event->ignore();
    else
        QQuickGridView::mousePressEvent(event);
}

bool ScrollingGrid::childMouseEventFilter(QQuickItem *item, QEvent *event)
{
    return !isMouseDrag(event) && QQuickGridView::childMouseEventFilter(item, event);
}

void ScrollingGrid::viewportMoved(Qt::Orientations orientations)
{
    QQuickGridView::viewportMoved(orientations);
    putInReadingOrder(contentItem());
    m_area.drawAnew(*this);
}

void ScrollingGrid::updatePolish()
{
    // The base class goes first: the order depends on where it puts the cells.
    QQuickGridView::updatePolish();
    putInReadingOrder(contentItem());
}
