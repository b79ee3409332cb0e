#include "NotificationListModel.h"

#include <QSet>

#include <algorithm>

void NotificationListModel::show(const QList<NotificationData> &events)
{
    QSet<QString> ids;
    QList<NotificationData> shown;
    for (const NotificationData &event : events) {
        if (!ids.contains(event.id))
            shown.append(event);
        ids.insert(event.id);
    }
    follow(shown);
    emit changed();
}

QVariant NotificationListModel::data(const QModelIndex &index, int) const
{
    return checkIndex(index, CheckIndexOption::IndexIsValid) ? QVariant::fromValue(items().at(index.row()))
                                                             : QVariant();
}

QList<NotificationData> NotificationListModel::bySeverity(QList<NotificationData> events)
{
    std::stable_sort(events.begin(), events.end(),
                     [](const NotificationData &a, const NotificationData &b) { return a.severity > b.severity; });
    return events;
}
