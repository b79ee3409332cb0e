#include "ConnDeviceService.h"

ConnDeviceService::ConnDeviceService(BinaryMessenger &host, int windowId)
    : m_channel(host, QStringLiteral("com.ostrane.dazozev/connDevice")),
      m_forgetting(host, QStringLiteral("com.ostrane.dazozev/connForget")), m_windowId(windowId)
{
    m_channel.on("fetchDeviceDataResult", [this](const DeviceData &device) {
        if (!m_uuid.isEmpty() && device.uuid != m_uuid)
            return;
        m_device = device;
        emit deviceChanged();
    });
}

void ConnDeviceService::fetchDeviceData(const QString &uuid)
{
    m_uuid = uuid;
    m_device.reset();
    emit deviceChanged();
    m_channel.call(QLatin1StringView("fetchDeviceData"));
}

void ConnDeviceService::forgetSensitiveData()
{
    if (m_device)
        m_forgetting.call(QLatin1StringView("forgetSensitiveData"), m_device->uuid);
}
