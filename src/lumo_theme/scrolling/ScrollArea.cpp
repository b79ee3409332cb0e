/*
 * Keeps mouse drags away from the flickable but lets touches through, scrolls by keys, and brings
 * the focused item into view. A change of focus reaches followFocus(), which scrolls at once and
 * again with the next frame, when the layout has settled. A loss of height takes only the second
 * of these steps. Both end in showItem(), which moves the content no further than it must.
 */
#include "ScrollArea.h"

#include "MouseDrag.h"

#include <QQuickWindow>

ScrollArea::ScrollArea(QQuickItem *parent) : QQuickFlickable(parent)
{
    setClip(true);
    setBoundsBehavior(StopAtBounds);
}

void ScrollArea::mousePressEvent(QMouseEvent *event)
{
    if (isMouseDrag(event))
        event->ignore();
    else
        QQuickFlickable::mousePressEvent(event);
}

bool ScrollArea::childMouseEventFilter(QQuickItem *item, QEvent *event)
{
    // False leaves the event to the child, so that a drag in a text selects there instead of
    // scrolling.
    return !isMouseDrag(event) && QQuickFlickable::childMouseEventFilter(item, event);
}

// Keys that nothing in it wants scroll it.
void ScrollArea::keyPressEvent(QKeyEvent *event)
{
    constexpr qreal line = 40;
    const qreal end = qMax(0.0, contentHeight() - height());
    qreal wanted = contentY();
    switch (event->key()) {
    case Qt::Key_Up:
        wanted -= line;
        break;
    case Qt::Key_Down:
        wanted += line;
        break;
    case Qt::Key_PageUp:
        // One line of the old page stays in sight: a height of 600 moves by 560.
        wanted -= height() - line;
        break;
    case Qt::Key_PageDown:
        wanted += height() - line;
        break;
    case Qt::Key_Home:
        wanted = 0;
        break;
    case Qt::Key_End:
        wanted = end;
        break;
    }
    wanted = qBound(0.0, wanted, end);
    // A key that moves nothing, such as Down at the very end, is left to the parent items.
    event->setAccepted(wanted != contentY());
    if (event->isAccepted())
        setContentY(wanted);
}

void ScrollArea::viewportMoved(Qt::Orientations orientations)
{
    QQuickFlickable::viewportMoved(orientations);
    m_area.drawAnew(*this);
}

void ScrollArea::itemChange(ItemChange change, const ItemChangeData &data)
{
    if (change == ItemSceneChange) {
        disconnect(m_focusMoves);
        if (data.window)
            m_focusMoves = connect(data.window, &QQuickWindow::activeFocusItemChanged, this, &ScrollArea::followFocus);
    }
    QQuickFlickable::itemChange(change, data);
}

void ScrollArea::followFocus()
{
    if (!m_focused.hasMoved(*contentItem()))
        return;
    showItem(m_focused.item());
    showFocusedSoon();
}

void ScrollArea::showFocusedSoon()
{
    const auto show = [this, item = QPointer(m_focused.item())] {
        // By the next frame the item may be gone, which makes the pointer null, or the focus may
        // be elsewhere.
        if (item && item == m_focused.item())
            showItem(item);
    };
    connect(window(), &QQuickWindow::afterAnimating, this, show, Qt::SingleShotConnection);
}

void ScrollArea::geometryChange(const QRectF &now, const QRectF &before)
{
    // Asked before the base class handles the new size, and against the old one. An item that had
    // been scrolled out of sight isn't fetched back.
    const QQuickItem *focused = m_focused.item();
    const bool wasInSight = focused && window()
        && QRectF({}, before.size()).contains(focused->mapRectToItem(this, QRectF({}, focused->size())));
    QQuickFlickable::geometryChange(now, before);
    if (wasInSight && now.height() < before.height())
        showFocusedSoon();
}

void ScrollArea::showItem(QQuickItem *item)
{
    constexpr qreal margin = 8;
    // The bounding rectangle of a field is that of its text.
    const QRectF place = item->mapRectToItem(contentItem(), QRectF({}, item->size()));
    const auto scrolled = [](qreal at, qreal length, qreal start, qreal end, qreal whole) {
        if (end - start > length)
            return at; // it can't be seen whole anyway
        // In a view of 300 at 0, an item from 350 to 400 leads to 400 + 8 - 300 = 108.
        const qreal wanted = start - margin < at ? start - margin
            : end + margin > at + length         ? end + margin - length
                                                 : at;
        // The margin gives way at the edges: an item that starts at 0 would want -8 and gets 0.
        return qBound(0.0, wanted, qMax(0.0, whole - length));
    };
    setContentX(scrolled(contentX(), width(), place.left(), place.right(), contentWidth()));
    setContentY(scrolled(contentY(), height(), place.top(), place.bottom(), contentHeight()));
}
