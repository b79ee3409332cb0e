#pragma once

#include "devices/list/PresenceState.h"

#include <QColor>

// How a device's presence looks.
namespace Presence {

QColor color(PresenceState::Value presence);
QString text(PresenceState::Value presence);

} // namespace Presence
