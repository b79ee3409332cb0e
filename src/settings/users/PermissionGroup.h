#pragma once

#include "l10n/AppLocalizations.h"

#include <optional>

// The sets of permissions that somebody can have, in the order in which they are offered.
struct PermissionGroup
{
    enum Group { NoAccess, ViewOnly, Normal, Admin, Custom };

    Group group;
    // The host's; no access has none.
    const char *code;
    QString (AppLocalizations::*name)() const;

    // Null for a code that the program doesn't know.
    static const PermissionGroup *fromCode(const std::optional<QString> &code);
    static const PermissionGroup &of(Group group);
};

inline constexpr PermissionGroup permissionGroups[] = {
    {PermissionGroup::NoAccess, nullptr, &AppLocalizations::no_access},
    {PermissionGroup::ViewOnly, "v", &AppLocalizations::view_only_permission},
    {PermissionGroup::Normal, "d", &AppLocalizations::normal_permissions},
    {PermissionGroup::Admin, "f", &AppLocalizations::admin_permissions},
    {PermissionGroup::Custom, "", &AppLocalizations::custom_permissions},
};

inline const PermissionGroup *PermissionGroup::fromCode(const std::optional<QString> &code)
{
    for (const PermissionGroup &group : permissionGroups) {
        if (group.code ? code && *code == QLatin1StringView(group.code) : !code)
            return &group;
    }
    return nullptr;
}

inline const PermissionGroup &PermissionGroup::of(Group group)
{
    return permissionGroups[group];
}
