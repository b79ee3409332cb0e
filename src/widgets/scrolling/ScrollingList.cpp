#include "ScrollingList.h"

#include "MouseDrag.h"

ScrollingList::ScrollingList(QQuickItem *parent) : QQuickListView(parent)
{
    setClip(true);
    setBoundsBehavior(StopAtBounds);
}

void ScrollingList::mousePressEvent(QMouseEvent *event)
{
    if (isMouseDrag(event))
        event->ignore();
    else
        QQuickListView::mousePressEvent(event);
}

bool ScrollingList::childMouseEventFilter(QQuickItem *item, QEvent *event)
{
    return !isMouseDrag(event) && QQuickListView::childMouseEventFilter(item, event);
}
