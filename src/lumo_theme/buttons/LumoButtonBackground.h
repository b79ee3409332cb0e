#pragma once

#include "lumo_theme/panels/LumoRectangle.h"

#include <QCursor>

// The surface of something that can be clicked, which the pointer tells by turning into a hand.
class LumoButtonBackground : public LumoRectangle
{
    Q_OBJECT
    QML_ELEMENT
public:
    explicit LumoButtonBackground(QQuickItem *parent = nullptr) : LumoRectangle(parent)
    {
        setCursor(Qt::PointingHandCursor);
    }

protected:
    void itemChange(ItemChange change, const ItemChangeData &data) override
    {
        if (change == ItemEnabledHasChanged)
            setCursor(isEnabled() ? Qt::PointingHandCursor : Qt::ArrowCursor);
        LumoRectangle::itemChange(change, data);
    }
};
