import QtQuick
import Ostrane.Devices
import Ostrane.Widgets

// What the devices can be narrowed by.
CustomMenu {
    offset: 8

    Repeater {
        model: DeviceFilters.all
        DropDownMenuItem {
            required property DeviceFilter modelData
            objectName: "daFilterOption" + modelData.name.charAt(0).toUpperCase() + modelData.name.slice(1)
            visible: modelData.isOffered
            closesMenu: false
            selected: modelData.isSelected
            text: modelData.menuText
            onTapped: modelData.toggle()
        }
    }
}
