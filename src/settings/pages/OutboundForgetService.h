#pragma once

#include "l10n/AppLocalizations.h"
#include "platform/link/NativeChannel.h"
#include "platform/window/Shared.h"

// Has the host forget the passwords and previews that it keeps of all computers.
class OutboundForgetService : public QObject, public Shared<OutboundForgetService>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit OutboundForgetService(BinaryMessenger &host)
        : m_channel(host, QStringLiteral("com.ostrane.dazozev/outboundForget"))
    {
    }

    Q_INVOKABLE void forgetAllSensitiveData()
    {
        m_channel.order(QLatin1StringView("forgetAllSensitiveData"), {},
                        AppLocalizations::current().settings_privacy_forget_all_sensitive_data());
    }

private:
    NativeChannel m_channel;
};
