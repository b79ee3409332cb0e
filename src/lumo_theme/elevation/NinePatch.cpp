/*
 * Draws one texture as nine image nodes, three rows of three: the corners keep their size, the
 * edges stretch one way and the middle both ways. setPicture() has to come before setBounds(),
 * which reads the texture's size and the corner. After a new picture the bounds must be set again,
 * because the pieces still show the old sections.
 */
#include "NinePatch.h"

#include <QSGImageNode>

#include <cmath>

NinePatch::NinePatch(QQuickWindow &window) : m_window(window)
{
    for (QSGImageNode *&piece : m_pieces) {
        piece = window.createImageNode();
        piece->setFiltering(QSGTexture::Nearest);
        appendChildNode(piece);
    }
}

NinePatch::~NinePatch() = default;

void NinePatch::setPicture(const QImage &picture, qreal corner)
{
    std::unique_ptr<QSGTexture> texture(m_window.createTextureFromImage(picture));
    for (QSGImageNode *piece : m_pieces)
        piece->setTexture(texture.get());
    // The old texture is released only here, when no piece uses it any longer.
    m_texture = std::move(texture);
    m_corner = corner;
}

void NinePatch::setBounds(const QRectF &bounds)
{
    const QSizeF picture = m_texture->textureSize();
    const qreal scale = m_window.effectiveDevicePixelRatio();
    // Qt rounds places and lengths apart. Only between pieces of whole pixels that leaves no gaps.
    const QSizeF size(std::round(bounds.width() * scale) / scale, std::round(bounds.height() * scale) / scale);
    // Where there is no room for two whole corners, their outer parts meet.
    const auto cornerIn = [&](qreal length) { return qMin(m_corner, std::floor(length * scale / 2) / scale); };
    // With a corner of 32 at scale 1, a length of 40 leaves 20 for each.
    const QSizeF corner(cornerIn(size.width()), cornerIn(size.height()));
    const auto stops = [](qreal start, qreal length, qreal end) {
        return std::array{start, start + end, start + length - end, start + length};
    };
    const auto x = stops(bounds.x(), size.width(), corner.width());
    const auto y = stops(bounds.y(), size.height(), corner.height());
    // The texture is measured in its own pixels, the bounds in logical ones, hence the scale. A
    // picture of 65 with corners of 32 is cut at 0, 32, 33 and 65.
    const auto fromX = stops(0, picture.width(), corner.width() * scale);
    const auto fromY = stops(0, picture.height(), corner.height() * scale);
    for (size_t i = 0; i < m_pieces.size(); ++i) {
        const size_t column = i % 3;
        const size_t row = i / 3;
        m_pieces[i]->setRect(QRectF(QPointF(x[column], y[row]), QPointF(x[column + 1], y[row + 1])));
        m_pieces[i]->setSourceRect(
            QRectF(QPointF(fromX[column], fromY[row]), QPointF(fromX[column + 1], fromY[row + 1])));
    }
}
