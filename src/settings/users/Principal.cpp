/*
 * Reads people from the host's messages and gives them the keys and numbers by which the rest of
 * the program refers to them. read() takes one person as the host describes them, and numbered()
 * then goes over the whole list, because place, key and some rights depend on the kind of list and
 * on who else is in it. The last functions translate between kinds and the host's names for
 * authentication methods.
 */
#include "Principal.h"

#include "l10n/AppLocalizations.h"
#include "platform/messages/ReadAs.h"

#include <QHash>
#include <QRegularExpression>

namespace {

constexpr Principal::Kind kinds[] = {Principal::DevicePassword, Principal::SystemAccount, Principal::CloudGroup};

} // namespace

Principal Principal::read(MessageReader &reader)
{
    Principal person;
    // Kept apart from the list itself, since an empty list of permissions is valid and a missing
    // one is an error.
    bool hasPermissions = false;
    bool isDeletable = false;
    bool isPasswordLocked = false;
    reader.readMap([&](QByteArrayView key, MessageReader &value) {
        if (key == "name")
            person.name = readAs<std::optional<QString>>(value).value_or(QString());
        else if (key == "isGuest")
            person.isGuest = readAs<std::optional<bool>>(value).value_or(false);
        else if (key == "enabled")
            person.isEnabled = readAs<std::optional<bool>>(value).value_or(true);
        else if (key == "isActive")
            person.isActive = readAs<std::optional<bool>>(value).value_or(true);
        else if (key == "groupId")
            person.groupId = readAs<std::optional<QString>>(value).value_or(QString());
        else if (key == "canBeDeleted")
            isDeletable = readAs<std::optional<bool>>(value).value_or(false);
        else if (key == "isPasswordPolicyLocked")
            isPasswordLocked = readAs<std::optional<bool>>(value).value_or(false);
        else if (key == "permissionGroup")
            person.permissionGroup = readAs<std::optional<QString>>(value);
        else if (key == "permission")
            person.permissions = readAs<QList<Permission>>(value), hasPermissions = true;
    });
    if (!hasPermissions)
        throw MessageError(QStringLiteral("Expected the permissions of each person"));
    // These are only the host's word on the matter. numbered() narrows them by kind, and takes
    // them from guests and everybody's entry.
    person.canBeDeleted = isDeletable;
    person.canEditPassword = !isPasswordLocked;
    return person;
}

QList<Principal> Principal::numbered(Kind kind, QList<Principal> people)
{
    // A guest called Bo in group "ab" gives "2:ab*Bo", and anybody else of that name and group
    // "2:ab-Bo".
    const auto identity = [](const Principal &person) {
        // A length keeps the two texts apart.
        return QString::number(person.groupId.size()) + u':' + person.groupId + QLatin1Char(person.isGuest ? '*' : '-')
            + person.name;
    };
    // The total is part of each key, so all have to be counted before the first key is made.
    QHash<QString, int> alike;
    for (const Principal &person : std::as_const(people))
        ++alike[identity(person)];

    QHash<QString, int> seen;
    // Everybody's entry takes -1 when it leads the list: it, Ann and Bo get -1, 0 and 1. Without
    // it Ann and Bo still get 0 and 1.
    const int first = !people.isEmpty() && people.first().isGlobal() ? 1 : 0;
    for (int i = 0; i < people.size(); ++i) {
        Principal &person = people[i];
        const bool isSomebody = !person.isGuest && !person.isGlobal();
        person.kind = kind;
        person.index = i - first;
        // The host's word on deleting counts only for users with a password. Any other person or
        // group can be removed, though never a guest or everybody's entry.
        person.canBeDeleted = isSomebody && (kind != DevicePassword || person.canBeDeleted);
        person.canEditPassword = isSomebody && kind == DevicePassword && person.canEditPassword;
        person.isEnabled = kind == DevicePassword || person.isEnabled;
        const QString who = identity(person);
        // Two password users called Ann without a group get "0/1/2/0:-Ann" and "0/2/2/0:-Ann".
        // Once one is gone the other is "0/1/1/0:-Ann", so neither old key finds her by mistake.
        // The identity is appended after the arg() calls, so that a "%1" in a name stays as it is.
        person.key = QStringLiteral("%1/%2/%3/").arg(kind).arg(++seen[who]).arg(alike[who]) + who;
    }
    return people;
}

QString Principal::title() const
{
    const AppLocalizations &texts = AppLocalizations::current();
    // Asked first, or a guest without a name would be titled as everybody.
    if (isGuest)
        return isEnabled ? texts.guest_user(name) : texts.guest_user_disabled(name);
    return isGlobal() ? texts.global_permissions() : name;
}

QString Principal::authType(Kind kind)
{
    switch (kind) {
    case DevicePassword:
        return QStringLiteral("LumoAuth");
    case SystemAccount:
        return QStringLiteral("SystemAuth");
    case CloudGroup:
        return QStringLiteral("CloudSso");
    }
    return {};
}

std::optional<Principal::Kind> Principal::kindOf(const QString &authentication)
{
    static const QRegularExpression separator(QStringLiteral("[,+]"));
    QStringList methods = authentication.split(separator);
    for (QString &method : methods)
        method = method.trimmed();
    // "SystemAuth, Other" gives SystemAccount, as unknown methods are passed over.
    // "LumoAuth+SystemAuth" gives nothing, because two kinds leave it open whose list to show.
    std::optional<Kind> found;
    for (const Kind kind : kinds) {
        if (!methods.contains(authType(kind)))
            continue;
        if (found)
            return {};
        found = kind;
    }
    return found;
}
