#pragma once

#include "RowRange.h"
#include "ScaledPicture.h"

#include <QSGSimpleTextureNode>

#include <optional>

class QQuickWindow;
class QSGSimpleRectNode;

// A picture in the software renderer, which draws only the rows that changed.
class PictureNode : public QSGSimpleTextureNode
{
public:
    PictureNode();

    // `changed` are the rows that differ from those that were shown last. The picture takes `size` of the item, which are
    // so many `pixels` of the screen.
    void show(QQuickWindow &window, const QImage &picture, RowRange changed, QSizeF size, QSize pixels);

private:
    void exchange(QSGTexture *texture);

    QSize m_from;
    QSize m_pixels;
    std::optional<ScaledPicture> m_scaled;
    // Lies over the picture, and shows nothing.
    QSGSimpleRectNode *m_changed;
};
