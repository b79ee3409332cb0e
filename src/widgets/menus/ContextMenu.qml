import QtQuick
import Ostrane.Widgets

// Gives the item that it fills a menu at the pointer: by a right click, or a click with the Control key held.
MouseArea {
    id: area

    default property alias entries: menu.entries
    readonly property alias opened: menu.opened

    anchors.fill: parent
    acceptedButtons: Qt.LeftButton | Qt.RightButton
    onPressed: mouse => {
        if (mouse.button === Qt.RightButton || mouse.modifiers & Qt.ControlModifier && !menu.opened)
            menu.openAt(mouse.x, mouse.y)
        else
            mouse.accepted = menu.opened
    }

    CustomMenu {
        id: menu
        parent: area
    }
}
