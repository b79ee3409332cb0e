#include "LoomAppComms.h"

#include "LoomWindowManager.h"

LoomAppComms::LoomAppComms(BinaryMessenger &host, LoomWindowManager &window)
    : m_channel(host, QStringLiteral("com.ostrane.dazozev/abAppCh")), m_window(window), m_masterPassword(host)
{
    m_channel.setMethodCallHandler([this](const MethodCall &call) {
        if (call.is("fg"))
            bringToFront();
        else if (call.is("reloadDeviceList"))
            emit deviceListReloadRequested();
        return QVariant();
    });
}

void LoomAppComms::bringToFront()
{
    m_window.show([this] { m_window.restore([this] { m_window.focus(); }); });
}
