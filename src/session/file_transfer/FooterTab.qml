import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

Clickable {
    id: tab

    required property bool isActive

    implicitHeight: 25
    implicitWidth: label.implicitWidth + 16
    recorded: false
    accessibleRole: Accessible.PageTab
    Accessible.selected: isActive

    Item {
        anchors.fill: parent

        LumoText {
            id: label
            anchors.centerIn: parent
            text: tab.text
            textStyle: Theme.typography.titleSmall(12)
            color: tab.isActive ? Theme.colors.onSurface : Theme.colors.outline
        }
        Rectangle {
            y: parent.height - height
            width: parent.width
            height: 2
            visible: tab.isActive
            color: Theme.colors.primaryContainer
        }
    }
}
