/*
 * Decides whether a device passes what the window has set. The setters store values, where an
 * empty one means no restriction, and matches() tests them in turn. It reads the fields through
 * value(), which DeviceAccess also uses to list the choices.
 */
#include "DeviceFilter.h"

#include "platform/messages/MessageError.h"

#include <algorithm>

QString DeviceFilter::value(const Device &device, int field)
{
    switch (field) {
    case Name:
        return device.name;
    case Status:
        return device.presence;
    case Os:
        return device.os;
    case ServerVersion:
        return device.serverVersion;
    }
    throw MessageError(QStringLiteral("There is no device filter %1").arg(field));
}

void DeviceFilter::setFields(const QVariantList &fields)
{
    // Filled aside, so a wrong number throws and leaves the old filter whole. Each entry is a pair
    // of field and values, and a field that isn't named ends up empty, which lifts its filter.
    std::array<QStringList, FieldCount> values;
    for (const QVariant &pair : fields) {
        const int field = pair.toList().value(0, -1).toInt();
        if (field < 0 || field >= FieldCount)
            throw MessageError(QStringLiteral("There is no device filter %1").arg(field));
        values[size_t(field)] = pair.toList().value(1).toStringList();
    }
    m_fields = values;
}

void DeviceFilter::setScopes(const QSet<QString> &scopes, const QString &group)
{
    m_scopes = scopes;
    m_group = group;
}

bool DeviceFilter::matches(const Device &device) const
{
    if (!m_scopes.isEmpty() && !m_scopes.contains(device.scope))
        return false;
    if (!m_group.isEmpty() && device.group != m_group)
        return false;
    if (!m_folder.isEmpty() && device.folder != m_folder)
        return false;
    for (int field = 0; field < FieldCount; ++field) {
        const QStringList &wanted = m_fields[size_t(field)];
        const QString found = value(device, field);
        const auto fits = [&](const QString &text) {
            // A part of the name is enough, so "office" fits "Back-Office 2"; the other fields
            // must be equal to the letter.
            return field == Name ? found.contains(text, Qt::CaseInsensitive) : found == text;
        };
        if (!wanted.isEmpty() && std::none_of(wanted.begin(), wanted.end(), fits))
            return false;
    }
    return true;
}
