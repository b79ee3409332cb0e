/*
 * Stands between the host's notification service and its listeners and switches what they get.
 * Outside test mode bindBase() forwards the three host streams into this object's own; in test
 * mode that link is cut and publish() fills the same streams from the checked catalogue rows. A
 * change of checks ends in publish(), which sends whole lists, and resolving an event in test mode
 * starts a timer whose end unchecks the row.
 */
#include "TestFeaturesNotificationService.h"

#include <QRandomGenerator>

#include <algorithm>

using namespace std::chrono_literals;
using namespace TestFeaturesNotificationTarget;

TestFeaturesNotificationService::TestFeaturesNotificationService(NotificationService &base)
    : m_base(base), m_entries(testFeaturesNotificationCatalogue())
{
    bindBase();
}

void TestFeaturesNotificationService::bindBase()
{
    // This one QObject is the context of all three subscriptions, so replacing or resetting it
    // ends them together.
    m_binding = std::make_unique<QObject>();
    const auto pass = [this](ValueStream<Events> &from, ValueStream<Events> &to) {
        from.listen(m_binding.get(), [&to](const Events &events) { to.add(events); });
    };
    pass(m_base.allEventsStream(), m_streams.all);
    pass(m_base.bellEventsStream(), m_streams.bell);
    pass(m_base.serverStatusEventsStream(), m_streams.serverStatus);
}

void TestFeaturesNotificationService::setDebug(bool on)
{
    if (on == m_debug)
        return;
    m_debug = on;
    // Checks and running timers are dropped both ways, so test mode starts with empty lists.
    m_resolving.clear();
    for (Entry &entry : m_entries)
        entry.checked = {};
    if (on) {
        // The host is cut off first, so that no push of its own follows the empty lists that
        // publish() sends now.
        m_binding.reset();
        publish();
    } else {
        bindBase();
        emit changed();
    }
}

void TestFeaturesNotificationService::setChecked(int row, Target target, bool checked)
{
    if (!m_debug || row < 0 || row >= m_entries.size())
        return;
    Entry &entry = m_entries[row];
    // A check made by hand outdates a repair under way; its timer would otherwise uncheck the row
    // again.
    m_resolving.erase(entry.event.id);
    entry.checked.setFlag(target, checked);
    publish();
}

void TestFeaturesNotificationService::setAllChecked(Target target, bool checked)
{
    if (!m_debug)
        return;
    m_resolving.clear();
    for (Entry &entry : m_entries)
        entry.checked.setFlag(target, checked);
    publish();
}

bool TestFeaturesNotificationService::isCheckedForAll(Target target) const
{
    return std::all_of(m_entries.cbegin(), m_entries.cend(),
                       [target](const Entry &entry) { return entry.checked.testFlag(target); });
}

void TestFeaturesNotificationService::publish()
{
    Events all;
    Events bell;
    Events serverStatus;
    for (const Entry &entry : std::as_const(m_entries)) {
        // An event checked for the bell alone goes to `all` and `bell`. Empty lists are sent too,
        // which is what takes away the last event.
        if (entry.checked)
            all.append(entry.event);
        if (entry.checked.testFlag(Bell))
            bell.append(entry.event);
        if (entry.checked.testFlag(ServerStatus))
            serverStatus.append(entry.event);
    }
    m_streams.all.add(all);
    m_streams.bell.add(bell);
    m_streams.serverStatus.add(serverStatus);
    emit dataChanged(index(0), index(rowCount() - 1));
    emit changed();
}

void TestFeaturesNotificationService::resolveEvent(const NotificationData &event)
{
    if (!m_debug)
        return m_base.resolveEvent(event);
    // A second request for the same id reuses its timer, and without the disconnect the end would
    // be reported through two connections. bounded() excludes its upper end, so a repair takes 2
    // to 5 seconds.
    QTimer &timer = m_resolving[event.id];
    timer.disconnect();
    timer.setSingleShot(true);
    // Later, since it ends the timer.
    connect(
        &timer, &QTimer::timeout, this, [this, id = event.id] { finishResolving(id); }, Qt::QueuedConnection);
    timer.start(QRandomGenerator::global()->bounded(2, 6) * 1s);
}

void TestFeaturesNotificationService::finishResolving(const QString &id)
{
    // It may have been checked again in between.
    if (m_resolving.erase(id) == 0)
        return;
    for (Entry &entry : m_entries) {
        if (entry.event.id == id)
            entry.checked = {};
    }
    publish();
}

int TestFeaturesNotificationService::rowCount(const QModelIndex &parent) const
{
    return parent.isValid() ? 0 : int(m_entries.size());
}

QVariant TestFeaturesNotificationService::data(const QModelIndex &index, int role) const
{
    static const QStringList severities{QStringLiteral("info"), QStringLiteral("warn"), QStringLiteral("error")};
    static const QStringList recoveries{QString(), QStringLiteral(" · code"), QStringLiteral(" · online"),
                                        QStringLiteral(" · update")};
    if (!checkIndex(index, CheckIndexOption::IndexIsValid))
        return {};
    const Entry &entry = m_entries.at(index.row());
    switch (role) {
    case Id:
        return entry.event.id;
    case Kind:
        // Severity and recovery serve as indexes, so both lists have to follow their enums:
        // indexes 1 and 3 give "warn · update".
        return severities[entry.event.severity] + recoveries[entry.event.recovery];
    case OnBell:
        return entry.checked.testFlag(Bell);
    case OnServerStatus:
        return entry.checked.testFlag(ServerStatus);
    }
    return {};
}

QHash<int, QByteArray> TestFeaturesNotificationService::roleNames() const
{
    return {{Id, "eventId"}, {Kind, "kind"}, {OnBell, "onBell"}, {OnServerStatus, "onServerStatus"}};
}
