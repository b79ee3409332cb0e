#pragma once

#include <QRectF>

// Where a window of the session shows its part of the remote desktop, in logical pixels of the screen.
struct WindowGeometry
{
    QSizeF size{0, 0};
    QPointF position;

    QRectF rect() const { return {position, size}; }
    // Two windows that touch don't share their edge: right and bottom belong to the next one.
    bool contains(QPointF point) const
    {
        const QPointF inside = point - position;
        return inside.x() >= 0 && inside.y() >= 0 && inside.x() < size.width() && inside.y() < size.height();
    }
};
