import QtQuick
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// Chooses what the devices can be narrowed by. Each choice gets a chip of its own beside this button.
Clickable {
    id: selector

    readonly property bool isOpen: menu.popup !== null && menu.popup.visible

    objectName: "daFilterButton"
    implicitWidth: 45
    implicitHeight: 25
    recorded: false
    tooltip: AppLocalizations.da_filter_search
    onTapped: {
        menu.active = true
        menu.popup.toggle()
    }

    background: LumoButtonBackground {
        radius: 4
        color: Theme.alpha(Theme.colors.onSurface, selector.hovered || selector.down ? 0x14 : 0)
        border.color: Theme.alpha(Theme.colors.outlineVariant, 0x3D)
    }

    Item {
        anchors.fill: parent
        Row {
            anchors.centerIn: parent
            LumoIcon { icon: "filter"; size: 12; color: Theme.colors.outline }
            LumoIcon { icon: "plus"; size: 12; color: Theme.colors.outline }
        }
    }

    Loader {
        id: menu
        readonly property var popup: item
        active: false
        sourceComponent: CustomMenu {
            parent: selector
            offset: 8

            Repeater {
                model: DeviceFilters.all
                DropDownMenuItem {
                    required property DeviceFilter modelData
                    objectName: "daFilterOption" + modelData.name.charAt(0).toUpperCase() + modelData.name.slice(1)
                    visible: modelData.isOffered
                    recorded: false
                    closesMenu: false
                    selected: modelData.isSelected
                    text: modelData.menuText
                    onTapped: modelData.toggle()
                }
            }
        }
    }
}
