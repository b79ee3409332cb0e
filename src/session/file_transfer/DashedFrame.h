/*
 * Paints a rounded box whose fill and dashed outline both come from one colour, and repaints it
 * when that colour is set.
 */
#pragma once

#include <QPainter>
#include <QQuickPaintedItem>

// A tinted box in a dashed outline: something can be dropped here.
class DashedFrame : public QQuickPaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QColor color READ color WRITE setColor NOTIFY colorChanged)
public:
    using QQuickPaintedItem::QQuickPaintedItem;

    QColor color() const { return m_color; }
    void setColor(const QColor &color)
    {
        m_color = color;
        // The item keeps its last picture until it is told to paint again.
        update();
        emit colorChanged();
    }

    void paint(QPainter *painter) override
    {
        QColor tint = m_color;
        // 0x33 is 51 of 255, so the fill is one fifth opaque.
        tint.setAlpha(0x33);
        QPen pen(m_color, 1, Qt::CustomDashLine, Qt::SquareCap);
        pen.setDashPattern({5, 5});
        painter->setRenderHint(QPainter::Antialiasing);
        painter->setPen(pen);
        painter->setBrush(tint);
        // Half of the line lies on either side of its path. Moved in by 0.5, the outline of a box
        // 100 wide runs from 0.5 to 99.5 and isn't cut off at the edges.
        painter->drawRoundedRect(boundingRect().adjusted(0.5, 0.5, -0.5, -0.5), 4, 4);
    }

signals:
    void colorChanged();

private:
    QColor m_color;
};
