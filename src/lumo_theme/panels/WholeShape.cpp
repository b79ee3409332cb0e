/*
 * Paints rectangles of whole lengths into images and keeps them in a cache, with the shape's own
 * value as the key. A shape is first filled with square corners. Then one circle is painted with
 * antialiasing, and its four quarters are copied over them.
 */
#include "WholeShape.h"

#include <QCache>
#include <QPainter>

namespace {

QImage blank(const QSize &size, int scale)
{
    QImage picture(size * scale, QImage::Format_ARGB32_Premultiplied);
    // Lets the painters work in logical units while the image has all the screen's pixels.
    picture.setDevicePixelRatio(scale);
    picture.fill(Qt::transparent);
    return picture;
}

// All four of them, which make a circle.
QImage paintCorners(const WholeShape &shape)
{
    const QRect circle(0, 0, 2 * shape.radius, 2 * shape.radius);
    QImage picture = blank(circle.size(), shape.scale);
    QPainter painter(&picture);
    painter.setRenderHint(QPainter::Antialiasing);
    painter.setCompositionMode(QPainter::CompositionMode_Source);
    painter.setPen(Qt::NoPen);
    const auto paintCircle = [&](int inset, const QColor &color) {
        painter.setBrush(color);
        // The radius isn't reduced for the inner circle, since Qt limits it to half the side:
        // radius 8 and outline 2 leave a square of 12, rounded by 6.
        painter.drawRoundedRect(circle.adjusted(inset, inset, -inset, -inset), shape.radius, shape.radius);
    };
    if (shape.outline > 0)
        paintCircle(0, shape.outlineColor);
    if (shape.outline < shape.radius)
        paintCircle(shape.outline, shape.color);
    return picture;
}

QImage paint(const WholeShape &shape)
{
    const QRect outer({}, shape.size);
    const int line = shape.outline;
    QImage picture = blank(shape.size, shape.scale);
    QPainter painter(&picture);
    // Source replaces pixels instead of blending. The transparent parts of the quarters thus erase
    // the square corners, and a translucent fill doesn't mix with the outline's colour beneath it.
    painter.setCompositionMode(QPainter::CompositionMode_Source);
    if (line > 0)
        painter.fillRect(outer, shape.outlineColor);
    painter.fillRect(outer.adjusted(line, line, -line, -line), shape.color);
    if (shape.radius > 0) {
        const QImage corners = paintCorners(shape);
        const QSize corner(shape.radius, shape.radius);
        for (const int x : {0, 1}) {
            for (const int y : {0, 1}) {
                const QPoint to(x * (outer.width() - shape.radius), y * (outer.height() - shape.radius));
                // The target is in logical units, the source in image pixels. For 40 by 20 with
                // radius 4 at scale 2, the last quarter goes to (36, 16) and is read from (8, 8),
                // 8 pixels square.
                painter.drawImage(to, corners, QRect(QPoint(x, y) * shape.radius * shape.scale, corner * shape.scale));
            }
        }
    }
    return picture;
}

} // namespace

// Uses the same fields as the comparison. A field added to the struct belongs here too if it
// should spread the keys.
size_t qHash(const WholeShape &shape, size_t seed)
{
    return qHashMulti(seed, shape.size.width(), shape.size.height(), shape.radius, shape.outline, shape.color.rgba(),
                      shape.outlineColor.rgba(), shape.scale);
}

QImage WholeShape::picture() const
{
    // In bytes.
    static QCache<WholeShape, QImage> cache(256 * 1024);
    if (const QImage *known = cache.object(*this))
        return *known;
    // A copy is without the painter's tools, which take more memory than a small shape.
    const QImage image = paint(*this).copy();
    cache.insert(*this, new QImage(image), image.sizeInBytes());
    return image;
}
