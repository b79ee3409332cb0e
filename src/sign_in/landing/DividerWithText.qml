import QtQuick
import Ostrane.LumoTheme

// A line with a word in its middle.
Item {
    id: divider

    property alias text: label.text
    property alias textStyle: label.textStyle
    property real spacing: 16

    implicitHeight: label.height

    component Line: LumoRectangle {
        anchors.verticalCenter: parent.verticalCenter
        width: Math.max(0, (divider.width - label.width) / 2 - divider.spacing)
        height: 1
        color: Theme.dividerColor
    }

    Line {}
    LumoText {
        id: label
        anchors.centerIn: parent
        width: Math.min(implicitWidth, 260)
        elide: Text.ElideRight
    }
    Line { anchors.right: parent.right }
}
