#pragma once

#include "lumo_theme/scrolling/FocusWithin.h"
#include "lumo_theme/scrolling/ScrolledArea.h"

// The base: Qt 6.4 can't turn off dragging for the mouse only.
#include <private/qquicklistview_p.h>

// A ListView that the mouse doesn't drag. The Tab key gets to all of its rows, though only those around the ones in sight
// are made.
class ScrollingList : public QQuickListView
{
    Q_OBJECT
    QML_ELEMENT
public:
    explicit ScrollingList(QQuickItem *parent = nullptr);
    // Its rows lose the focus while it goes, which it must not hear of any more.
    ~ScrollingList() override { disconnect(m_focusMoves); }

protected:
    void mousePressEvent(QMouseEvent *event) override;
    bool childMouseEventFilter(QQuickItem *item, QEvent *event) override;
    void viewportMoved(Qt::Orientations orientations) override;
    void updatePolish() override;
    void itemChange(ItemChange change, const ItemChangeData &data) override;

private:
    void followFocus();

    QMetaObject::Connection m_focusMoves;
    FocusWithin m_focused;
    ScrolledArea m_area;
};
