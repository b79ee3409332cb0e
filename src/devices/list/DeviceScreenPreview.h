#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// What a device's card shows, as the host numbers it.
namespace DeviceScreenPreview {
Q_NAMESPACE
QML_ELEMENT

enum Value { Thumbnail, Desktop, Phone, Laptop };
Q_ENUM_NS(Value)
} // namespace DeviceScreenPreview
