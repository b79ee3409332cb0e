import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// One of a row of small tabs along the bottom of a panel.
Clickable {
    id: tab

    property bool isSelected
    readonly property color contentColor: isSelected ? Theme.colors.primary : Theme.readableHint

    height: 24
    recorded: false
    accessibleRole: Accessible.PageTab
    Accessible.selected: isSelected

    background: LumoButtonBackground {
        radius: 4
        color: tab.isSelected ? Theme.alpha(Theme.colors.primaryContainer, 0x1A) : "transparent"
    }

    LumoIcon {
        x: 6
        anchors.verticalCenter: parent.verticalCenter
        icon: tab.icon.name
        size: 14
        color: tab.contentColor
    }
    LumoText {
        x: 26
        anchors.verticalCenter: parent.verticalCenter
        width: parent.width - x - 6
        elide: Text.ElideRight
        text: tab.text
        textStyle: Theme.typography.titleSmall(10)
        color: tab.contentColor
    }
}
