#pragma once

#include "platform/messages/NativeTypes.h"

#include <QHash>
#include <QList>

// The parameters that the host has told of a store, by name and in its order.
class SettingsParameters
{
public:
    using Parameter = std::shared_ptr<const SettingsParameter>;

    SettingsParameters() = default;
    // Of a name that comes twice, the later one counts, in the place of the first.
    explicit SettingsParameters(const QList<Parameter> &parameters);

    const QList<Parameter> &list() const { return m_list; }
    bool isEmpty() const { return m_list.isEmpty(); }
    // Null when the store has none of this name.
    const Parameter &find(const QString &name) const;
    QString value(const QString &name) const;
    bool isLocked(const QString &name) const;
    bool hasLocked() const;

    // With the records of `before` wherever they say the same, so that followers see only what changed.
    SettingsParameters after(const SettingsParameters &before) const;

    // By record, so compare with what after() gave.
    friend bool operator==(const SettingsParameters &a, const SettingsParameters &b) { return a.m_list == b.m_list; }

private:
    QList<Parameter> m_list;
    QHash<QString, qsizetype> m_places;
};
