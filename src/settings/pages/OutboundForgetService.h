#pragma once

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

    Q_INVOKABLE void forgetAllSensitiveData() { m_channel.call(QLatin1StringView("forgetAllSensitiveData")); }

private:
    NativeChannel m_channel;
};
