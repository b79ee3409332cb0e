/*
 * Builds the maps in which the host describes a person and their permissions, with defaults a test
 * can override.
 */
#pragma once

#include <QVariantMap>

// People as the host tells of them.
inline QVariantMap permission(int code, const QVariant &allowed = true, const QVariantList &parameters = {})
{
    // One flag of three holds: true sets allowed, false denied, an invalid QVariant notSpecified.
    return {{"code", code},
            {"description", QStringLiteral("Permission %1").arg(code)},
            {"globalParams", parameters},
            {"allowed", allowed.isValid() && allowed.toBool()},
            {"denied", allowed.isValid() && !allowed.toBool()},
            {"notSpecified", !allowed.isValid()}};
}

inline QVariantMap person(const QString &name, const QVariantMap &more = {})
{
    QVariantMap person{{"name", name}, {"permission", QVariantList{permission(4)}}, {"permissionGroup", "d"}};
    // Keys in more replace the defaults.
    person.insert(more);
    return person;
}
