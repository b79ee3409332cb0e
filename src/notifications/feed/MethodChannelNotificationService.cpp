#include "MethodChannelNotificationService.h"

#include "shell/window/LoomWindowManager.h"

MethodChannelNotificationService::MethodChannelNotificationService(BinaryMessenger &host, LoomWindowManager &window)
    : m_channel(host, QStringLiteral("com.ostrane.dazozev/notifications-server"))
{
    window.addListener(this);
    m_channel.on("updateEvents", [this](const QList<SentNotification> &sent) { updateEvents(sent); });
    m_channel.on("setActive", [this](bool active) { m_isActive = active; });
}

void MethodChannelNotificationService::updateEvents(const QList<SentNotification> &sent)
{
    Events all;
    Events bell;
    Events serverStatus;
    for (const SentNotification &notification : sent) {
        all.append(notification.event);
        if (notification.destination == u"bell")
            bell.append(notification.event);
        else if (notification.destination == u"serverStatus")
            serverStatus.append(notification.event);
    }
    m_streams.all.add(all);
    m_streams.bell.add(bell);
    m_streams.serverStatus.add(serverStatus);
}

void MethodChannelNotificationService::resolveEvent(const NotificationData &event)
{
    if (!m_isActive)
        return;
    if (event.category == u"server")
        m_channel.order(QLatin1StringView("resolveEvent"), event.id, event.title);
    else
        qWarning("Unknown notification category: %s", qPrintable(event.category));
}

void MethodChannelNotificationService::onWindowRestored()
{
    if (m_isActive)
        m_channel.call(QLatin1StringView("refreshEvents"));
}
