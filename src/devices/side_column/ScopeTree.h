#pragma once

#include "Scope.h"

#include <QHash>

// The account's organisations and teams, as they stand below one another. The host may name one that it doesn't send, or
// lead in a circle.
class ScopeTree
{
public:
    // Throws a MessageError unless all of them can be used.
    static ScopeTree read(MessageReader &reader);

    // In the host's order.
    const QList<Scope> &scopes() const { return m_scopes; }
    // Null when there is none.
    const Scope *find(const QString &id) const;
    QStringList topLevelIds() const;

    // Those of the ids that the user may see. In place of another one stand those below it.
    QStringList visible(const QStringList &ids) const;
    bool hasVisible(const QStringList &ids) const;
    // The organisations above that the user can't see into, topmost first; up to `end`, which is left out.
    QString limitedPath(const QString &id, const QString &end) const;
    // In it and all below.
    qint64 deviceCount(const QString &id) const;

    void sortByName(QStringList &ids) const;

private:
    void countDevices();
    void findLimited();
    // -1 for none.
    qsizetype limitedAbove(const QString &id) const;

    QList<Scope> m_scopes;
    QHash<QString, qsizetype> m_places;
    QHash<QString, QString> m_parents;
    // By place.
    QList<qint64> m_deviceCounts;
    // The place of the closest one above that the user can't see into.
    QList<qsizetype> m_limitedAbove;
};
