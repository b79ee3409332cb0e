#pragma once

#include <QObject>

#include <QtQml/qqmlregistration.h>

// What a message dialog is about.
namespace MessageType {
Q_NAMESPACE
QML_ELEMENT
enum Type { Error, Warning, Info, Question };
Q_ENUM_NS(Type)
} // namespace MessageType

// The button that ended it.
namespace MessageResult {
Q_NAMESPACE
QML_ELEMENT
enum Result { Ok, Yes, No };
Q_ENUM_NS(Result)
} // namespace MessageResult
