import QtQuick
import Ostrane.LumoTheme

// How a small switch looks, on or off.
Rectangle {
    id: track

    property bool value

    implicitWidth: 32
    implicitHeight: 16
    radius: 8
    color: value ? Theme.colorExt.green : Theme.colors.surfaceContainerHighest

    Rectangle {
        x: track.value ? track.width - width - 2 : 2
        y: 2
        width: 12
        height: 12
        radius: 6
        color: Theme.colors.surface
    }
}
