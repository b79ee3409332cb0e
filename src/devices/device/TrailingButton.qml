import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// A small button of a device, for the pointer: the keyboard has its own way to what it does.
Clickable {
    id: button

    property real iconSize: 15
    // Tinted at all times, not just under the pointer.
    property bool highlighted

    implicitWidth: iconSize + 8
    implicitHeight: implicitWidth
    tooltip: text
    focusPolicy: Qt.NoFocus
    background: Rectangle {
        radius: 4
        color: Theme.alpha(Theme.colors.primaryContainer, button.hovered ? 0x40 : button.highlighted ? 0x1A : 0)
    }

    LumoIcon {
        anchors.centerIn: parent
        icon: button.icon.name
        size: button.iconSize
        color: Theme.colors.primaryContainer
    }
}
