#pragma once

#include "host/windows/Feature.h"

#include <utility>

// Answers the next request of a session's control with an error, to see what the window makes of that.
class Refusing : public Feature
{
    Q_OBJECT

public:
    explicit Refusing(FeatureWindow &window) : Feature(window) {}

    void refuseNext() { m_refusesNext = true; }
    // The first thing that a control does with a request.
    void check()
    {
        if (std::exchange(m_refusesNext, false))
            throw MessageError(QStringLiteral("The host was told to refuse this"));
    }

private:
    bool m_refusesNext = false;
};
