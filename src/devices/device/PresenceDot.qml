import QtQuick
import Ostrane.Devices

// Whether a device can be reached, at a glance.
Rectangle {
    property int presence
    property real size: 5

    implicitWidth: size
    implicitHeight: size
    radius: size / 2
    color: Presence.colors[presence]
    Accessible.role: Accessible.Indicator
    Accessible.name: Presence.texts[presence]
}
