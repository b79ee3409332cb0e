import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// A row with a text and what can be done with it at its end.
Clickable {
    id: tile

    property bool selected
    property Item trailing

    implicitWidth: parent ? parent.width : 0
    implicitHeight: Math.max(48, label.implicitHeight + 16)
    accessibleRole: Accessible.ListItem
    Accessible.selected: selected
    onTrailingChanged: if (trailing) trailing.parent = end

    contentItem: Item {
        LumoText {
            id: label
            x: 16
            width: parent.width - end.width - 40
            anchors.verticalCenter: parent.verticalCenter
            elide: Text.ElideRight
            text: tile.text
            textStyle: Theme.typography.bodySmall()
        }
        Item {
            id: end
            anchors.right: parent.right
            anchors.rightMargin: 24
            anchors.verticalCenter: parent.verticalCenter
            width: childrenRect.width
            height: childrenRect.height
        }
    }

    background: LumoButtonBackground {
        color: Theme.alpha(Theme.colors.outlineVariant, tile.selected ? 0x66 : tile.enabled && (tile.hovered || tile.down) ? 0x3D : 0)
    }
}
