import QtQuick
import Ostrane.Widgets

// Opens a menu at the pointer on a right click in the item that it fills. The menu is made for as long as it is open, so
// every row of a list can have one.
MouseArea {
    id: region

    // A CustomMenu.
    property Component contextMenu

    anchors.fill: parent
    acceptedButtons: Qt.RightButton
    onReleased: mouse => {
        if (!containsMouse)
            return
        maker.active = true
        maker.item.openAt(mouse.x, mouse.y)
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
