import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme
import Ostrane.Widgets

// A menu below its anchor, the item that it stands in: `onTapped: menu.toggle()`. It opens above when there is no room
// below, and scrolls what is higher than it may be. The arrow keys move among its entries.
//
// One menu serves all rows of a list when it stands beside the list and is opened by `openBy(button)`.
T.Popup {
    id: menu

    default property alias entries: column.data
    // Between the anchor and the menu.
    property real offset
    // From the anchor's right edge leftwards.
    property bool rightToLeft
    property real minimumWidth
    property real maximumWidth: Infinity
    property real maximumHeight: Infinity
    property real radius: 8
    // One that an entry of another menu opened: choosing an entry closes both.
    property bool isSubmenu
    // For entries that are made only then.
    property bool wasOpened
    // The MenuList in it, which knows the way through its entries.
    property var list: null
    // Set by what opened it, in the coordinates of `parent`; else it is all of that.
    property var anchorPlace: null

    readonly property rect place: anchorPlace || (parent ? Qt.rect(0, 0, parent.width, parent.height) : Qt.rect(0, 0, 0, 0))
    readonly property size room: parent && parent.Window.window ? Qt.size(parent.Window.width, parent.Window.height) : Qt.size(0, 0)
    // The anchor's corner in the window.
    readonly property point corner: parent && visible ? parent.mapToItem(null, place.x, place.y) : Qt.point(0, 0)
    readonly property bool opensUp: !isSubmenu && corner.y + place.height + offset + height + margins > room.height
                                    && corner.y - offset - height > margins
    // Beside the menu that it belongs to there may be room on one side only.
    readonly property bool opensLeft: isSubmenu && corner.x + width + margins > room.width
    readonly property bool endsWithAnchor: rightToLeft || !isSubmenu && corner.x + width + margins > room.width

    function toggle() {
        if (opened)
            close()
        else
            open()
    }

    function openBy(anchor: Item) {
        anchorPlace = parent.mapFromItem(anchor, 0, 0, anchor.width, anchor.height)
        open()
    }

    function openAt(x: real, y: real) {
        anchorPlace = Qt.rect(x, y, 0, 0)
        open()
    }

    // The way on begins at the first entry.
    function openByKey() {
        open()
        step(true)
    }

    function step(forward: bool) {
        if (list)
            list.showEntry(forward ? 0 : list.count - 1)
        else
            MenuKeys.move(column, forward)
    }

    x: opensLeft ? -width : place.x + (endsWithAnchor ? place.width - width : 0)
    y: opensUp ? place.y - offset - height : place.y + place.height + offset
    implicitWidth: Math.min(maximumWidth, room.width - 2 * margins, Math.max(minimumWidth, implicitContentWidth + leftPadding + rightPadding))
    implicitHeight: Math.min(maximumHeight, room.height - 2 * margins, implicitContentHeight + topPadding + bottomPadding)
    padding: 1
    margins: 4
    focus: true
    onAboutToShow: {
        wasOpened = true
        // Not the entry that was chosen the last time.
        area.focus = true
        for (let i = 0; i < column.children.length; ++i)
            (column.children[i] as CustomMenuItemButton)?.settle()
    }
    closePolicy: T.Popup.CloseOnEscape | T.Popup.CloseOnPressOutsideParent

    contentItem: ScrollArea {
        id: area
        focus: true
        // Not the column's own, since the entries are as wide as it is.
        implicitWidth: {
            let widest = 0
            for (let i = 0; i < column.children.length; ++i)
                widest = Math.max(widest, column.children[i].implicitWidth)
            return widest
        }
        implicitHeight: column.implicitHeight
        contentWidth: width
        contentHeight: column.implicitHeight
        T.ScrollBar.vertical: LUMOScrollbar {}
        Accessible.role: Accessible.PopupMenu

        Keys.onDownPressed: menu.step(true)
        Keys.onUpPressed: menu.step(false)
        Keys.onLeftPressed: event => {
            event.accepted = menu.isSubmenu
            if (menu.isSubmenu)
                menu.close()
        }

        Column {
            id: column

            readonly property real cornerRadius: menu.radius - menu.padding

            width: area.width
        }
    }

    background: CustomDecoration {
        withShadow: true
        radius: menu.radius

        // Scrolling what lies beneath takes the anchor away, so it closes the menu.
        MouseArea {
            anchors.fill: parent
            anchors.margins: -10000
            acceptedButtons: Qt.NoButton
            onWheel: wheel => {
                wheel.accepted = menu.background.contains(mapToItem(menu.background, wheel.x, wheel.y))
                if (!wheel.accepted)
                    menu.close()
            }
        }
    }
}
