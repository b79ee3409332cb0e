import QtQuick
import Ostrane.LumoTheme

// A row with a title and what can be done with it at its end.
LumoPressable {
    id: tile

    property string title
    property bool isSelected
    property Item trailing

    implicitWidth: parent ? parent.width : 0
    implicitHeight: Math.max(48, label.implicitHeight + 16)
    focusPolicy: Qt.TabFocus
    hoverEnabled: true
    accessibleRole: Accessible.ListItem
    Accessible.name: title
    Accessible.selected: isSelected
    onTrailingChanged: if (trailing) trailing.parent = end

    contentItem: Item {
        LumoText {
            id: label
            x: 16
            width: parent.width - end.width - 40
            anchors.verticalCenter: parent.verticalCenter
            elide: Text.ElideRight
            text: tile.title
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
        color: Theme.alpha(Theme.colors.outlineVariant, tile.isSelected ? 0x66 : tile.hovered || tile.down ? 0x3D : 0)
    }

}
