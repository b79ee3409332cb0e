import QtQuick
import Ostrane.LumoTheme

// The look of the application's panels, pop-overs and dragged items.
LumoRectangle {
    id: box

    property color bgColor: Theme.colors.surfaceContainerLowest
    property bool selected
    property bool withShadow

    radius: 8
    color: bgColor
    border.width: 1
    border.color: Theme.blend(Theme.alpha(Theme.colors.outline, selected ? 0x47 : 0x29), bgColor)

    Loader {
        anchors.fill: parent
        z: -1
        active: box.withShadow
        sourceComponent: LumoShadow { radius: box.radius }
    }
}
