import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme
import Ostrane.Widgets

// A panel below its anchor, which is the menu's `parent`: `onTapped: menu.toggle()`. It opens above the anchor when there
// is no room below, and scrolls what is higher than it may be. Its entries are reached by the arrow keys.
T.Popup {
    id: menu

    default property alias entries: column.data
    // From the anchor's right edge leftwards.
    property bool rightToLeft
    // Between the anchor and the menu.
    property real offset
    property real minimumWidth
    property real maximumWidth: Infinity
    property real maximumHeight: Infinity

    readonly property real windowHeight: parent && parent.Window.window ? parent.Window.window.height : 0
    readonly property real anchorTop: parent && visible ? parent.mapToItem(null, 0, point ? point.y : 0).y : 0
    readonly property real anchorHeight: parent && !point ? parent.height : 0
    readonly property bool opensUp: anchorTop + anchorHeight + offset + height + margins > windowHeight && anchorTop - offset - height > margins
    // For entries that needn't be made before.
    property bool everOpened
    // Where the pointer was, for a menu that has no anchor.
    property var point

    function toggle() {
        if (opened)
            close()
        else
            open()
    }

    function openAt(x: real, y: real) {
        point = Qt.point(x, y)
        open()
    }

    onAboutToShow: everOpened = true
    x: point ? point.x : rightToLeft && parent ? parent.width - width : 0
    y: (point ? point.y : 0) + (opensUp ? -offset - height : anchorHeight + offset)
    implicitWidth: Math.min(maximumWidth, Math.max(minimumWidth, implicitContentWidth + leftPadding + rightPadding))
    implicitHeight: Math.min(maximumHeight, windowHeight - 2 * margins, implicitContentHeight + topPadding + bottomPadding)
    padding: 1
    margins: 4
    focus: true
    closePolicy: T.Popup.CloseOnEscape | T.Popup.CloseOnPressOutsideParent

    contentItem: ScrollArea {
        id: area
        focus: true
        // Of the widest entry: all of them are as wide as the menu.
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

        Keys.onDownPressed: MenuKeys.move(column, true)
        Keys.onUpPressed: MenuKeys.move(column, false)

        Column {
            id: column
            width: area.width
        }
    }

    background: CustomDecoration { withShadow: true }
}
