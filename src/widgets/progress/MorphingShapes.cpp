/*
 * Builds seven rounded outlines, turns each into a table of distances at 240 equal angles, and
 * blends two such tables into a path. Lists of corners go through roundedOutline, its polygons
 * through radiiFromCentre, and shapes() then scales all tables by one common factor. morph can
 * work number by number because entry k stands for the same angle in every table. Both lists are
 * made at the first call and kept.
 */
#include "MorphingShapes.h"

#include <QTransform>

#include <algorithm>
#include <cmath>
#include <numbers>

using std::numbers::pi;

namespace {

using namespace MorphingShapes;

constexpr double roundTurn = 2 * pi;

QPointF polar(double angle, double distance)
{
    return {distance * std::cos(angle), distance * std::sin(angle)};
}

double angleOf(QPointF p)
{
    return std::atan2(p.y(), p.x());
}

double length(QPointF p)
{
    return std::hypot(p.x(), p.y());
}

// Divides by the length, so neighbouring corners of an outline must not coincide.
QPointF unit(QPointF p)
{
    return p / length(p);
}

QPolygonF rotated(const QPolygonF &outline, double degrees)
{
    return QTransform().rotate(degrees).map(outline);
}

QList<Vertex> regularPolygon(double radius)
{
    QList<Vertex> vertices;
    for (int i = 0; i < 8; ++i)
        vertices += {polar(i * roundTurn / 8, radius), 1};
    return vertices;
}

QList<Vertex> star(int count, double rounding)
{
    QList<Vertex> vertices;
    for (int i = 0; i < count; ++i) {
        vertices += {polar(i * roundTurn / count, 1), rounding};
        vertices += {polar((2 * i + 1) * pi / count, 0.8), rounding};
    }
    return vertices;
}

// Shapes that are given as a section of themselves stand in a unit square.
constexpr QPointF centre(0.5, 0.5);

QList<Vertex> repeated(const QList<Vertex> &section, int times)
{
    QList<Vertex> vertices;
    for (int i = 0; i < times; ++i) {
        const QTransform turn = QTransform().rotateRadians(i * roundTurn / times);
        for (const Vertex &vertex : section)
            vertices += {centre + turn.map(vertex.point - centre), vertex.rounding};
    }
    return vertices;
}

// Every other section is the mirror image of the one before.
QList<Vertex> mirrored(const QList<Vertex> &section, int times)
{
    const int count = 2 * times;
    const double width = roundTurn / count;
    const double first = angleOf(section.first().point - centre);
    QList<Vertex> vertices;
    for (int part = 0; part < count; ++part) {
        const bool mirrors = part % 2 == 1;
        for (qsizetype i = 0; i < section.size(); ++i) {
            const qsizetype j = mirrors ? section.size() - 1 - i : i;
            if (mirrors && j == 0)
                continue; // the next section begins there
            const QPointF arm = section.at(j).point - centre;
            // A mirrored part reflects the one before about the ray at first + part * width. In
            // the pentagon width is 180° and first is -90°, so its last corner at 55° comes back
            // at 180 + 180 - 55 - 180 = 125°.
            const double angle = part * width + (mirrors ? width - angleOf(arm) + 2 * first : angleOf(arm));
            vertices += {centre + polar(angle, length(arm)), section.at(j).rounding};
        }
    }
    return vertices;
}

// The farthest crossing of the outline at each angle, in units of its longer side.
Radii radiiFromCentre(const QPolygonF &outline)
{
    const QRectF box = outline.boundingRect();
    const double span = std::max(box.width(), box.height());
    Radii radii{};
    for (int k = 0; k < angleCount; ++k) {
        const QPointF ray = polar(k * roundTurn / angleCount, 1);
        double farthest = 0;
        for (qsizetype i = 0; i < outline.size(); ++i) {
            const QPointF start = outline.at(i) - box.center();
            const QPointF edge = outline.at((i + 1) % outline.size()) - outline.at(i);
            const double across = ray.x() * edge.y() - ray.y() * edge.x();
            if (std::abs(across) < 1e-12)
                continue;
            // Solves start + along * edge = distance * ray by cross products. Edges parallel to
            // the ray are left out above, as they would divide by zero. A negative distance lies
            // behind the centre and loses against the 0 that farthest begins with.
            const double distance = (start.x() * edge.y() - start.y() * edge.x()) / across;
            const double along = (start.x() * ray.y() - start.y() * ray.x()) / across;
            if (along >= 0 && along <= 1)
                farthest = std::max(farthest, distance);
        }
        radii[k] = farthest / span;
    }
    return radii;
}

} // namespace

QPolygonF MorphingShapes::roundedOutline(const QList<Vertex> &vertices)
{
    // Beyond this half-angle the two edge directions nearly cancel out, and their sum no longer
    // gives a usable bisector. Such a corner gets no cut and stays a single point.
    constexpr double straight = pi / 2 - 0.0001;
    constexpr int arcSteps = 16;

    struct Corner
    {
        QPointF before; // unit vectors along the two edges
        QPointF after;
        double halfAngle;
        double cut; // from the corner to where its rounding begins
    };
    const qsizetype count = vertices.size();
    const auto vertex = [&](qsizetype i) { return vertices.at((i + count) % count).point; };

    QList<Corner> corners;
    for (qsizetype i = 0; i < count; ++i) {
        const QPointF before = unit(vertex(i - 1) - vertex(i));
        const QPointF after = unit(vertex(i + 1) - vertex(i));
        // Rounding errors can take the product of two unit vectors slightly past 1, where acos
        // gives NaN.
        const double half = std::acos(std::clamp(QPointF::dotProduct(before, after), -1.0, 1.0)) / 2;
        corners += {before, after, half, half > straight ? 0 : vertices.at(i).rounding / std::tan(half)};
    }
    // How much of its two cuts an edge has room for.
    const auto edgeFit = [&](qsizetype i) {
        const double wanted = corners.at((i + count) % count).cut + corners.at((i + 1) % count).cut;
        const double there = length(vertex(i + 1) - vertex(i));
        // Cuts of 0.4 and 0.6 on an edge of 0.5 give 0.5, which halves both.
        return wanted > there ? there / wanted : 1;
    };

    QPolygonF outline;
    for (qsizetype i = 0; i < count; ++i) {
        const Corner &corner = corners.at(i);
        // Both sides of a corner get the same cut, that of the tighter edge, or the arc would not
        // touch both edges smoothly. The radius shrinks with it.
        const double cut = corner.cut * std::min(edgeFit(i - 1), edgeFit(i));
        const double radius = cut * std::tan(corner.halfAngle);
        if (radius < 0.000001) {
            outline += vertex(i);
            continue;
        }
        const QPointF middle = vertex(i) + unit(corner.before + corner.after) * (radius / std::sin(corner.halfAngle));
        const double start = angleOf(vertex(i) + corner.before * cut - middle);
        double sweep = angleOf(vertex(i) + corner.after * cut - middle) - start;
        // Angles jump at ±180°, so this picks the short way round: from 170° to -170° is -340° at
        // first, and becomes 20°.
        if (sweep > pi)
            sweep -= roundTurn;
        else if (sweep < -pi)
            sweep += roundTurn;
        for (int k = 0; k <= arcSteps; ++k)
            outline += middle + polar(start + sweep * k / arcSteps, radius);
    }
    return outline;
}

const QList<QPolygonF> &MorphingShapes::outlines()
{
    static const QList<QPolygonF> all = [] {
        const QPolygonF softBurst = roundedOutline(repeated({{{0.193, 0.277}, 0.053}, {{0.176, 0.055}, 0.053}}, 10));
        // The first tip points right, and with y running down a turn by -90° brings it to the top.
        const QPolygonF nineSidedCookie = rotated(roundedOutline(star(9, 0.5)), -90);
        const QPolygonF pentagon =
            roundedOutline(mirrored({{{0.5, -0.009}, 0.172}, {{1.03, 0.365}, 0.164}, {{0.828, 0.97}, 0.169}}, 1));
        const QPolygonF pill =
            roundedOutline(mirrored({{{0.961, 0.039}, 0.426}, {{1.001, 0.428}, 0}, {{1.0, 0.609}, 1.0}}, 2));
        const QPolygonF sunny = roundedOutline(star(8, 0.15));
        const QPolygonF fourSidedCookie = roundedOutline(repeated({{{1.237, 1.236}, 0.258}, {{0.5, 0.918}, 0.233}}, 4));
        // An octagon whose sides are 1 away from the centre. Each corner's cut is 1 / tan(67.5°) =
        // 0.414, half of a side of 0.828, so the arcs meet in the middle of the sides and form a
        // circle of radius 1.
        const QPolygonF circle = roundedOutline(regularPolygon(1 / std::cos(pi / 8)));
        const QPolygonF oval = rotated(QTransform::fromScale(1, 0.64).map(circle), -45);
        return QList<QPolygonF>{softBurst, nineSidedCookie, pentagon, pill, sunny, fourSidedCookie, oval};
    }();
    return all;
}

const QList<Radii> &MorphingShapes::shapes()
{
    static const QList<Radii> all = [] {
        QList<Radii> tables;
        double largest = 0;
        for (const QPolygonF &outline : outlines()) {
            tables += radiiFromCentre(outline);
            largest = std::max(largest, *std::ranges::max_element(tables.constLast()));
        }
        // A second pass, since the largest distance is known only after all outlines are measured.
        // One divisor for all keeps their sizes relative to each other: if the largest is 0.6, it
        // becomes 0.5, and 0.48 becomes 0.4.
        for (Radii &table : tables) {
            for (double &radius : table)
                radius /= 2 * largest;
        }
        return tables;
    }();
    return all;
}

QPainterPath MorphingShapes::morph(const Radii &from, const Radii &to, double share, double scale)
{
    QPolygonF outline;
    for (int k = 0; k < angleCount; ++k)
        outline += polar(k * roundTurn / angleCount, std::max(0.0, from[k] + (to[k] - from[k]) * share) * scale);
    QPainterPath path;
    path.addPolygon(outline);
    path.closeSubpath();
    return path;
}
