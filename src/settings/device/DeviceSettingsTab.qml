import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// One tab at the side of a dialog.
Clickable {
    id: tab

    property bool isSelected
    readonly property color contentColor: isSelected ? Theme.colors.primary
                                                     : hovered ? Theme.colors.onSurface : Theme.readableHint

    height: 40
    recorded: false
    accessibleRole: Accessible.PageTab
    Accessible.selected: isSelected

    background: LumoButtonBackground {
        radius: 4
        color: tab.isSelected ? Theme.alpha(Theme.colors.primaryContainer, 0x1A) : "transparent"
    }

    LumoIcon {
        x: 8
        anchors.verticalCenter: parent.verticalCenter
        icon: tab.icon.name
        size: 16
        color: tab.contentColor
    }
    LumoText {
        x: 36
        anchors.verticalCenter: parent.verticalCenter
        width: parent.width - x - 4
        elide: Text.ElideRight
        text: tab.text
        textStyle: Theme.typography.labelSmall(12)
        color: tab.contentColor
    }
}
