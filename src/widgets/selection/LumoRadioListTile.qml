import QtQuick
import Ostrane.LumoTheme

// One choice of several with its label. It is selected while the owner's `groupValue` is its own `value`: the owner hears
// `selected` and decides.
LumoPressable {
    id: tile

    property string label
    property var value
    property var groupValue
    property real maximumWidth: Infinity
    property real radioScale: 1
    property var labelStyle: Theme.typography.bodySmall()
    property bool dense
    readonly property bool isSelected: groupValue !== undefined && groupValue === value

    signal selected()

    implicitWidth: Math.min(maximumWidth, parent ? parent.width : Infinity)
    implicitHeight: Math.max(dense ? 40 : 48, text.implicitHeight + 16)
    focusPolicy: Qt.TabFocus
    hoverEnabled: true
    accessibleRole: Accessible.RadioButton
    Accessible.name: label
    Accessible.checkable: true
    Accessible.checked: isSelected

    contentItem: Item {
        LumoRadioMark {
            // In line with the boxes above and below it.
            x: 16 - size / 2
            anchors.verticalCenter: parent.verticalCenter
            size: 2 * Math.round(10 * tile.radioScale)
            selected: tile.isSelected
            markColor: !tile.enabled ? Theme.alpha(Theme.colors.outlineVariant, 0x3D)
                                     : tile.isSelected ? Theme.colors.primaryContainer : Theme.colors.outline
        }
        LumoText {
            id: text
            x: 40
            y: Math.round((parent.height - height) / 2)
            width: parent.width - x
            wrapMode: Text.Wrap
            text: tile.label
            textStyle: tile.labelStyle
            color: Theme.alpha(Theme.colors.onSurface, tile.enabled ? 0xFF : 0x73)
        }
    }

    background: LumoButtonBackground {
        radius: 4
        color: Theme.alpha(Theme.colors.onSurface, tile.hovered || tile.down ? 0x0A : 0)
    }

    onClicked: if (!isSelected) selected()
}
