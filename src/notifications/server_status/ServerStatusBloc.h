#pragma once

#include "notifications/feed/NotificationListModel.h"
#include "notifications/feed/NotificationService.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>

// What keeps people from connecting to this computer, and for a while what did until just now.
class ServerStatusBloc : public QObject, public Shared<ServerStatusBloc>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(NotificationListModel *events READ events CONSTANT)
    Q_PROPERTY(NotificationListModel *resolved READ resolved CONSTANT)
    Q_PROPERTY(NotificationSeverity::Value highestSeverity READ highestSeverity NOTIFY changed)
    Q_PROPERTY(int errorCount READ errorCount NOTIFY changed)
    Q_PROPERTY(int warnCount READ warnCount NOTIFY changed)
public:
    explicit ServerStatusBloc(NotificationService &service);

    NotificationListModel *events() { return &m_events; }
    NotificationListModel *resolved() { return &m_resolved; }
    // Info when there is no issue.
    NotificationSeverity::Value highestSeverity() const;
    int errorCount() const { return count(NotificationSeverity::Error); }
    int warnCount() const { return count(NotificationSeverity::Warn); }

    // Only what is still listed just like this.
    Q_INVOKABLE void resolve(const NotificationData &event);
    Q_INVOKABLE void clearResolved() { m_resolved.show({}); }
    Q_INVOKABLE void dismissResolved(const NotificationData &event);

signals:
    void changed();

private:
    void update(const NotificationService::Events &pushed);
    int count(NotificationSeverity::Value severity) const;

    NotificationService &m_service;
    NotificationListModel m_events;
    NotificationListModel m_resolved;
};
