/*
 * Paints a panel's shadow once into a small picture and lets a nine-part node stretch it to the
 * panel's size. Setters and a new pixel ratio only mark the picture as stale; updatePaintNode()
 * fetches the new one when the scene is next drawn. Pictures are kept by level, radius and scale,
 * so panels that look alike share one, and a mere resize moves the pieces without any painting.
 */
#include "LumoShadow.h"

#include "NinePatch.h"

#include "lumo_theme/theme/OstrDazozevAppTheme.h"

#include <QHash>
#include <QPainter>
#include <QQuickWindow>

#include <array>
#include <cmath>
#include <utility>
#include <vector>

namespace {

// How far a shadow can reach beyond its panel.
constexpr int reach = 12;

// A row of pixels, each the weighted mean of its neighbours.
void blurLine(uchar *first, qsizetype step, int count, const std::vector<double> &weights)
{
    const int radius = int(weights.size()) - 1;
    // The sums need the old values, while the results are written over them in place.
    std::vector<double> line(count);
    for (int i = 0; i < count; ++i)
        line[i] = first[i * step];
    for (int i = 0; i < count; ++i) {
        double sum = line[i] * weights[0];
        // Whatever lies beyond the ends counts as 0, so the picture needs an empty margin as wide
        // as the blur.
        for (int away = 1; away <= radius; ++away)
            sum += weights[away] * ((i >= away ? line[i - away] : 0) + (i + away < count ? line[i + away] : 0));
        first[i * step] = uchar(std::lround(sum));
    }
}

void blur(QImage &alpha, double deviation)
{
    // The weights run from the centre outwards to three deviations: a deviation of 2 gives 7 of
    // them, for up to 6 pixels on each side. It must be above zero, as it is divided by.
    std::vector<double> weights(size_t(std::ceil(deviation * 3)) + 1);
    double total = 0;
    for (size_t i = 0; i < weights.size(); ++i) {
        weights[i] = std::exp(-double(i * i) / (2 * deviation * deviation));
        // All but the centre are used on both sides and so count twice. Divided by this total they
        // add up to 1, and a full surface stays full.
        total += i == 0 ? weights[i] : 2 * weights[i];
    }
    for (double &weight : weights)
        weight /= total;
    // Rows first, then columns: for this bell curve that equals a blur in both directions at once,
    // with far fewer sums.
    for (int y = 0; y < alpha.height(); ++y)
        blurLine(alpha.scanLine(y), 1, alpha.width(), weights);
    for (int x = 0; x < alpha.width(); ++x)
        blurLine(alpha.bits() + x, alpha.bytesPerLine(), alpha.height(), weights);
}

// A panel's shadow with one pixel of straight edge on each side, which the node stretches.
QImage paint(const QList<BoxShadow> &shadows, qreal radius, qreal scale)
{
    // The second reach is for the blur that runs inwards. A radius of 8 gives 2 * 32 + 1 = 65, and
    // the 32 has to agree with the corner that updatePaintNode() passes on.
    const int side = 2 * (reach + qCeil(radius) + reach) + 1;
    QImage result(qCeil(side * scale), qCeil(side * scale), QImage::Format_ARGB32_Premultiplied);
    result.fill(Qt::transparent);
    QPainter painter(&result);
    for (const BoxShadow &shadow : shadows) {
        QImage shape(result.size(), QImage::Format_Alpha8);
        shape.fill(0);
        QPainter shapePainter(&shape);
        shapePainter.setRenderHint(QPainter::Antialiasing);
        shapePainter.scale(scale, scale);
        shapePainter.setPen(Qt::NoPen);
        shapePainter.setBrush(Qt::black);
        // A spread of 2 makes the inset 10 instead of 12, so the shape grows by 2 on each side.
        const qreal inset = reach - shadow.spread;
        const qreal corner = radius + shadow.spread;
        shapePainter.drawRoundedRect(
            QRectF(0, 0, side, side).adjusted(inset, inset, -inset, -inset).translated(shadow.offset), corner, corner);
        shapePainter.end();
        // The deviation is half the blur, turned into the picture's pixels: a blur of 4 at a scale
        // of 1.5 gives 3.
        blur(shape, shadow.blur / 2 * scale);

        QImage layer(result.size(), QImage::Format_ARGB32_Premultiplied);
        layer.fill(shadow.color);
        QPainter layerPainter(&layer);
        // Keeps the colour only as far as the blurred shape is opaque.
        layerPainter.setCompositionMode(QPainter::CompositionMode_DestinationIn);
        layerPainter.drawImage(0, 0, shape);
        layerPainter.end();
        painter.drawImage(0, 0, layer);
    }
    return result;
}

// The shadows are the same in both themes, so one picture for each level, radius and screen scale is enough.
const QImage &picture(int level, qreal radius, qreal scale)
{
    static QHash<std::array<qreal, 3>, QImage> known;
    // A new key brings a null image, which tells that it has yet to be painted.
    QImage &image = known[{qreal(level), radius, scale}];
    if (image.isNull())
        image = paint(OstrDazozevAppTheme::instance().data().elevation[level - 1].shadows, radius, scale);
    return image;
}

} // namespace

template <> struct std::hash<std::array<qreal, 3>>
{
    size_t operator()(const std::array<qreal, 3> &key) const noexcept { return qHashMulti(0, key[0], key[1], key[2]); }
};

LumoShadow::LumoShadow(QQuickItem *parent) : QQuickItem(parent)
{
    // Without this flag Qt never asks for a node.
    setFlag(ItemHasContents);
}

void LumoShadow::setLevel(int level)
{
    // Bounded before it is compared, so 5 on a shadow of level 2 is no change. It also keeps the
    // index into the theme's elevations at 0 or 1.
    level = qBound(1, level, 2);
    if (level == m_level)
        return;
    m_level = level;
    repaint();
    emit levelChanged();
}

void LumoShadow::setRadius(qreal radius)
{
    if (radius == m_radius)
        return;
    m_radius = radius;
    repaint();
    emit radiusChanged();
}

void LumoShadow::repaint()
{
    m_stale = true;
    update();
}

void LumoShadow::itemChange(ItemChange change, const ItemChangeData &data)
{
    if (change == ItemDevicePixelRatioHasChanged)
        repaint();
    QQuickItem::itemChange(change, data);
}

QSGNode *LumoShadow::updatePaintNode(QSGNode *old, UpdatePaintNodeData *)
{
    auto *node = static_cast<NinePatch *>(old);
    // With no area there is nothing to draw. The old node is ours to delete, and a new one is made
    // once there is a size again.
    if (width() <= 0 || height() <= 0) {
        delete node;
        return nullptr;
    }
    if (!node) {
        node = new NinePatch(*window());
        // A new node has no picture yet, even if nothing else has changed, and setBounds() needs
        // one.
        m_stale = true;
    }
    if (std::exchange(m_stale, false))
        node->setPicture(picture(m_level, m_radius, window()->effectiveDevicePixelRatio()),
                         2 * reach + qCeil(m_radius));
    // A panel of 100 by 40 gets a node of 124 by 64, starting at -12.
    node->setBounds(QRectF(0, 0, width(), height()).adjusted(-reach, -reach, reach, reach));
    return node;
}
