#pragma once

#include "NotificationData.h"

#include "shell/base/KeyedListModel.h"

// Notifications to show, in their order. A row stays open while its notification stays.
class NotificationListModel : public KeyedListModel<NotificationData>
{
    Q_OBJECT
    QML_ANONYMOUS
    Q_PROPERTY(int count READ count NOTIFY changed)
public:
    using KeyedListModel::KeyedListModel;

    int count() const { return rowCount(); }
    // One that comes twice is shown once.
    void show(const QList<NotificationData> &events);

    QVariant data(const QModelIndex &index, int role) const override;
    QHash<int, QByteArray> roleNames() const override { return {{Qt::UserRole, "event"}}; }

    // The highest first, and otherwise in the host's order.
    static QList<NotificationData> bySeverity(QList<NotificationData> events);

signals:
    void changed();

protected:
    QString key(const NotificationData &event) const override { return event.id; }
};
