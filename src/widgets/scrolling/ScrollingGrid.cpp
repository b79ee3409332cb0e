#include "ScrollingGrid.h"

#include "MouseDrag.h"

ScrollingGrid::ScrollingGrid(QQuickItem *parent) : QQuickGridView(parent)
{
    setClip(true);
    setBoundsBehavior(StopAtBounds);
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
