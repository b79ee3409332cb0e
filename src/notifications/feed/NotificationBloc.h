#pragma once

#include "NotificationListModel.h"
#include "NotificationService.h"

#include "platform/window/Shared.h"

#include <QQmlEngine>

// One of the places where notifications are listed.
class NotificationBloc : public QObject
{
    Q_OBJECT
    QML_ANONYMOUS
    Q_PROPERTY(NotificationListModel *events READ events CONSTANT)
    // -1 without any.
    Q_PROPERTY(int highestSeverity READ highestSeverity NOTIFY changed)
public:
    NotificationBloc(NotificationService &service, ValueStream<NotificationService::Events> &stream);

    NotificationListModel *events() { return &m_events; }
    int highestSeverity() const;

    // Only what is still listed just like this: the host may have changed it since it was shown. One that is resolved on
    // a web page isn't resolved from here.
    Q_INVOKABLE void resolve(const NotificationData &event);

signals:
    void changed();

private:
    NotificationService &m_service;
    NotificationListModel m_events;
};

// Those behind the bell.
class NotificationBellBloc : public NotificationBloc, public Shared<NotificationBellBloc>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit NotificationBellBloc(NotificationService &service) : NotificationBloc(service, service.bellEventsStream())
    {
    }
};

// All of them, for the page of this computer.
class MyDeviceNotificationsBloc : public NotificationBloc, public Shared<MyDeviceNotificationsBloc>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit MyDeviceNotificationsBloc(NotificationService &service)
        : NotificationBloc(service, service.allEventsStream())
    {
    }
};
