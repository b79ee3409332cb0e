#include "PictureNode.h"

#include <QQuickWindow>
#include <QSGSimpleRectNode>
#include <QSGTextureMaterial>

PictureNode::PictureNode() : m_changed(new QSGSimpleRectNode({}, Qt::transparent))
{
    setOwnsTexture(true);
    appendChildNode(m_changed);
}

void PictureNode::show(QQuickWindow &window, const QImage &picture, RowRange changed, QSizeF size, QSize pixels)
{
    const bool isAnother = picture.size() != m_from || pixels != m_pixels;
    m_from = picture.size();
    m_pixels = pixels;
    setRect({{}, size});

    const RowRange whole{0, picture.height()};
    const RowRange rows = isAnother ? whole : changed & whole;
    if (rows.isEmpty())
        return;
    const auto textureOf = [&](const QImage &image) {
        return window.createTextureFromImage(image, QQuickWindow::TextureIsOpaque);
    };
    RowRange drawn = rows;
    if (pixels == picture.size()) {
        exchange(textureOf(picture));
        m_scaled.reset();
    } else {
        if (isAnother) {
            m_scaled.emplace(picture.size(), pixels);
            exchange(textureOf(m_scaled->image()));
        }
        drawn = m_scaled->renew(picture, rows);
    }

    if (rows == whole)
        return markDirty(DirtyMaterial);
    // The renderer can't be told of a part of a node, but it draws what lies under a part that lets it show through.
    const qreal rowHeight = size.height() / pixels.height();
    m_changed->setRect(0, drawn.first * rowHeight, size.width(), (drawn.end - drawn.first) * rowHeight);
}

// Not with setTexture(), after which everything is drawn.
void PictureNode::exchange(QSGTexture *texture)
{
    delete this->texture();
    for (QSGMaterial *each : {material(), opaqueMaterial()})
        static_cast<QSGOpaqueTextureMaterial *>(each)->setTexture(texture);
}
