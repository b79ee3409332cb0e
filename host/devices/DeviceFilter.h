#pragma once

#include "Device.h"

#include <QSet>
#include <QStringList>

#include <array>

class Scopes;

// What the main window has narrowed its device list to. A computer must pass every filter that is set; within one, any
// of its values will do.
class DeviceFilter
{
public:
    enum Field { Name, Status, Os, ServerVersion, FieldCount };
    static QString value(const Device &device, int field);

    void setFields(const QVariantList &fields);
    // The scopes are one and all below it.
    void setScopes(const QSet<QString> &scopes, const QString &group);
    void setFolder(const QString &folder) { m_folder = folder; }

    bool matches(const Device &device) const;

private:
    std::array<QStringList, FieldCount> m_fields;
    QSet<QString> m_scopes;
    QString m_group;
    QString m_folder;
};
