/*
 * Mirrors two flags that the host sends and asks it to change one of them. toggleAudio() leaves
 * m_muted alone; it changes when the host sends "muted".
 */
#pragma once

#include "l10n/AppLocalizations.h"
#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>

// The remote computer's sound, where the session has any.
class AudioSettingsModel : public QObject, public Shared<AudioSettingsModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool enabled READ enabled NOTIFY enabledChanged)
    Q_PROPERTY(bool muted READ muted NOTIFY mutedChanged)
public:
    explicit AudioSettingsModel(BinaryMessenger &host)
        : m_channel(host, QStringLiteral("com.ostrane.viewer/audioChannel"))
    {
        // Setting a bindable property emits its signal only if the value differs, so a repeated
        // message stays quiet.
        m_channel.on("enabled", [this](bool enabled) { m_enabled = enabled; });
        m_channel.on("muted", [this](bool muted) { m_muted = muted; });
    }

    bool enabled() const { return m_enabled; }
    bool muted() const { return m_muted; }
    // The host says when it has happened.
    Q_INVOKABLE void toggleAudio()
    {
        const AppLocalizations &texts = AppLocalizations::current();
        // With m_muted true this sends false and names the order with the text for unmuting.
        m_channel.order(QLatin1StringView("mute"), !m_muted,
                        m_muted ? texts.audio_toolbar_unmute() : texts.audio_toolbar_mute());
    }

signals:
    void enabledChanged();
    void mutedChanged();

private:
    MethodChannel m_channel;
    // Until the host speaks, sound counts as not enabled and as muted.
    Q_OBJECT_BINDABLE_PROPERTY(AudioSettingsModel, bool, m_enabled, &AudioSettingsModel::enabledChanged)
    Q_OBJECT_BINDABLE_PROPERTY_WITH_ARGS(AudioSettingsModel, bool, m_muted, true, &AudioSettingsModel::mutedChanged)
};
