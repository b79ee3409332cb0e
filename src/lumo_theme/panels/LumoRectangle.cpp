#include "LumoRectangle.h"

#include "lumo_theme/elevation/NinePatch.h"

#include <QPainter>
#include <QPainterPath>
#include <QQuickWindow>
#include <QSGRendererInterface>

// Only here can the pen be read without making one.
#include <private/qquickrectangle_p_p.h>

#include <cmath>

namespace {

// In pixels of the screen, like everything that is painted here.
qreal lineWidth(qreal wanted)
{
    constexpr qreal roundingError = 0.001;
    return qMax(1.0, std::floor(wanted + roundingError));
}

QPainterPath rounded(const QRectF &outer, qreal radius, qreal inset)
{
    const qreal left = qMax(0.0, radius - inset);
    QPainterPath path;
    path.addRoundedRect(outer.adjusted(inset, inset, -inset, -inset), left, left);
    return path;
}

QImage paint(const QSize &size, qreal radius, const QColor &color, const QColor &outline, qreal width)
{
    QImage picture(size, QImage::Format_ARGB32_Premultiplied);
    picture.fill(Qt::transparent);
    QPainter painter(&picture);
    painter.setRenderHint(QPainter::Antialiasing);
    const QRectF outer = picture.rect();
    // A fill that ended at the outline's inner edge would let the ground shine through where both are round.
    painter.fillPath(rounded(outer, radius, outline.alpha() == 255 ? width / 2 : width), color);
    if (width > 0) {
        QPainterPath frame = rounded(outer, radius, 0);
        frame.addPath(rounded(outer, radius, width)); // which leaves a hole
        painter.fillPath(frame, outline);
    }
    return picture;
}

// Corners that are whole pixels long come out the same wherever the rectangle stands.
qreal cornerFor(qreal wanted, qreal scale)
{
    qreal corner = std::ceil(wanted);
    for (int tries = 0; tries < 20 && corner * scale != std::round(corner * scale); ++tries)
        ++corner;
    return corner;
}

} // namespace

QSGNode *LumoRectangle::updatePaintNode(QSGNode *old, UpdatePaintNodeData *data)
{
    const qreal scale = window()->effectiveDevicePixelRatio();
    // A GPU drops the edge of a picture that begins on half a pixel. Qt's own outlines are whole there, only not its lines.
    const bool isSoftware = window()->rendererInterface()->graphicsApi() == QSGRendererInterface::Software;
    const bool isExact = scale != std::round(scale) && (isSoftware || width() < 2 || height() < 2);
    if (isExact != m_isExact) {
        delete old;
        old = nullptr;
        m_isExact = isExact;
    }
    return isExact ? paintExactly(static_cast<NinePatch *>(old), scale) : QQuickRectangle::updatePaintNode(old, data);
}

QSGNode *LumoRectangle::paintExactly(NinePatch *node, qreal scale)
{
    QRectF place = boundingRect();
    if (place.isEmpty()) {
        delete node;
        return nullptr;
    }
    // A line is as thick wherever it lies.
    if (place.height() < 2)
        place.setHeight(lineWidth(place.height() * scale) / scale);
    if (place.width() < 2)
        place.setWidth(lineWidth(place.width() * scale) / scale);

    // Asking the rectangle itself makes a pen, which only its own thread may do.
    QQuickPen *pen = static_cast<QQuickRectanglePrivate *>(QQuickItemPrivate::get(this))->pen;
    const bool hasOutline = pen && pen->isValid();
    const qreal outline = hasOutline ? lineWidth(pen->width() * scale) : 0;
    const QColor outlineColor = hasOutline ? pen->color() : QColor(Qt::transparent);
    const qreal roundness = qMin(radius(), qMin(place.width(), place.height()) / 2);
    const qreal corner = cornerFor(qMax(roundness, outline), scale);
    const int side = qRound(2 * corner * scale) + 1;
    if (!node)
        node = new NinePatch(*window());
    node->setPicture(paint({side, side}, roundness * scale, color(), outlineColor, outline), corner);
    node->setBounds(place);
    return node;
}

void LumoRectangle::itemChange(ItemChange change, const ItemChangeData &data)
{
    if (change == ItemDevicePixelRatioHasChanged)
        update();
    QQuickRectangle::itemChange(change, data);
}
