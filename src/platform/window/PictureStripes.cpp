/*
 * Draws a picture as a column of stripes, each an image node of up to 64 rows with its own
 * texture. show() works out the size in screen pixels, rebuilds the stripes when that changes, and
 * gives a new texture to those that the changed rows touch. An unscaled picture that is another
 * one is shown straight from its own memory; later changes to it are copied out stripe by stripe.
 */
#include "PictureStripes.h"

#include "ScaledRows.h"

#include <QQuickWindow>
#include <QSGImageNode>

#include <memory>

namespace {

constexpr int stripeHeight = 64;

// Rows of a picture without a copy of them.
QImage view(const QImage &picture, int first, int count)
{
    // A QImage shares its pixels with its copies, so this one keeps them alive until the view's
    // cleanup deletes it.
    auto *kept = new QImage(picture);
    return {picture.constScanLine(first),
            picture.width(),
            count,
            picture.bytesPerLine(),
            picture.format(),
            [](void *image) { delete static_cast<QImage *>(image); },
            kept};
}

} // namespace

void PictureStripes::makeStripes(QQuickWindow &window)
{
    for (const Stripe &stripe : m_stripes) {
        removeChildNode(stripe.node);
        delete stripe.node;
    }
    m_stripes.clear();
    for (int top = 0; top < m_drawn.height(); top += stripeHeight) {
        QSGImageNode *node = window.createImageNode();
        node->setOwnsTexture(true);
        m_stripes.push_back({node, false});
    }
}

void PictureStripes::show(QQuickWindow &window, const QImage &picture, bool isAnother, const QRegion &changed,
                          QSizeF size, bool smooth)
{
    const qreal ratio = window.effectiveDevicePixelRatio();
    const QSize drawn = (size * ratio).toSize().expandedTo({1, 1});
    isAnother = isAnother || picture.size() != m_picture || drawn != m_drawn || size != m_size || smooth != m_smooth;
    if (!isAnother && changed.isEmpty())
        return;
    // Another drawn size also sets isAnother above, so the loop below fills each new, empty
    // stripe.
    if (drawn != m_drawn) {
        m_drawn = drawn;
        makeStripes(window);
    }
    m_picture = picture.size();
    m_size = size;
    m_smooth = smooth;

    const bool isScaled = drawn != picture.size();
    QRegion rows;
    for (const QRect &part : changed) {
        const RowRange range = isScaled ? scaledRange(part.top(), part.height(), picture.height(), drawn.height())
                                        : RowRange{part.top(), part.top() + part.height()};
        // Only the rows count, so each range is kept as one column, and intersects() below
        // compares heights alone.
        rows += QRect(0, range.first, 1, range.end - range.first);
    }
    for (size_t i = 0; i < m_stripes.size(); ++i) {
        Stripe &stripe = m_stripes[i];
        const int top = int(i) * stripeHeight;
        const int height = qMin(stripeHeight, drawn.height() - top);
        // What lies where the host wants to write next has to come from there now, though it looks the same.
        if (!isAnother && !stripe.isHosts && !rows.intersects(QRect(0, top, 1, height)))
            continue;
        stripe.isHosts = isAnother && !isScaled;
        const QImage shown = isScaled ? scaledRows(picture, drawn, top, height, smooth)
            : stripe.isHosts          ? view(picture, top, height)
                                      : picture.copy(0, top, picture.width(), height);
        stripe.node->setTexture(window.createTextureFromImage(shown, QQuickWindow::TextureIsOpaque));
        stripe.node->setFiltering(QSGTexture::Nearest);
        // With 150 drawn rows in an item 100 high, the second stripe begins at 64 * 100 / 150,
        // about 42.7.
        stripe.node->setRect(
            QRectF(0, top * size.height() / drawn.height(), size.width(), height * size.height() / drawn.height()));
        // A new node joins the tree only once it has a texture.
        if (!stripe.node->parent())
            appendChildNode(stripe.node);
    }
}
