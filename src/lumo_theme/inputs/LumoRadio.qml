import QtQuick
import Ostrane.LumoTheme

// One choice of several. It is selected while the owner's `groupValue` is its own `value`, and never by itself: the owner
// hears `clicked` and decides.
LumoPressable {
    id: radio

    property var value
    property var groupValue
    readonly property bool selected: groupValue !== undefined && groupValue === value
    readonly property real focusRadius: 12

    implicitWidth: 24
    implicitHeight: 24
    padding: 2
    accessibleRole: Accessible.RadioButton
    Accessible.name: text
    Accessible.checkable: true
    Accessible.checked: selected

    contentItem: LumoRadioMark { selected: radio.selected }

    background: LumoButtonBackground {
        // A halo of 40 around the mark.
        anchors.centerIn: parent
        width: 40
        height: 40
        radius: 20
        visible: radio.enabled && radio.hovered || radio.down
        color: Theme.alpha(radio.selected ? Theme.colors.primary : Theme.colors.onSurface, 0x14)
    }
}
