/*
 * Keeps mouse drags from Qt's list, restacks its rows in reading order after moves and layout, and
 * scrolls to the row that holds the focus. itemChange ties followFocus to the focus changes of the
 * window the list is in, and unties it from the one before.
 */
#include "ScrollingList.h"

#include "ItemOrder.h"

#include "lumo_theme/scrolling/MouseDrag.h"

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

void ScrollingList::viewportMoved(Qt::Orientations orientations)
{
    QQuickListView::viewportMoved(orientations);
    putInReadingOrder(contentItem());
    m_area.drawAnew(*this);
}

void ScrollingList::updatePolish()
{
    QQuickListView::updatePolish();
    putInReadingOrder(contentItem());
}

void ScrollingList::itemChange(ItemChange change, const ItemChangeData &data)
{
    if (change == ItemSceneChange) {
        disconnect(m_focusMoves);
        if (data.window)
            m_focusMoves =
                connect(data.window, &QQuickWindow::activeFocusItemChanged, this, &ScrollingList::followFocus);
    }
    QQuickListView::itemChange(change, data);
}

void ScrollingList::followFocus()
{
    if (!m_focused.hasMoved(*contentItem()))
        return;
    const QQuickItem *row = m_focused.item();
    while (row->parentItem() != contentItem())
        row = row->parentItem();
    // With the edge of the next row, for Qt makes those in sight.
    constexpr qreal margin = 8;
    // A list shorter than the view must not get an end before its origin.
    const qreal end = qMax(originY(), originY() + contentHeight() - height());
    // A row at 120, 20 high, in a view of 100 at 0 gives 120 + 20 + 8 - 100 = 48. qMin comes last,
    // so a row too tall for the view shows its top.
    const qreal wanted = qMin(qMax(contentY(), row->y() + row->height() + margin - height()), row->y() - margin);
    setContentY(qBound(originY(), wanted, end));
}
