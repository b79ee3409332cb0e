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

    CustomMenu {
        id: menu
        offset: 8
        rightToLeft: true
        minimumWidth: 170

        ListOptionsMenu { width: parent.width }
    }
}
