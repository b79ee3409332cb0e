#include "LoomAppComms.h"

#include "shell/window/LoomWindowManager.h"

LoomAppComms::LoomAppComms(BinaryMessenger &host, LoomWindowManager &window)
    : m_channel(host, QStringLiteral("com.ostrane.dazozev/abAppCh")), m_window(window), m_masterPassword(host)
{
    m_channel.on("fg", [this] { bringToFront(); });
    m_channel.on("reloadDeviceList", [this] { emit deviceListReloadRequested(); });
}

void LoomAppComms::bringToFront()
{
    m_window.show([this] { m_window.restore([this] { m_window.focus(); }); });
}
