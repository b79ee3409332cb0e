#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// Whether a connection will be encrypted, and whether the user wants to hear of it. The host sends the number.
namespace EncStatus {
Q_NAMESPACE
QML_ELEMENT

enum Status { EncEncrypted, EncUnencryptedWarn, EncUnencryptedNoWarn };
Q_ENUM_NS(Status)
} // namespace EncStatus
