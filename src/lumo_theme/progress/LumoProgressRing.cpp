/*
 * Paints a share of a circle and a track for the rest as two arcs. Each setter stores its value,
 * asks for a repaint and emits its signal only if the value differs, so setting the same one again
 * does nothing. paint() works out the geometry anew each time from the size, the inset and the
 * stroke.
 */
#include "LumoProgressRing.h"

#include <QPainter>

#include <cmath>
#include <numbers>

LumoProgressRing::LumoProgressRing(QQuickItem *parent) : QQuickPaintedItem(parent)
{
    setImplicitSize(40, 40);
    setAntialiasing(true);
}

template <typename Value> void LumoProgressRing::change(Value &member, const Value &value)
{
    if (member == value)
        return;
    member = value;
    update();
    emit looksChanged();
}

void LumoProgressRing::setValue(qreal value)
{
    if (value == m_value)
        return;
    m_value = value;
    update();
    emit valueChanged();
}

void LumoProgressRing::setStrokeWidth(qreal width)
{
    change(m_strokeWidth, width);
}

void LumoProgressRing::setColor(const QColor &color)
{
    change(m_color, color);
}

void LumoProgressRing::setTrackColor(const QColor &color)
{
    change(m_trackColor, color);
}

void LumoProgressRing::setMirrored(bool mirrored)
{
    change(m_mirrored, mirrored);
}

void LumoProgressRing::paint(QPainter *painter)
{
    // Half of the stroke lies outside the arc on either side: 40 wide, with a stroke of 4 and no
    // inset, leaves 36.
    const qreal diameter = qMin(width(), height()) - 2 * inset() - m_strokeWidth;
    if (diameter <= 0)
        return;
    const QRectF ring((width() - diameter) / 2, (height() - diameter) / 2, diameter, diameter);
    const qreal share = qBound(0.0, m_value, 1.0);
    // The round ends of the two arcs stand a stroke's width apart.
    const qreal gap = qMin(share, 2 * m_strokeWidth / (std::numbers::pi * diameter));

    // Qt counts in sixteenths of a degree, counter-clockwise from three o'clock.
    const auto arc = [&](const QColor &color, qreal from, qreal length) {
        if (length <= 0 || !color.isValid())
            return;
        const qreal round = (m_mirrored ? 360 : -360) * 16;
        painter->setPen(QPen(color, m_strokeWidth, Qt::SolidLine, Qt::RoundCap));
        painter->drawArc(ring, 90 * 16 + int(std::lround(from * round)), int(std::lround(length * round)));
    };
    painter->setRenderHint(QPainter::Antialiasing);
    // There the gap is about 0.07: at a share of 0.5 the track starts at 0.57 and is 0.36 long. At
    // 0 it closes to a full ring, and from about 0.86 on it is gone.
    arc(m_trackColor, share + gap, 1 - share - 2 * gap);
    arc(m_color, 0, share);
}
