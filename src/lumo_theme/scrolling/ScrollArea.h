#pragma once

#include "FocusWithin.h"
#include "ScrolledArea.h"

// The base: Qt 6.4 can't turn off dragging for the mouse only.
#include <private/qquickflickable_p.h>

// Content that scrolls, but not by dragging it with the mouse. What gets the focus in it scrolls into view, and stays there
// when there is less room.
class ScrollArea : public QQuickFlickable
{
    Q_OBJECT
    QML_ELEMENT
public:
    explicit ScrollArea(QQuickItem *parent = nullptr);
    // Its content loses the focus while it goes, which it must not hear of any more.
    ~ScrollArea() override { disconnect(m_focusMoves); }

    Q_INVOKABLE void showItem(QQuickItem *item);

protected:
    void mousePressEvent(QMouseEvent *event) override;
    bool childMouseEventFilter(QQuickItem *item, QEvent *event) override;
    void keyPressEvent(QKeyEvent *event) override;
    void viewportMoved(Qt::Orientations orientations) override;
    void itemChange(ItemChange change, const ItemChangeData &data) override;
    void geometryChange(const QRectF &now, const QRectF &before) override;

private:
    void followFocus();
    // What has only just been made or moved gets its place with the next frame.
    void showFocusedSoon();

    QMetaObject::Connection m_focusMoves;
    FocusWithin m_focused;
    ScrolledArea m_area;
};
