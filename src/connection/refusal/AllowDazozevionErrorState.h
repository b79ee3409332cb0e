#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// What keeps a connection from being made until the user has signed in, and to which account.
namespace AllowDazozevionErrorState {
Q_NAMESPACE
QML_ELEMENT

enum State { NoError, NotSignedInCloud, NotSignedInKel };
Q_ENUM_NS(State)
} // namespace AllowDazozevionErrorState
