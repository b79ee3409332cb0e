import QtQuick
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.Widgets

// Opens the menu that chooses the table's columns.
BarButton {
    id: button

    objectName: "daListViewSectionMenuKey"
    opensMenu: true
    icon.name: "viewColumnOutline"
    text: AppLocalizations.da_list_columns
    onTapped: menu.toggle()

    LaterMenu {
        id: menu
        file: "qrc:/Ostrane/Devices/ListOptionsMenu.qml"
    }
}
