import QtQuick
import Ostrane.LumoTheme

// A panel over the remote desktop, which gets nothing of what is done on it.
MouseArea {
    id: panel

    property real radius: 4
    property color color: Theme.colors.surface
    property real borderWidth
    property color borderColor

    acceptedButtons: Qt.AllButtons
    hoverEnabled: true
    cursorShape: Qt.ArrowCursor
    onWheel: wheel => wheel.accepted = true

    LumoShadow {
        anchors.fill: parent
        radius: panel.radius
    }
    LumoRectangle {
        anchors.fill: parent
        radius: panel.radius
        color: panel.color
        border.width: panel.borderWidth
        border.color: Theme.blend(panel.borderColor, panel.color)
    }
}
