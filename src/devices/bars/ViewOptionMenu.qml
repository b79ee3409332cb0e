import Ostrane.Devices
import Ostrane.L10n
import Ostrane.Widgets

// Cards or a table.
CustomMenu {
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
