#pragma once

#include <QPointF>
#include <QSizeF>

// Which part of the remote desktop a window's texture shows, and how large it is drawn.
struct TextureInfo
{
    // In the remote computer's pixels.
    QSizeF desktopSize{0, 0};
    // In logical pixels.
    QSizeF textureSize{0, 0};
    QPointF desktopOffset;

    // `point` lies on the drawn texture.
    QPointF toDesktop(QPointF point) const
    {
        return QPointF(point.x() * (desktopSize.width() / textureSize.width()),
                       point.y() * (desktopSize.height() / textureSize.height()))
            + desktopOffset;
    }
};
