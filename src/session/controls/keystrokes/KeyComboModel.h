#pragma once

#include "l10n/AppLocalizations.h"
#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>

// Sends the remote computer the keys that this one would keep for itself.
class KeyComboModel : public QObject, public Shared<KeyComboModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit KeyComboModel(BinaryMessenger &host) : m_channel(host, QStringLiteral("com.ostrane.viewer/sendCad")) {}

    // Ctrl+Alt+Del.
    Q_INVOKABLE void invokeSendKeyCombo()
    {
        m_channel.order(QLatin1StringView("sendCad"), {}, AppLocalizations::current().session_toolbar_key_combo());
    }

private:
    MethodChannel m_channel;
};
