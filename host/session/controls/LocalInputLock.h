/*
 * Keeps a lock that changes nothing but its own flag, and reports that flag to the window.
 */
#pragma once

#include "Refusing.h"

// Locks the demo computer's own keyboard and mouse, which nobody uses.
class LocalInputLock : public Feature
{
    Q_OBJECT

public:
    LocalInputLock(FeatureWindow &window, Refusing &refusing)
        : Feature(window), m_channel(window.link, QStringLiteral("com.ostrane.viewer/localInputChannel"))
    {
        m_channel.on("toggle", [this, &refusing] {
            refusing.check();
            // The request carries no state, so the flag here decides, and the window is told the
            // result.
            m_isLocked = !m_isLocked;
            m_channel.call(QLatin1StringView("setDisabled"), m_isLocked);
        });
    }

    void showDesktop() override { m_channel.call(QLatin1StringView("setCanControl"), true); }

private:
    HostChannel m_channel;
    bool m_isLocked = false;
};
