import QtQuick
import Ostrane.LumoTheme

// An icon on a rounded square in a shade of its colour. Another item can take the icon's place.
Rectangle {
    id: square

    property string icon
    property string svgAsset
    property color tint
    property real size: 28
    property real iconSize: 16
    default property alias content: holder.data

    implicitWidth: size
    implicitHeight: size
    radius: 4
    color: Theme.alpha(tint, 0x1A)

    Item {
        id: holder
        anchors.centerIn: parent
        width: childrenRect.width
        height: childrenRect.height
    }

    LumoIcon {
        anchors.centerIn: parent
        visible: holder.children.length === 0
        icon: square.icon
        svgAsset: square.svgAsset
        size: square.iconSize
        color: square.tint
    }
}
