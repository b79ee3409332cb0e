#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// What the device list can be narrowed by, as the host numbers it.
namespace FilterOption {
Q_NAMESPACE
QML_ELEMENT

enum Value { Name, Status, Os, ServerVersion, None };
Q_ENUM_NS(Value)

constexpr Value all[] = {Name, Status, Os, ServerVersion};
} // namespace FilterOption
