#pragma once

#include "lumo_theme/scrolling/ScrolledArea.h"

// The base: Qt 6.4 can't turn off dragging for the mouse only.
#include <private/qquickgridview_p.h>

// A GridView that the mouse doesn't drag. What the keyboard was last in is its current item, which stays alive when it's
// scrolled out of sight.
class ScrollingGrid : public QQuickGridView
{
    Q_OBJECT
    QML_ELEMENT
    // Qt keeps the type of its GridView's attached properties to itself. They are still there, as GridView's.
    QML_ATTACHED(void)
public:
    explicit ScrollingGrid(QQuickItem *parent = nullptr);

protected:
    void mousePressEvent(QMouseEvent *event) override;
    void viewportMoved(Qt::Orientations orientations) override;
    void updatePolish() override;
    bool childMouseEventFilter(QQuickItem *item, QEvent *event) override;

private:
    ScrolledArea m_area;
};
