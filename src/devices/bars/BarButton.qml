import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// An icon in the bar over the devices, with a menu's arrow behind it if wanted.
Clickable {
    id: button

    property bool opensMenu
    readonly property color iconColor: enabled ? Theme.colors.outline : Theme.alpha(Theme.colors.outline, 0x80)

    implicitWidth: opensMenu ? 38 : 26
    implicitHeight: 25
    recorded: false
    tooltip: text
    Accessible.name: text

    background: LumoButtonBackground {
        radius: 4
        color: Theme.alpha(Theme.colors.onSurface, button.enabled && button.hovered || button.down ? 0x14 : 0)
    }

    Item {
        anchors.fill: parent

        LumoIcon {
            x: 4
            anchors.verticalCenter: parent.verticalCenter
            icon: button.icon.name
            size: 18
            color: button.iconColor
        }
        LumoIcon {
            x: 23
            anchors.verticalCenter: parent.verticalCenter
            visible: button.opensMenu
            icon: "menuDown"
            size: 12
            color: button.iconColor
        }
    }
}
