import QtQuick
import Ostrane.LumoTheme

// On or off, as its owner says. A press asks the owner for the other value and changes nothing by itself.
LumoPressable {
    id: control

    property bool value
    // Of the usual size; a `scale` would leave the edges rough.
    property real share: 1

    signal toggled(bool value)

    implicitWidth: Math.round(52 * share)
    implicitHeight: Math.round(32 * share)
    accessibleRole: Accessible.CheckBox
    Accessible.name: text
    Accessible.checkable: true
    Accessible.checked: value

    background: LumoButtonBackground {
        radius: height / 2
        color: control.value ? control.enabled ? Theme.colors.primary : Theme.alpha(Theme.colors.onSurface, 0x1F)
                             : Theme.alpha(Theme.colors.surfaceContainerHighest, control.enabled ? 0xFF : 0x1F)
        border.width: control.value ? 0 : 2
        border.color: Theme.alpha(control.enabled ? Theme.colors.outline : Theme.colors.onSurface, control.enabled ? 0xFF : 0x1F)
    }

    contentItem: Item {
        Rectangle {
            readonly property real size: 2 * Math.round((control.down ? 14 : control.value ? 12 : 8) * control.share)
            property real middle: control.value ? control.width - control.height / 2 : control.height / 2

            x: middle - size / 2
            y: (control.height - size) / 2
            width: size
            height: size
            radius: size / 2
            color: control.value ? !control.enabled ? Theme.colors.surface : control.hovered ? Theme.hoveredSwitchThumb : Theme.colors.onPrimary
                                 : !control.enabled ? Theme.filledButton.disabledForeground
                                                    : control.hovered || control.down ? Theme.colors.onSurfaceVariant : Theme.colors.outline

            Behavior on middle { NumberAnimation { duration: 120; easing.type: Easing.OutCubic } }
        }
    }

    onClicked: {
        Theme.trackPress("", objectName)
        toggled(!value)
    }
}
