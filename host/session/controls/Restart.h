/*
 * Lets the window ask for a restart and emits restarted() once the person has agreed. Which
 * question comes first depends on the elevation: without it, its own prompt stands for the
 * agreement, otherwise a message box asks.
 */
#pragma once

#include "Elevation.h"

#include "host/windows/MessageBox.h"

// Restarts the demo computer, after a question. The connection ends with that.
class Restart : public Feature
{
    Q_OBJECT

public:
    Restart(FeatureWindow &window, const QString &computer, Refusing &refusing, Elevation &elevation,
            MessageBox &messages)
        : Feature(window), m_channel(window.link, QStringLiteral("com.ostrane.viewer/rebootChannel"))
    {
        // The name is copied because the handler runs long after the constructor; the other
        // features are held by reference and must outlive it.
        m_channel.on("reboot", [this, computer, &refusing, &elevation, &messages] {
            refusing.check();
            // That asks already.
            if (!elevation.isElevated())
                return elevation.ask(true, [this] { emit restarted(); });
            messages.show(QStringLiteral("Restart %1 now?").arg(computer), QStringLiteral("question"),
                          [this](bool agreed) {
                              if (agreed)
                                  emit restarted();
                          });
        });
    }

    void showDesktop() override { m_channel.call(QLatin1StringView("showEnabled"), true); }

signals:
    void restarted();

private:
    HostChannel m_channel;
};
