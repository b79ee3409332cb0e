#pragma once

#include <private/qquicklistview_p.h>

// A ListView that the mouse doesn't drag.
class ScrollingList : public QQuickListView
{
    Q_OBJECT
    QML_ELEMENT
public:
    explicit ScrollingList(QQuickItem *parent = nullptr);

protected:
    void mousePressEvent(QMouseEvent *event) override;
    bool childMouseEventFilter(QQuickItem *item, QEvent *event) override;
};
