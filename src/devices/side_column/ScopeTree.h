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
    QList<const Scope *> topLevel() const;

    // Those of the ids that the user may see. In place of another one stand those below it.
    QList<const Scope *> visible(const QStringList &ids) const;
    bool hasVisible(const QStringList &ids) const;
    // The organisations above one of these that the user can't see into, topmost first; up to `end`, which is left out.
    QString limitedPath(const Scope &scope, const QString &end) const;
    // In one of these and all below.
    qint64 deviceCount(const Scope &scope) const { return m_deviceCounts.at(placeOf(scope)); }

    static void sortByName(QList<const Scope *> &scopes);

private:
    void countDevices();
    void findLimited();
    qsizetype placeOf(const Scope &scope) const { return &scope - m_scopes.constData(); }

    QList<Scope> m_scopes;
    QHash<QString, qsizetype> m_places;
    QHash<QString, QString> m_parents;
    // By place.
    QList<qint64> m_deviceCounts;
    // The place of the closest one above that the user can't see into.
    QList<qsizetype> m_limitedAbove;
};
