import QtQuick
import Ostrane.LumoTheme

// One choice of several with its label. It is selected while the owner's `groupValue` is its own `value`: the owner hears
// `chosen` and decides.
LumoPressable {
    id: tile

    property var value
    property var groupValue
    property real maximumWidth: Infinity
    property real radioScale: 1
    property var labelStyle: Theme.typography.bodySmall()
    property bool dense
    readonly property bool selected: groupValue !== undefined && groupValue === value

    signal chosen()

    implicitWidth: Math.min(maximumWidth, parent ? parent.width : Infinity)
    implicitHeight: Math.max(dense ? 40 : 48, label.implicitHeight + 16)
    accessibleRole: Accessible.RadioButton
    Accessible.name: text
    Accessible.checkable: true
    Accessible.checked: selected

    contentItem: Item {
        LumoRadioMark {
            // In line with the boxes above and below it.
            x: 16 - size / 2
            anchors.verticalCenter: parent.verticalCenter
            size: 2 * Math.round(10 * tile.radioScale)
            selected: tile.selected
            markColor: !tile.enabled ? Theme.alpha(Theme.colors.outlineVariant, 0x3D)
                                     : tile.selected ? Theme.colors.primaryContainer : Theme.colors.outline
        }
        LumoText {
            id: label
            x: 40
            y: Math.round((parent.height - height) / 2)
            width: parent.width - x
            wrapMode: Text.Wrap
            text: tile.text
            textStyle: tile.labelStyle
            color: Theme.alpha(Theme.colors.onSurface, tile.enabled ? 0xFF : 0x73)
        }
    }

    background: LumoButtonBackground {
        radius: 4
        color: Theme.alpha(Theme.colors.onSurface, tile.enabled && tile.hovered || tile.down ? 0x0A : 0)
    }

    onClicked: if (!selected) chosen()
}
