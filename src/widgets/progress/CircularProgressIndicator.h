#pragma once

#include "lumo_theme/progress/BusyClock.h"

#include <QColor>
#include <QQuickPaintedItem>

// Something is going on, and nobody knows for how long: an open ring that turns.
class CircularProgressIndicator : public QQuickPaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(qreal size READ implicitWidth WRITE setSize NOTIFY implicitWidthChanged)
    Q_PROPERTY(qreal strokeWidth MEMBER m_strokeWidth NOTIFY looksChanged)
    // The theme's primary colour unless set.
    Q_PROPERTY(QColor color MEMBER m_color NOTIFY looksChanged)
public:
    explicit CircularProgressIndicator(QQuickItem *parent = nullptr);

    void setSize(qreal size) { setImplicitSize(size, size); }
    void paint(QPainter *painter) override;

signals:
    void looksChanged();

private:
    qreal m_strokeWidth = 4;
    QColor m_color;
    BusyClock m_clock;
};
