import QtQuick
import Ostrane.LumoTheme

// An icon on a rounded square in a shade of its colour.
Rectangle {
    id: badge

    property color accentColor
    property string icon
    property real iconSize: 24
    property real size: 40

    implicitWidth: size
    implicitHeight: size
    radius: 8
    color: Theme.alpha(accentColor, 0x29)

    LumoIcon {
        anchors.centerIn: parent
        icon: badge.icon
        size: badge.iconSize
        color: badge.accentColor
    }
}
