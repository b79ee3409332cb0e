import QtQuick
import Ostrane.LumoTheme

// The surface of a navigation button. Here hovering wins over the focus.
LumoButtonBackground {
    required property ButtonTemplate button
    property bool selected
    readonly property int shade: !button.enabled ? 0 : button.hovered ? 0x14 : button.visualFocus || button.down ? 0x1A : 0

    radius: 4
    color: Theme.blend(Theme.alpha(Theme.colors.outline, shade), selected ? Theme.colors.surfaceContainerLow : "transparent")
}
