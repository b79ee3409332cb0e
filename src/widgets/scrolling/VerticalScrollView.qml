import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme
import Ostrane.Widgets

// Its content under each other, as wide as the view. It is as high as its content unless told otherwise, and scrolls
// what has no room.
ScrollArea {
    id: view

    property real maximumHeight: Infinity
    default property alias content: column.data
    property alias spacing: column.spacing

    implicitWidth: column.implicitWidth
    implicitHeight: Math.min(maximumHeight, column.implicitHeight)
    contentWidth: width
    contentHeight: column.implicitHeight
    T.ScrollBar.vertical: LUMOScrollbar {}

    Column {
        id: column
        width: view.width
    }
}
