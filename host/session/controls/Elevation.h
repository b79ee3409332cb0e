#pragma once

#include "Refusing.h"

// Raises what the session may do on the demo computer, once.
class Elevation : public Feature
{
    Q_OBJECT

public:
    Elevation(FeatureWindow &window, Refusing &refusing)
        : Feature(window), m_channel(window.link, QStringLiteral("com.ostrane.viewer/elevateChannel"))
    {
        m_channel.on("elevate", [this, &refusing] {
            refusing.check();
            offer(false);
        });
    }

    void showDesktop() override { offer(true); }

private:
    void offer(bool offered) { m_channel.call(QLatin1StringView("enable"), offered); }

    HostChannel m_channel;
};
