import QtQuick
import Ostrane.LumoTheme

// A button of 32 by 32 that shows only an icon. Its `text` is what it is called for those who can't see it.
ButtonTemplate {
    id: control

    property string tooltip: text
    property color iconColor: Theme.colors.onSurface
    property color backgroundColor: "transparent"
    property color disabledBackgroundColor: backgroundColor
    property color outlineColor: "transparent"
    property real radius
    // Whether the statistics count its presses.
    property bool recorded: true

    implicitWidth: 32
    implicitHeight: 32
    Accessible.name: text || tooltip

    contentItem: LumoIcon {
        icon: control.icon.name
        size: 16
        color: control.enabled ? control.iconColor : Theme.filledButton.disabledForeground
    }

    background: LumoButtonBackground {
        radius: control.radius
        color: control.enabled ? Theme.blend(Theme.alpha(control.iconColor, control.visualFocus ? 0x1A : control.hovered || control.down ? 0x14 : 0), control.backgroundColor)
                               : control.disabledBackgroundColor
        border.width: control.outlineColor.a > 0 ? 1 : 0
        border.color: control.outlineColor
    }

    onClicked: {
        if (recorded)
            Theme.trackPress("", objectName)
    }
    onHoveredChanged: LumoTooltips.toggle(control, tooltip, hovered)
}
