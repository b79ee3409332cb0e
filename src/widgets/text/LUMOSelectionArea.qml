import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme
import Ostrane.Widgets

// A region that is selected as a whole or not at all: by a drag across it, or a double click.
T.Control {
    id: area

    // What copying the selection copies.
    property string text
    property var contextMenuItems: []
    property bool selected
    default property alias content: content.data

    implicitWidth: implicitContentWidth
    implicitHeight: implicitContentHeight
    focusPolicy: Qt.TabFocus
    Accessible.role: Accessible.StaticText
    Accessible.name: text
    onActiveFocusChanged: if (!activeFocus && !menu.visible) selected = false
    Keys.onPressed: event => {
        if (event.matches(StandardKey.SelectAll))
            selected = true
        else if (event.matches(StandardKey.Copy) && selected)
            Clipboard.copy(text)
        else
            return
        event.accepted = true
    }

    background: Rectangle { color: Theme.alpha(Theme.colors.primary, area.selected ? 0x66 : 0) }

    contentItem: Item {
        id: content
        implicitWidth: childrenRect.width
        implicitHeight: childrenRect.height
    }

    MouseArea {
        property point start

        anchors.fill: parent
        acceptedButtons: Qt.LeftButton | Qt.RightButton
        cursorShape: Qt.IBeamCursor
        preventStealing: true
        onPressed: mouse => {
            area.forceActiveFocus(Qt.MouseFocusReason)
            start = Qt.point(mouse.x, mouse.y)
            if (mouse.button === Qt.LeftButton)
                area.selected = false
            else if (area.contextMenuItems.length > 0)
                menu.openAt(mouse.x, mouse.y)
        }
        onPositionChanged: mouse => {
            if (mouse.buttons & Qt.LeftButton)
                area.selected = Math.abs(mouse.x - start.x) > 3 || Math.abs(mouse.y - start.y) > 3
        }
        onDoubleClicked: area.selected = true
    }

    LUMOSelectableRegionRightClickMenu {
        id: menu
        parent: area
        items: area.contextMenuItems
    }
}
