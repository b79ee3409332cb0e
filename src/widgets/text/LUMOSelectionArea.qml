import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// A region that is selected as a whole or not at all: by a drag across it, or a double click.
FocusScope {
    id: area

    // What copying the selection copies.
    property string text
    property var contextMenuItems: []
    property bool selected
    default property alias content: content.data

    implicitWidth: content.childrenRect.width
    implicitHeight: content.childrenRect.height
    activeFocusOnTab: true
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

    Rectangle {
        anchors.fill: parent
        visible: area.selected
        color: Theme.alpha(Theme.colors.primary, 0x66)
    }
    Item {
        id: content
        anchors.fill: parent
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
        onPositionChanged: mouse => area.selected = Math.abs(mouse.x - start.x) > 3 || Math.abs(mouse.y - start.y) > 3
        onDoubleClicked: area.selected = true
    }

    LUMOSelectableRegionRightClickMenu {
        id: menu
        parent: area
        items: area.contextMenuItems
    }
}
