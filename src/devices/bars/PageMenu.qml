import QtQuick
import Ostrane.Devices
import Ostrane.LumoTheme
import Ostrane.Widgets

// Leads to any page of a device list.
CustomMenu {
    id: menu

    required property DevicePages pages

    offset: 2
    maximumHeight: 186
    onOpened: list.showEntry(pages.currentPage - 1)

    MenuList {
        id: list
        menu: menu
        entryHeight: 28
        implicitWidth: Math.max(50, menu.parent.width)
        model: menu.pages.totalPages
        delegate: CustomMenuItemButton {
            required property int index
            objectName: "daListFooterMenuItem_" + text
            recorded: false
            width: ListView.view.width
            minimumWidth: 0
            minimumHeight: 28
            horizontalPadding: 8
            text: index + 1
            textStyle: Theme.typography.headlineSmall(10)
            onTapped: menu.pages.updateCurrentPageIndex(index)
        }
    }
}
