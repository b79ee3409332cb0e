#pragma once

#include "BusyClock.h"
#include "LumoProgressRing.h"

// Says that something is going on: a ring that fills in two seconds, empties in two, and so on while it is shown.
class LumoCircularProgressIndicator : public LumoProgressRing
{
    Q_OBJECT
    QML_ELEMENT
    // Of the square around the ring.
    Q_PROPERTY(qreal size READ implicitWidth WRITE setSize NOTIFY implicitWidthChanged)
public:
    explicit LumoCircularProgressIndicator(QQuickItem *parent = nullptr);

    void setSize(qreal size) { setImplicitSize(size, size); }

protected:
    qreal inset() const override { return qMin(4.0, width() / 9); }

private:
    void showColors();

    BusyClock m_clock;
};
