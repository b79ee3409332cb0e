#pragma once

#include "platform/link/MethodChannel.h"

// Makes the host forget the changes to this computer's server settings that weren't saved.
class InboundSettingsReset
{
public:
    explicit InboundSettingsReset(BinaryMessenger &host)
        : m_channel(host, QStringLiteral("com.ostrane.dazozev/serverUi"))
    {
    }

    void resetInboundSettings() { m_channel.call(QLatin1StringView("resetSettings")); }

private:
    MethodChannel m_channel;
};
