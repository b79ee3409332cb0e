#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

namespace PresenceState {
Q_NAMESPACE
QML_ELEMENT

enum Value { Online, Offline, Unknown };
Q_ENUM_NS(Value)

// Whatever names no state is unknown.
Value fromText(QStringView onlineStatus);
} // namespace PresenceState
