import QtQuick
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.Widgets

// Chooses between cards and table.
BarButton {
    id: selector

    objectName: "daViewOptionKey"
    opensMenu: true
    icon.name: DeviceAccessModel.isGridView ? "landRowsHorizontal" : "grid"
    text: DeviceAccessModel.isGridView ? AppLocalizations.da_menu_grid : AppLocalizations.da_menu_list
    onTapped: {
        menu.active = true
        menu.popup.toggle()
    }

    Loader {
        id: menu
        readonly property var popup: item
        active: false
        sourceComponent: CustomMenu {
            parent: selector
            offset: 8
            rightToLeft: true

            DropDownMenuItem {
                objectName: "daMenuGrid"
                selected: DeviceAccessModel.isGridView
                text: AppLocalizations.da_menu_grid
                onTapped: DeviceAccessModel.setViewOption(true)
            }
            DropDownMenuItem {
                objectName: "daMenuList"
                selected: !DeviceAccessModel.isGridView
                text: AppLocalizations.da_menu_list
                onTapped: DeviceAccessModel.setViewOption(false)
            }
        }
    }
}
