import QtQuick
import Ostrane.Widgets

// An entry that opens a further menu beside its own: by a click, when the pointer rests on it, or by the right arrow key.
// The left one closes it, and so does the way to another entry.
CustomMenuItemButton {
    id: entry

    // Otherwise it's an entry like others.
    property bool opensMenu: true
    readonly property alias menu: menu
    readonly property Item focused: Window.activeFocusItem
    default property alias entries: menu.entries

    recorded: false
    closesMenu: false
    trailingIcon: opensMenu ? "chevronRight" : ""
    onTapped: if (opensMenu) visualFocus ? menu.openByKey() : menu.open()
    onHoveredChanged: if (hovered && opensMenu) rest.restart()
    onVisibleChanged: if (!visible) menu.close()
    onFocusedChanged: if (focused && focused !== entry && focused.parent === entry.parent) menu.close()
    Keys.onRightPressed: if (opensMenu) menu.openByKey()

    Timer {
        id: rest
        interval: 150
        onTriggered: if (entry.hovered) menu.open()
    }

    CustomMenu {
        id: menu
        parent: entry
        anchorPlace: Qt.rect(entry.width, 0, 0, 0)
        isSubmenu: true
    }
}
