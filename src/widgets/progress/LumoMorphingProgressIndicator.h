#pragma once

#include "lumo_theme/progress/BusyClock.h"

#include <QQuickPaintedItem>

// The large busy indicator: a shape that turns, and springs into another one every 650 ms. Where nothing may
// move it shows the first shape.
class LumoMorphingProgressIndicator : public QQuickPaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(qreal size READ implicitWidth WRITE setSize NOTIFY implicitWidthChanged)
public:
    // One moment of it.
    struct Frame
    {
        int step = 0; // shapes that lie behind it
        qreal share = 0; // of the way to the next; a little beyond it for a while
        qreal rotation = 0; // in degrees
    };
    static Frame frameAt(int milliseconds);

    explicit LumoMorphingProgressIndicator(QQuickItem *parent = nullptr);

    void setSize(qreal size) { setImplicitSize(size, size); }

    void paint(QPainter *painter) override;

private:
    BusyClock m_clock;
};
