/*
 * Keeps a picture scaled in m_pixels and paints again only the band that changed rows reach.
 */
#include "ScaledPicture.h"

#include <QPainter>

#include <cmath>

QImage ScaledPicture::image() const
{
    // Wraps the pixels instead of sharing them, as a shared image would make the next painting
    // move m_pixels elsewhere.
    return {m_pixels.constBits(), m_pixels.width(), m_pixels.height(), m_pixels.bytesPerLine(), m_pixels.format()};
}

RowRange ScaledPicture::renew(const QImage &picture, RowRange rows)
{
    // Each scaled row mixes two of the picture's.
    const double scale = double(m_pixels.height()) / m_from.height();
    // Halving 100 rows, rows 10 to 20 give 3 to 12.
    const RowRange scaled = RowRange{int((rows.first - 1) * scale) - 1, int(std::ceil((rows.end + 1.0) * scale)) + 1}
        & RowRange{0, m_pixels.height()};
    QPainter painter(&m_pixels);
    painter.setRenderHint(QPainter::SmoothPixmapTransform);
    painter.setCompositionMode(QPainter::CompositionMode_Source);
    painter.setClipRect(0, scaled.first, m_pixels.width(), scaled.end - scaled.first);
    painter.drawImage(m_pixels.rect(), picture);
    return scaled;
}
