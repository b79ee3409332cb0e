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
    onTapped: menu.toggle()

    LaterMenu {
        id: menu
        file: "qrc:/Ostrane/Devices/ViewOptionMenu.qml"
    }
}
