#pragma once

#include "NotificationData.h"

#include "shell/base/ValueStream.h"

// The notifications, as they change, and the way to have one resolved. One that is resolved leaves the lists only when
// its source says so.
class NotificationService
{
public:
    using Events = QList<NotificationData>;

    virtual ~NotificationService() = default;

    virtual ValueStream<Events> &allEventsStream() = 0;
    virtual ValueStream<Events> &bellEventsStream() = 0;
    virtual ValueStream<Events> &serverStatusEventsStream() = 0;
    virtual void resolveEvent(const NotificationData &event) = 0;
};

// The three lists of a source.
struct NotificationStreams
{
    ValueStream<NotificationService::Events> all;
    ValueStream<NotificationService::Events> bell;
    ValueStream<NotificationService::Events> serverStatus;
};
