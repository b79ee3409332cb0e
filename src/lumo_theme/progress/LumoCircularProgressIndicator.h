#pragma once

#include "LumoProgressRing.h"

#include <QVariantAnimation>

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
    void itemChange(ItemChange change, const ItemChangeData &data) override;

private:
    void showColors();

    QVariantAnimation m_beat;
};
