import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// Content that people make wider or narrower by its right edge. Its owner has the width, and takes over each new one:
//
//     ResizableColumn { width: Panel.width; onResized: width => Panel.width = width }
Item {
    id: column

    property alias minWidth: handle.minWidth
    property alias maxWidth: handle.maxWidth
    property bool showDivider: true
    // Where the line stands in the handle.
    property alias dividerAlignment: handle.dividerAlignment
    property color dividerHoverColor: Theme.dividerColor
    property alias handleWidth: handle.width
    readonly property alias isDragged: handle.pressed
    default property alias content: content.data

    signal resized(real width)
    signal dragEnded()

    implicitHeight: content.children.length > 0 ? content.children[0].implicitHeight : 0

    Item {
        id: content
        anchors.fill: parent
        clip: true
    }

    ResizeHandle {
        id: handle
        anchors.right: parent.right
        width: 16
        height: parent.height
        onResized: width => column.resized(width)
        onDragEnded: column.dragEnded()

        LumoRectangle {
            x: handle.dividerX
            width: 1
            height: parent.height
            visible: column.showDivider
            color: handle.hovered || handle.pressed ? column.dividerHoverColor : Theme.dividerColor
        }
    }
}
