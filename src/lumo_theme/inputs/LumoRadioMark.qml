import QtQuick
import Ostrane.LumoTheme

// The circle of a radio button, for rows that are pressed as a whole.
LumoRectangle {
    id: mark

    property bool selected
    property real size: 20
    property color markColor: !enabled ? Theme.filledButton.disabledForeground
                                       : selected ? Theme.colors.primary : Theme.colors.onSurfaceVariant

    implicitWidth: size
    implicitHeight: size
    radius: size / 2
    color: "transparent"
    border.width: 2
    border.color: markColor

    LumoRectangle {
        anchors.centerIn: parent
        visible: mark.selected
        width: mark.size / 2
        height: width
        radius: width / 2
        color: mark.markColor
    }
}
