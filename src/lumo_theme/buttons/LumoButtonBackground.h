#pragma once

#include <QCursor>

#include <private/qquickrectangle_p.h>

// The surface of something that can be clicked, which the pointer tells by turning into a hand.
class LumoButtonBackground : public QQuickRectangle
{
    Q_OBJECT
    QML_ELEMENT
public:
    explicit LumoButtonBackground(QQuickItem *parent = nullptr) : QQuickRectangle(parent)
    {
        setCursor(Qt::PointingHandCursor);
    }

protected:
    void itemChange(ItemChange change, const ItemChangeData &data) override
    {
        if (change == ItemEnabledHasChanged)
            setCursor(isEnabled() ? Qt::PointingHandCursor : Qt::ArrowCursor);
        QQuickRectangle::itemChange(change, data);
    }
};
