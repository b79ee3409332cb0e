/*
 * Keeps two lists in step with the server status stream: the issues that hold now and those that
 * have gone since. A push is taken as the whole present state, so update() finds what is resolved
 * by comparing ids with the lists it kept, and then tells the change once. Resolving only asks the
 * service; an event leaves the current list when a later push comes without it.
 */
#include "ServerStatusBloc.h"

#include <algorithm>

ServerStatusBloc::ServerStatusBloc(NotificationService &service) : m_service(service)
{
    service.serverStatusEventsStream().listen(this,
                                              [this](const NotificationService::Events &events) { update(events); });
}

void ServerStatusBloc::update(const NotificationService::Events &pushed)
{
    NotificationService::Events events;
    std::copy_if(pushed.cbegin(), pushed.cend(), std::back_inserter(events),
                 [](const NotificationData &event) { return event.severity != NotificationSeverity::Info; });
    events = NotificationListModel::bySeverity(events);

    NotificationService::Events resolved;
    // Both old lists are gone through, so an issue that comes back leaves the resolved ones. With
    // A and B current and C resolved, a push of B and C leaves only A resolved.
    for (const NotificationData &event : m_events.items() + m_resolved.items()) {
        const bool isBack = std::any_of(events.cbegin(), events.cend(),
                                        [&](const NotificationData &current) { return current.id == event.id; });
        if (!isBack)
            resolved.append(event);
    }
    m_events.show(events);
    m_resolved.show(resolved);
    emit changed();
}

NotificationSeverity::Value ServerStatusBloc::highestSeverity() const
{
    return NotificationData::getHighestSeverity(m_events.items()).value_or(NotificationSeverity::Info);
}

int ServerStatusBloc::count(NotificationSeverity::Value severity) const
{
    const auto &events = m_events.items();
    return int(std::count_if(events.cbegin(), events.cend(),
                             [severity](const NotificationData &event) { return event.severity == severity; }));
}

void ServerStatusBloc::resolve(const NotificationData &event)
{
    if (m_events.items().contains(event))
        m_service.resolveEvent(event);
}

void ServerStatusBloc::dismissResolved(const NotificationData &event)
{
    NotificationService::Events left = m_resolved.items();
    left.removeIf([&](const NotificationData &resolved) { return resolved.id == event.id; });
    m_resolved.show(left);
}
