#pragma once

#include "LumoIconButton.h"

// The main action of a row or beside a field.
class LumoRoundFilledIconButton : public LumoIconButton
{
    Q_OBJECT
    QML_ELEMENT
public:
    explicit LumoRoundFilledIconButton(QQuickItem *parent = nullptr);

private:
    void takeColors();
};
