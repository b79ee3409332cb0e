import QtQuick
import Ostrane.Widgets

// Opens a menu at the pointer on a right click in the item that it fills, or by the menu key. The menu is made for as long
// as it is open, so every row of a list can have one.
MouseArea {
    id: region

    // A CustomMenu.
    property Component contextMenu
    // The menu key counts while the focus is in this item.
    property Item keyArea: parent

    function openAt(x: real, y: real) {
        maker.active = true
        const menu = maker.item as CustomMenu
        menu.openAt(x, y)
    }

    anchors.fill: parent
    acceptedButtons: Qt.RightButton
    onReleased: mouse => {
        if (containsMouse)
            openAt(mouse.x, mouse.y)
    }

    ContextMenuKey {
        area: region.keyArea
        onPressed: below => {
            const place = region.mapFromItem(region.keyArea, below)
            region.openAt(place.x, place.y)
        }
    }

    Loader {
        id: maker
        active: false
        sourceComponent: region.contextMenu
        onLoaded: item.parent = region

        Connections {
            target: maker.item
            function onClosed() { Qt.callLater(() => maker.active = false) }
        }
    }
}
