import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// A box with a label, both of which can be clicked.
Item {
    id: control

    property string text
    property var value: false
    // What a change is recorded as, with "On" or "Off" behind it; the object name otherwise.
    property string eventName
    property int fontSize: 14
    property var labelStyle: Theme.typography.bodySmall(fontSize)
    property real boxScale: 1
    property alias leavesEnterKey: box.leavesEnterKey
    property alias focusPolicy: box.focusPolicy
    readonly property string stem: eventName || objectName
    // What a text itself asks for changes a little with the place where it breaks, and so would its width.
    readonly property real labelWidth: Math.ceil(metrics.advanceWidth) + 1

    signal changed(bool value)

    implicitWidth: box.width + 8 + labelWidth
    implicitHeight: Math.max(box.height, label.implicitHeight)
    opacity: enabled ? 1 : 0.4

    TextMetrics {
        id: metrics
        font: label.font
        text: control.text
    }
    LumoCheckbox {
        id: box
        anchors.verticalCenter: parent.verticalCenter
        boxSize: Math.round(18 * control.boxScale)
        value: control.value
        analyticsEvent: control.stem
        Accessible.name: control.text
        onChanged: value => control.changed(value)
    }

    Clickable {
        x: box.width
        y: Math.round((parent.height - height) / 2)
        width: Math.min(8 + control.labelWidth, control.width - x)
        leftPadding: 8
        focusPolicy: Qt.NoFocus
        eventName: control.stem !== "" && !box.mixed ? control.stem + (control.value ? "Off" : "On") : ""
        Accessible.ignored: true
        onTapped: control.changed(!(control.value || box.mixed))

        LumoText {
            id: label
            width: Math.min(control.labelWidth, control.width - box.width - 8)
            wrapMode: Text.Wrap
            text: control.text
            textStyle: control.labelStyle
        }
    }
}
