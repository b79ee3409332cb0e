import QtQuick
import Ostrane.LumoTheme

// The surface of a navigation button. Here hovering wins over the focus.
LumoButtonBackground {
    required property ButtonTemplate control
    required property bool selected

    radius: 4
    color: Theme.blend(Theme.alpha(Theme.colors.outline, !control.enabled ? 0 : control.hovered ? 0x14 : control.visualFocus || control.down ? 0x1A : 0),
                       selected ? Theme.colors.surfaceContainerLow : "transparent")
}
