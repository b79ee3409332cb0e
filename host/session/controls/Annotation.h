#pragma once

#include "Refusing.h"

#include "host/session/Drawing.h"

// The pen of one window. While it is on, the pointer draws over the desktop instead of working on it.
class Annotation : public Feature
{
    Q_OBJECT

public:
    Annotation(FeatureWindow &window, Drawing &drawing, Refusing &refusing);

    void showDesktop() override;
    void loseDesktop() override;
    // Whether the pen took this movement of the pointer.
    bool take(int buttons, QPointF position);

private:
    HostChannel m_channel;
    Drawing &m_drawing;
    Drawing::Pen m_pen;
    bool m_isOn = false;
};
