import QtQuick
import QtQuick.Templates as T
import Ostrane.Devices
import Ostrane.LumoTheme
import Ostrane.Widgets

// Leads to any page of a device list.
CustomMenu {
    id: menu

    required property DevicePages pages

    offset: 2
    maximumHeight: 186
    onOpened: {
        list.forceActiveFocus()
        list.currentIndex = pages.currentPage - 1
        // Once the list knows how high its entries are.
        Qt.callLater(() => {
            list.forceLayout()
            list.positionViewAtIndex(list.currentIndex, ListView.Center)
        })
    }

    // There can be thousands.
    ScrollingList {
        id: list
        width: parent.width
        implicitWidth: Math.max(50, menu.parent.width)
        // Known at once, or it would open at the first page.
        implicitHeight: Math.min(184, 28 * count)
        height: implicitHeight
        keyNavigationEnabled: true
        T.ScrollBar.vertical: LUMOScrollbar {}
        highlightMoveDuration: 0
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
