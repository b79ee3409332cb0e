import QtQuick
import Ostrane.Devices
import Ostrane.LumoTheme
import Ostrane.Widgets

// The chip of a chosen filter. Its menu applies values.
Clickable {
    id: chip

    required property DeviceFilter filter

    implicitWidth: content.width + 16
    implicitHeight: 25
    eventName: filter.title
    Accessible.name: filter.title + " " + filter.appliedText
    onTapped: menu.toggle()

    background: LumoButtonBackground {
        radius: 4
        color: Theme.alpha(Theme.colors.onSurface, chip.hovered || chip.down ? 0x14 : 0)
        border.color: Theme.alpha(Theme.colors.outlineVariant, 0x3D)
    }

    Item {
        anchors.fill: parent

        Row {
            id: content
            x: 8
            height: parent.height
            spacing: 6

            LumoText {
                height: parent.height
                verticalAlignment: Text.AlignVCenter
                text: chip.filter.title
                textStyle: Theme.typography.labelSmall(10)
                color: Theme.colors.outline
            }
            LumoText {
                width: Math.min(74, implicitWidth)
                height: parent.height
                visible: text !== ""
                verticalAlignment: Text.AlignVCenter
                elide: Text.ElideRight
                text: chip.filter.appliedText
                textStyle: Theme.typography.labelSmall(10)
                color: Theme.colors.primary
            }
            LumoIcon {
                anchors.verticalCenter: parent.verticalCenter
                icon: "menuDown"
                size: 10
                color: Theme.colors.outline
            }
        }
    }

    CustomMenu {
        id: menu
        offset: 6
        minimumWidth: 85
        maximumWidth: 186
        maximumHeight: 200

        Loader {
            width: parent.width
            active: menu.visible
            focus: true
            sourceComponent: FilterValuesMenu {
                filter: chip.filter
                maximumHeight: menu.maximumHeight - 2 * menu.padding
            }
        }
    }
}
