import QtQuick
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.Widgets

// What the application's own buttons share. Act on `tapped`: it is recorded, and comes once a second at most.
ButtonTemplate {
    id: control

    // What a press is recorded as; the object name otherwise.
    property string eventName
    property string tooltip
    property int tooltipDirection: TooltipDirection.Up
    property real tooltipMaximumWidth: 400
    property real minimumWidth: 56
    property var textStyle: Theme.typography.labelLarge(14)
    property color foregroundColor: Theme.colors.primary
    property color disabledForegroundColor: Theme.alpha(Theme.colors.onSurface, 0x61)
    property color backgroundColor: "transparent"
    property color disabledBackgroundColor: backgroundColor
    property color outlineColor: "transparent"
    // What lies over the background while the pointer is there.
    property color hoverColor: Theme.alpha(foregroundColor, down ? 0x1A : 0x14)
    // A busy button looks and acts as if it were disabled.
    property bool active: enabled
    property bool recorded: true

    signal tapped()

    implicitWidth: Math.max(minimumWidth, implicitContentWidth + leftPadding + rightPadding)
    implicitHeight: Math.max(32, implicitContentHeight + topPadding + bottomPadding)
    horizontalPadding: 16

    contentItem: LumoLabel {
        text: control.text
        textStyle: control.textStyle
        color: control.active ? control.foregroundColor : control.disabledForegroundColor
    }

    background: LumoButtonBackground {
        radius: Theme.elevatedButton.radius
        color: !control.active ? control.disabledBackgroundColor
                               : control.hovered || control.down ? Theme.blend(control.hoverColor, control.backgroundColor) : control.backgroundColor
        border.width: control.outlineColor.a > 0 ? 1 : 0
        border.color: control.active ? control.outlineColor : Theme.alpha(Theme.colors.onSurface, 0x1F)
    }

    onClicked: {
        if (active && recorded)
            Analytics.press(control, eventName, objectName, () => control.tapped())
        else if (active)
            tapped()
    }
    onHoveredChanged: LumoTooltips.toggle(control, tooltip, hovered, tooltipDirection === TooltipDirection.Down, tooltipMaximumWidth)
}
