#pragma once

#include "SettingsRepository.h"

#include "platform/window/Shared.h"

// The host's three stores.
class SettingsStores : public QObject, public Shared<SettingsStores>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(SettingsRepository *outbound READ outbound CONSTANT)
    Q_PROPERTY(SettingsRepository *device READ device CONSTANT)
    Q_PROPERTY(SettingsRepository *server READ server CONSTANT)
public:
    explicit SettingsStores(BinaryMessenger &host)
        : m_outbound(host, QStringLiteral("com.ostrane.dazozev/outboundSettings")),
          m_device(host, QStringLiteral("com.ostrane.dazozev/connSettings")),
          m_server(host, QStringLiteral("com.ostrane.dazozev/serverSettings"))
    {
        for (SettingsRepository *store : {&m_outbound, &m_device, &m_server})
            QJSEngine::setObjectOwnership(store, QJSEngine::CppOwnership);
    }

    // For connecting from here, and for the program itself.
    SettingsRepository *outbound() { return &m_outbound; }
    // Of one saved computer, or of the one that the session is connected to.
    SettingsRepository *device() { return &m_device; }
    // For letting others in.
    SettingsRepository *server() { return &m_server; }

private:
    SettingsRepository m_outbound;
    SettingsRepository m_device;
    SettingsRepository m_server;
};
