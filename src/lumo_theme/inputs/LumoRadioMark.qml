import QtQuick
import Ostrane.LumoTheme

// The circle of a radio button, for rows that are pressed as a whole.
Rectangle {
    id: mark

    property bool selected
    readonly property color markColor: !enabled ? Theme.filledButton.disabledForeground
                                                : selected ? Theme.colors.primary : Theme.colors.onSurfaceVariant

    implicitWidth: 20
    implicitHeight: 20
    radius: 10
    color: "transparent"
    border.width: 2
    border.color: markColor

    Rectangle {
        anchors.centerIn: parent
        visible: mark.selected
        width: 10
        height: 10
        radius: 5
        color: mark.markColor
    }
}
