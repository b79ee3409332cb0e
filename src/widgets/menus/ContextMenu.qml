import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// Gives the item that it fills a menu at the pointer: by a right click, or a click with the Control key held. While the
// menu is open, a click only closes it. The menu key opens it too.
MouseArea {
    id: area

    default property alias entries: menu.entries
    readonly property alias opened: menu.opened

    // Before it opens, so that what the pointer or the keyboard is at can be chosen first.
    signal pointed(x: real, y: real)
    signal summoned()

    anchors.fill: parent
    acceptedButtons: Qt.LeftButton | Qt.RightButton
    onPressed: mouse => {
        if (mouse.button === Qt.RightButton || mouse.modifiers & Qt.ControlModifier && !menu.opened) {
            pointed(mouse.x, mouse.y)
            menu.openAt(mouse.x, mouse.y)
        } else if (menu.opened) {
            menu.close()
        } else {
            mouse.accepted = false
        }
    }

    ContextMenuKey {
        area: area.parent
        onPressed: below => {
            area.summoned()
            menu.openAt(below.x, below.y)
        }
    }

    CustomMenu {
        id: menu
        parent: area
        radius: Theme.menuRadius
    }
}
