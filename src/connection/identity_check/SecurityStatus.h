#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// What an identity check has to tell the user: nothing, that the connection will be unencrypted, what was found out
// about the computer's identity, or both.
namespace SecurityStatus {
Q_NAMESPACE
QML_ELEMENT

enum Status { Initial, Unencrypted, Identity, Combined };
Q_ENUM_NS(Status)
} // namespace SecurityStatus
