#pragma once

#include <QObject>

#include <QtQml/qqmlregistration.h>

// The side of an item on which its tooltip opens if there is room.
namespace TooltipDirection {
Q_NAMESPACE
QML_ELEMENT
enum Direction { Up, Down };
Q_ENUM_NS(Direction)
} // namespace TooltipDirection
