#pragma once

#include "l10n/AppLocalizations.h"
#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>

// Restarts the remote computer, where the host offers that. The host asks what there is to ask.
class RebootModel : public QObject, public Shared<RebootModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool enabled READ enabled NOTIFY enabledChanged)
public:
    explicit RebootModel(BinaryMessenger &host) : m_channel(host, QStringLiteral("com.ostrane.viewer/rebootChannel"))
    {
        m_channel.on("showEnabled", [this](bool enabled) { m_enabled = enabled; });
    }

    bool enabled() const { return m_enabled; }
    Q_INVOKABLE void requestReboot()
    {
        m_channel.order(QLatin1StringView("reboot"), {}, AppLocalizations::current().session_toolbar_reboot());
    }

signals:
    void enabledChanged();

private:
    MethodChannel m_channel;
    Q_OBJECT_BINDABLE_PROPERTY(RebootModel, bool, m_enabled, &RebootModel::enabledChanged)
};
