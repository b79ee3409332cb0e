#include "LumoRectangle.h"

#include "WholeShape.h"

#include "lumo_theme/elevation/NinePatch.h"

#include <QPainter>
#include <QPainterPath>
#include <QQuickWindow>
#include <QSGImageNode>
#include <QSGRendererInterface>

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
    Way way = Way::ByQt;
    WholeShape shape;
    const qreal scale = window()->effectiveDevicePixelRatio();
    if (window()->rendererInterface()->graphicsApi() == QSGRendererInterface::Software) {
        if (scale != std::round(scale)) {
            way = Way::Exact;
        } else {
            constexpr int smallArea = 64 * 64;
            shape = wholeShape(int(scale));
            const bool isSmall = shape.size.width() * shape.size.height() <= smallArea;
            if (isSmall && shape.radius > 0 && shape.outline <= shape.radius)
                way = Way::Picture;
        }
    }
    if (way != m_way) {
        delete old;
        old = nullptr;
        m_way = way;
    }
    switch (way) {
    case Way::ByQt:
        return QQuickRectangle::updatePaintNode(old, data);
    case Way::Picture:
        return paintPicture(static_cast<QSGImageNode *>(old), shape);
    case Way::Exact:
        return paintExactly(static_cast<NinePatch *>(old), scale);
    }
    Q_UNREACHABLE();
}

// Empty if there is nothing to see, or an outline that isn't whole.
WholeShape LumoRectangle::wholeShape(int scale) const
{
    WholeShape shape{.size = boundingRect().toAlignedRect().size(), .color = color(), .scale = scale};
    shape.radius = int(qMin(radius(), qMin(shape.size.width(), shape.size.height()) / 2.0));
    // Asking the rectangle itself for its border makes one.
    const QQuickPen *pen = static_cast<const QQuickRectanglePrivate *>(QQuickItemPrivate::get(this))->pen;
    if (pen && pen->isValid()) {
        shape.outline = int(pen->width());
        shape.outlineColor = pen->color();
        if (shape.outline != pen->width())
            return {};
    }
    const bool isVisible = shape.color.alpha() > 0 || (shape.outline > 0 && shape.outlineColor.alpha() > 0);
    return isVisible ? shape : WholeShape();
}

QSGNode *LumoRectangle::paintPicture(QSGImageNode *node, const WholeShape &shape) const
{
    if (!node) {
        node = window()->createImageNode();
        node->setOwnsTexture(true);
    }
    node->setTexture(window()->createTextureFromImage(shape.picture()));
    node->setRect(QRectF({}, shape.size));
    return node;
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

    const bool hasOutline = border()->isValid();
    const qreal outline = hasOutline ? lineWidth(border()->width() * scale) : 0;
    const qreal roundness = qMin(radius(), qMin(place.width(), place.height()) / 2);
    const qreal corner = cornerFor(qMax(roundness, outline), scale);
    const int side = qRound(2 * corner * scale) + 1;
    if (!node)
        node = new NinePatch(*window());
    node->setPicture(paint({side, side}, roundness * scale, color(), border()->color(), outline), corner);
    node->setBounds(place);
    return node;
}

void LumoRectangle::itemChange(ItemChange change, const ItemChangeData &data)
{
    if (change == ItemDevicePixelRatioHasChanged)
        update();
    QQuickRectangle::itemChange(change, data);
}
