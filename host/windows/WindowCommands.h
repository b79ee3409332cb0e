#pragma once

#include "Feature.h"

// What a window asks of the real window that it shows in. The host allows all of it, and the program's own side carries
// it out.
class WindowCommands : public Feature
{
    Q_OBJECT

public:
    explicit WindowCommands(FeatureWindow &window)
        : Feature(window), m_channel(window.link, QStringLiteral("com.ostrane.viewer/loom_window_manager_channel"))
    {
        for (const char *method : {"setMinSize", "setSize", "setPosition", "setAlignment", "setTitle", "show", "focus",
                                   "restore", "getGeometry"})
            m_channel.on(method, [] {});
        m_channel.on("setFullScreen", [this](bool on) { m_isFullScreen = on; });
    }

    bool isFullScreen() const { return m_isFullScreen; }

private:
    HostChannel m_channel;
    bool m_isFullScreen = false;
};
