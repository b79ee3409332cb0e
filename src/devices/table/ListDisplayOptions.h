#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// The columns of the device table.
namespace ListDisplayOptions {
Q_NAMESPACE
QML_ELEMENT

enum Value { Name, OnlineStatus, LastSeen, LastConn, ConcurrentSessions, Os, Version, Actions };
Q_ENUM_NS(Value)

constexpr Value all[] = {Name, OnlineStatus, LastSeen, LastConn, ConcurrentSessions, Os, Version, Actions};

// The column's title.
QString localizedString(Value column);
} // namespace ListDisplayOptions
