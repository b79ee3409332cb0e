#pragma once

#include "platform/messages/MessageReader.h"

#include <QList>
#include <QString>
#include <QStringList>

#include <optional>

// A group of devices inside an organisation or team.
struct Group
{
    static Group fromMap(MessageReader &reader);

    QString id;
    QString name;
};

// An organisation, a part of one, or a team.
struct Scope
{
    // Throws a MessageError when something is missing that the hierarchy needs, or has another type than it must have.
    static Scope fromMap(MessageReader &reader);

    bool isTopLevel() const { return !rootId || *rootId == id; }
    bool isTeam() const { return id.startsWith(QLatin1StringView("team:")); }
    bool showConcurrentSessions() const { return isTeam() && isTopLevel() && maxSessions > 0; }
    bool showStatusWarning() const { return isTeam() && isTopLevel() && !restrictions.isEmpty(); }

    QString id;
    QString name;
    // For searching and sorting.
    QString lowerName;
    QList<Group> groups;
    qint64 maxSessions = 0;
    bool canManageTeam = false;
    // Why its devices can't be seen. None means that they can.
    QStringList restrictions;
    QStringList children;
    // The top of its tree.
    std::optional<QString> rootId;
    // The user may see what is below it, but no devices of its own.
    bool limitedAccess = false;
    // How many devices it holds itself.
    qint64 entriesSize = 0;
};
