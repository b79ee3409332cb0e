import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// A text in a row of files, with an icon before it or without.
Item {
    id: cell

    property alias text: label.text
    property string icon
    property color iconColor

    implicitHeight: 30

    Loader {
        x: 4
        anchors.verticalCenter: parent.verticalCenter
        active: cell.icon !== ""
        sourceComponent: LumoIcon {
            icon: cell.icon
            size: 10
            color: cell.iconColor
        }
    }

    OverflowText {
        id: label
        x: cell.icon !== "" ? 22 : 4
        width: parent.width - x
        height: parent.height
        verticalAlignment: Text.AlignVCenter
        textStyle: Theme.typography.headlineSmall(10)
    }
}
