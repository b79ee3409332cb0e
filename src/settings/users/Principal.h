#pragma once

#include "Permission.h"

#include <QList>

// Somebody who may connect to this computer, or a group of people, with what they may do here.
struct Principal
{
    // Each kind has a list of its own.
    enum Kind { DevicePassword, SystemAccount, CloudGroup };

    Kind kind = DevicePassword;
    // Empty for the entry that stands for everybody.
    QString name;
    bool isGuest = false;
    bool isEnabled = true;
    // One that isn't used keeps its number.
    bool isActive = true;
    QString groupId;
    QList<Permission> permissions;
    // The code of a PermissionGroup. Nothing for no access.
    std::optional<QString> permissionGroup;
    bool canBeDeleted = false;
    bool canEditPassword = false;
    // The host hasn't heard yet of what was changed about them, or hasn't answered.
    bool isWaiting = false;

    // Who it is, however the list changes. When several can't be told apart, it holds only as long as there are as many
    // of them: better nobody than somebody else.
    QString key;
    // Where the host has it, which is how commands name it; -1 for everybody's entry.
    int index = -1;

    bool isGlobal() const { return name.isEmpty(); }
    QString title() const;

    static Principal read(MessageReader &reader);
    // As one of the host's lists.
    static QList<Principal> numbered(Kind kind, QList<Principal> people);
    // What the host calls the kind.
    static QString authType(Kind kind);
    // That of the one method among several, separated by "," or "+", that has people to choose from.
    static std::optional<Kind> kindOf(const QString &authentication);

    friend bool operator==(const Principal &, const Principal &) = default;
};
