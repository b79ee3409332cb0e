import QtQuick
import Ostrane.Devices
import Ostrane.LumoTheme

// Whether a device can be reached, at a glance.
LumoRectangle {
    property int presence
    property real size: 5

    implicitWidth: size
    implicitHeight: size
    radius: size / 2
    color: Presence.colors[presence]
    Accessible.role: Accessible.Indicator
    Accessible.name: Presence.texts[presence]
}
