#include "NotificationBloc.h"

NotificationBloc::NotificationBloc(NotificationService &service, ValueStream<NotificationService::Events> &stream)
    : m_service(service)
{
    stream.listen(this, [this](const NotificationService::Events &events) {
        m_events.show(NotificationListModel::bySeverity(events));
        emit changed();
    });
}

int NotificationBloc::highestSeverity() const
{
    const auto highest = NotificationData::getHighestSeverity(m_events.items());
    return highest ? int(*highest) : -1;
}

void NotificationBloc::resolve(const NotificationData &event)
{
    if (m_events.items().contains(event) && event.resolveType == NotificationData::Native)
        m_service.resolveEvent(event);
}
