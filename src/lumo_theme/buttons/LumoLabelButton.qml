import QtQuick
import Ostrane.LumoTheme

// What the filled, the outlined and the text button share. While busy it shows a ring in place of its label and still
// takes presses.
ButtonTemplate {
    id: control

    property int size: LumoButtonSize.Md
    property bool isLoading
    property string tooltip
    // What a press is recorded as; the object name otherwise.
    property string eventName
    property var look
    property color foregroundColor: look.foreground
    property color backgroundColor: look.background
    property color outlineColor: "transparent"
    readonly property var metrics: Theme.buttonMetrics(size)

    implicitWidth: Math.max(metrics.minimum, implicitContentWidth + leftPadding + rightPadding)
    implicitHeight: Math.max(metrics.minimum, implicitContentHeight + topPadding + bottomPadding)
    horizontalPadding: isLoading ? 2 * metrics.verticalPadding : metrics.horizontalPadding
    verticalPadding: isLoading ? 0 : metrics.verticalPadding

    contentItem: LumoLabel {
        text: control.text
        icon: control.icon.name
        textStyle: control.metrics.textStyle
        color: control.enabled ? control.foregroundColor : control.look.disabledForeground
        iconSize: control.metrics.iconSize
        spacing: control.metrics.gap
        busy: control.isLoading
        spinnerSize: control.metrics.spinnerSize
        spinnerStroke: control.metrics.spinnerStroke
    }

    background: LumoButtonBackground {
        radius: control.metrics.radius
        color: control.enabled ? Theme.blend(control.look.overlay(control.visualFocus, control.hovered, control.down), control.backgroundColor)
                               : control.look.disabledBackground
        border.width: control.outlineColor.a > 0 ? control.metrics.outlineWidth : 0
        border.color: control.outlineColor
    }

    onClicked: Theme.trackPress(eventName, objectName)
    onHoveredChanged: LumoTooltips.toggle(control, tooltip, hovered)
}
