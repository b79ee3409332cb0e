/*
 * Offers one request to the host, and a flag for whether the host has it on offer. The flag
 * follows the "enable" messages; requestElevate() sends without testing it and changes nothing
 * here.
 */
#pragma once

#include "l10n/AppLocalizations.h"
#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>

// Raises what the session may do on the remote computer, where the host offers that.
class ElevateModel : public QObject, public Shared<ElevateModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool enabled READ enabled NOTIFY enabledChanged)
public:
    explicit ElevateModel(BinaryMessenger &host) : m_channel(host, QStringLiteral("com.ostrane.viewer/elevateChannel"))
    {
        // The property emits enabledChanged itself when the value differs.
        m_channel.on("enable", [this](bool enabled) { m_enabled = enabled; });
    }

    bool enabled() const { return m_enabled; }
    Q_INVOKABLE void requestElevate()
    {
        m_channel.order(QLatin1StringView("elevate"), {}, AppLocalizations::current().session_toolbar_elevate());
    }

signals:
    void enabledChanged();

private:
    MethodChannel m_channel;
    Q_OBJECT_BINDABLE_PROPERTY(ElevateModel, bool, m_enabled, &ElevateModel::enabledChanged)
};
