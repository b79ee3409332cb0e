/*
 * Sends the window its scopes with counts taken afresh from the address book at each send(). The
 * scope records themselves are read once, at construction, and also serve withDescendants(), which
 * follows their lists of children.
 */
#include "Scopes.h"

#include "AddressBook.h"
#include "TypedJson.h"

Scopes::Scopes(BinaryMessenger &window, const AddressBook &book)
    : m_book(book), m_scopes(readData("scopes").toList()),
      m_channel(window, QStringLiteral("com.ostrane.viewer/updateScopes"))
{
}

void Scopes::send()
{
    QHash<QString, int> devices;
    QHash<QString, int> sessions;
    for (const Device &device : m_book.devices()) {
        ++devices[device.scope];
        sessions[device.scope] += device.activeSessions;
    }
    QVariantList records;
    for (const QVariant &scope : m_scopes) {
        QVariantMap record = scope.toMap();
        const QString id = record[QStringLiteral("id")].toString();
        // Counts only devices directly in this scope, not those of its children; a scope without
        // any gets 0.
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
    // Holds the ids still to be visited. An id that no record has is returned alone.
    QStringList open{id};
    while (!open.isEmpty()) {
        const QString next = open.takeLast();
        // Keeps the loop finite when scopes name each other as children, and visits a scope with
        // two parents once.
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
