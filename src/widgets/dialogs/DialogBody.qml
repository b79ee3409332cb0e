import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme
import Ostrane.Widgets

// What scrolls between a dialog's title and its buttons. The scroll bar stands beside the content, in the padding.
Item {
    id: body

    default property alias content: column.data
    property alias spacing: column.spacing
    readonly property alias contentHeight: column.implicitHeight
    // What shows the focus or the pointer may stand out on both sides, into the padding.
    readonly property real overhang: 10

    implicitWidth: column.implicitWidth
    implicitHeight: column.implicitHeight

    // While nothing in it has the focus.
    Keys.forwardTo: [area]

    ScrollArea {
        id: area
        anchors.fill: parent
        anchors.leftMargin: -body.overhang
        anchors.rightMargin: -body.overhang
        contentWidth: width
        contentHeight: column.implicitHeight
        T.ScrollBar.vertical: bar

        Column {
            id: column
            x: body.overhang
            width: body.width
        }
    }

    LUMOScrollbar {
        id: bar
        x: parent.width + 1
        height: parent.height
        orientation: Qt.Vertical
    }
}
