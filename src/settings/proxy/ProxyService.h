#pragma once

#include "platform/link/NativeChannel.h"
#include "platform/messages/NativeTypes.h"
#include "platform/window/Shared.h"

#include <functional>

// Takes the proxy that the host connects through.
class ProxyService : public QObject
{
    Q_OBJECT
    QML_ANONYMOUS
public:
    ProxyService(BinaryMessenger &host, const QString &channel) : m_channel(host, channel) {}

    void setProxyParameters(const std::shared_ptr<const ProxyParameters> &parameters);
    // What people have changed: the window says so when the host refuses.
    using Answered = std::function<void(const MethodReply &reply)>;
    void orderProxyParameters(const std::shared_ptr<const ProxyParameters> &parameters, QObject *context,
                              const Answered &answered);

private:
    NativeChannel m_channel;
};

// For connecting to others, and for signing in.
class OutboundProxyService : public ProxyService, public Shared<OutboundProxyService>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit OutboundProxyService(BinaryMessenger &host)
        : ProxyService(host, QStringLiteral("com.ostrane.dazozev/proxySettings"))
    {
    }
};

// For others to connect to this computer.
class ServerProxyService : public ProxyService, public Shared<ServerProxyService>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit ServerProxyService(BinaryMessenger &host)
        : ProxyService(host, QStringLiteral("com.ostrane.dazozev/serverProxySettings"))
    {
    }
};
