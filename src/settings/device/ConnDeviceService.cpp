/*
 * Keeps the last device record that the host pushed and sends changes to the host. The setters
 * leave m_device alone; a changed record comes in through the handler registered in the
 * constructor.
 */
#include "ConnDeviceService.h"

#include "l10n/AppLocalizations.h"

ConnDeviceService::ConnDeviceService(BinaryMessenger &host, int windowId)
    : m_channel(host, QStringLiteral("com.ostrane.dazozev/connDevice")),
      m_forgetting(host, QStringLiteral("com.ostrane.dazozev/connForget")), m_windowId(windowId)
{
    m_channel.on("fetchDeviceDataResult", [this](const DeviceData &device) {
        // With "A" asked for, a record of "B" is ignored; with an empty id, whichever record comes
        // is taken.
        if (!m_uuid.isEmpty() && device.uuid != m_uuid)
            return;
        m_device = device;
        emit deviceChanged();
    });
}

void ConnDeviceService::fetchDeviceData(const QString &uuid)
{
    m_uuid = uuid;
    // Cleared so that the previous computer's record isn't shown while the new one is on its way.
    // The id isn't sent; it only filters what comes back.
    m_device.reset();
    emit deviceChanged();
    m_channel.call(QLatin1StringView("fetchDeviceData"));
}

void ConnDeviceService::setFriendlyName(const QString &name)
{
    m_channel.order(QLatin1StringView("setFriendlyName"), name, AppLocalizations::current().friendly_name());
}

void ConnDeviceService::setHost(const QString &host)
{
    m_channel.order(QLatin1StringView("setHost"), host, AppLocalizations::current().my_device_details_address());
}

void ConnDeviceService::setScaling(const QString &scaling, QObject *context, const std::function<void()> &refused)
{
    m_channel.order(QLatin1StringView("setScaling"), values(scaling, m_windowId), AppLocalizations::current().scaling(),
                    context, [refused](const MethodReply &reply) {
                        if (!reply.isSuccess())
                            refused();
                    });
}

void ConnDeviceService::setScreenPreview(int preview)
{
    m_channel.order(QLatin1StringView("setScreenPreview"), QString::number(preview),
                    AppLocalizations::current().screen_preview());
}

void ConnDeviceService::forgetSensitiveData()
{
    // The id comes from the record, as m_uuid may be empty. Until a record has arrived, nothing is
    // sent.
    if (m_device)
        m_forgetting.order(QLatin1StringView("forgetSensitiveData"), m_device->uuid,
                           AppLocalizations::current().device_security_forget_sensitive_data());
}
