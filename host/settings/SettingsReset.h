#pragma once

#include "host/windows/Feature.h"

// Hears when a person leaves the settings of this computer's own server.
class SettingsReset : public Feature
{
    Q_OBJECT

public:
    explicit SettingsReset(FeatureWindow &window)
        : Feature(window), m_channel(window.link, QStringLiteral("com.ostrane.dazozev/serverUi"))
    {
        // What was begun and not saved is forgotten. Nothing can be begun here yet.
        m_channel.on("resetSettings", [] {});
    }

private:
    HostChannel m_channel;
};
