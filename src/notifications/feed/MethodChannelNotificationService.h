#pragma once

#include "NotificationService.h"

#include "platform/link/NativeChannel.h"
#include "shell/window/LoomWindowListener.h"

class LoomWindowManager;

// The host's notifications about this computer. The host sends the whole list each time.
class MethodChannelNotificationService : public NotificationService, public LoomWindowListener
{
public:
    MethodChannelNotificationService(BinaryMessenger &host, LoomWindowManager &window);

    ValueStream<Events> &allEventsStream() override { return m_streams.all; }
    ValueStream<Events> &bellEventsStream() override { return m_streams.bell; }
    ValueStream<Events> &serverStatusEventsStream() override { return m_streams.serverStatus; }
    // Nothing is asked for until the host has said that it listens.
    void resolveEvent(const NotificationData &event) override;

    void onWindowRestored() override;

private:
    void updateEvents(const QList<SentNotification> &sent);

    NativeChannel m_channel;
    NotificationStreams m_streams;
    bool m_isActive = false;
};
