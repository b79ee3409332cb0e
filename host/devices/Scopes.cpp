/*
 * Adds the numbers of computers and active sessions to the scopes read from the data, and sends
 * them when the account or the address book changes. It also works out which scopes lie below a
 * given one, which DeviceAccess needs for its filter.
 */
#include "Scopes.h"

#include "host/account/Account.h"
#include "host/data/TypedJson.h"

Scopes::Scopes(FeatureWindow &window, const Account &account)
    : Feature(window), m_account(account), m_scopes(readData("scopes").toList()),
      m_channel(window.link, QStringLiteral("com.ostrane.viewer/updateScopes"))
{
    connect(&account, &Account::changed, this, &Scopes::start);
    connect(&window.host.book, &AddressBook::changed, this, &Scopes::start);
}

void Scopes::start()
{
    if (!m_account.isSignedIn())
        return;
    QHash<QString, int> devices;
    QHash<QString, int> sessions;
    for (const Device &device : window().host.book.devices()) {
        // Counted just for the scope that the device names, not for those above it.
        ++devices[device.scope];
        sessions[device.scope] += device.activeSessions;
    }
    QVariantList records;
    for (const QVariant &scope : m_account.hasDevices() ? m_scopes : QVariantList()) {
        QVariantMap record = scope.toMap();
        const QString id = record[QStringLiteral("id")].toString();
        record.insert(QStringLiteral("entriesSize"), devices.value(id));
        record.insert(QStringLiteral("activeSessions"), sessions.value(id));
        records.append(record);
    }
    m_channel.call(QLatin1StringView("updatedScopes"), records);
}

QSet<QString> Scopes::withDescendants(const QString &id) const
{
    QSet<QString> found;
    if (id.isEmpty())
        return found;
    QStringList open{id};
    while (!open.isEmpty()) {
        const QString next = open.takeLast();
        // A scope reachable in two ways is taken once, and a circle of children comes to an end.
        // An unknown id gives a set of itself alone, not the empty set that DeviceFilter takes as
        // no restriction.
        if (found.contains(next))
            continue;
        found.insert(next);
        for (const QVariant &scope : m_scopes) {
            const QVariantMap record = scope.toMap();
            if (record[QStringLiteral("id")] == next)
                open += record[QStringLiteral("children")].toStringList();
        }
    }
    return found;
}
