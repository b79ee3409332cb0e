/*
 * Collects strokes drawn over a desktop and lets them expire. move() begins or extends the last
 * stroke, and lift() ends it and starts the timer that removes it.
 */
#include "Drawing.h"

#include <QPainter>
#include <QTimer>

#include <limits>

QRect Drawing::Stroke::area() const
{
    return path.boundingRect().toAlignedRect().adjusted(-pen.size, -pen.size, pen.size, pen.size);
}

void Drawing::move(const Pen &pen, QPointF to)
{
    if (!m_isDown) {
        // The stroke keeps the pen of its first move.
        m_strokes.append({++m_count, pen, QPainterPath(to)});
        m_isDown = true;
    }
    QPainterPath &path = m_strokes.last().path;
    // Normalized, because a step to the left or upwards would have a negative size.
    const QRectF step = QRectF(path.currentPosition(), to).normalized();
    path.lineTo(to);
    emit changed(step.toAlignedRect().adjusted(-pen.size, -pen.size, pen.size, pen.size));
}

void Drawing::lift()
{
    if (!std::exchange(m_isDown, false))
        return;
    const Stroke &done = m_strokes.last();
    // The greatest int means no expiry. Timers go by number, as indexes shift when older strokes
    // vanish; after clear() the number is simply not found.
    if (done.pen.duration != std::numeric_limits<int>::max())
        QTimer::singleShot(done.pen.duration, this, [this, number = done.number] { remove(number); });
}

void Drawing::clear()
{
    m_isDown = false;
    // Emptied before the signals, so a slot that paints at once no longer finds the strokes.
    const QList<Stroke> gone = std::exchange(m_strokes, {});
    for (const Stroke &stroke : gone)
        emit changed(stroke.area());
}

void Drawing::remove(int number)
{
    for (qsizetype i = 0; i < m_strokes.size(); ++i) {
        if (m_strokes[i].number == number) {
            emit changed(m_strokes.takeAt(i).area());
            return;
        }
    }
}

void Drawing::paint(QPainter &painter, const QRect &area) const
{
    painter.setBrush(Qt::NoBrush);
    for (const Stroke &stroke : m_strokes) {
        if (!stroke.area().intersects(area))
            continue;
        painter.setPen(QPen(stroke.pen.color, stroke.pen.size, Qt::SolidLine, Qt::RoundCap, Qt::RoundJoin));
        painter.drawPath(stroke.path);
    }
}
