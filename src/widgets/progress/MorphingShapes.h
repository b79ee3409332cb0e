#pragma once

#include <QList>
#include <QPainterPath>
#include <QPolygonF>

#include <array>

// The rounded shapes that the large busy indicator turns into each other. Each is a table of distances from its centre,
// clockwise from the right, so that two of them blend angle by angle.
namespace MorphingShapes {

constexpr int angleCount = 240;
using Radii = std::array<double, angleCount>;

struct Vertex
{
    QPointF point;
    double rounding = 0;
};

// With 17 points for each rounded corner.
QPolygonF roundedOutline(const QList<Vertex> &vertices);

// The outlines that the tables are made of, in their order.
const QList<QPolygonF> &outlines();
// The largest distance in any of them is a half.
const QList<Radii> &shapes();

// What lies between two shapes, or beyond the second when `share` is above 1.
QPainterPath morph(const Radii &from, const Radii &to, double share, double scale);

} // namespace MorphingShapes
