/*
 * Echoes the window's wish to mute back to it as the new state, and reports sound as enabled once
 * the remote desktop shows.
 */
#pragma once

#include "Refusing.h"

// The demo computer's sound: silence, which can be muted.
class SessionSound : public Feature
{
    Q_OBJECT

public:
    SessionSound(FeatureWindow &window, Refusing &refusing)
        : Feature(window), m_channel(window.link, QStringLiteral("com.ostrane.viewer/audioChannel"))
    {
        m_channel.on("mute", [this, &refusing](bool muted) {
            refusing.check();
            m_channel.call(QLatin1StringView("muted"), muted);
        });
    }

    void showDesktop() override { m_channel.call(QLatin1StringView("enabled"), true); }

private:
    HostChannel m_channel;
};
