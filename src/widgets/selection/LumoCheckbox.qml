import QtQuick
import Ostrane.LumoTheme
import Ostrane.Shell

// A box that shows its owner's `value`: true, false, or undefined when it is mixed. A press asks the owner for the other.
LumoPressable {
    id: box

    property var value: false
    // What a change is recorded as, with "On" or "Off" behind it.
    property string analyticsEvent
    property real boxSize: 18
    // In a form that the Enter key sends.
    property bool leavesEnterKey
    readonly property bool mixed: value === undefined || value === null
    readonly property real focusRadius: 14

    signal changed(bool value)

    implicitWidth: 32
    implicitHeight: 32
    accessibleRole: Accessible.CheckBox
    Accessible.name: text
    Accessible.checkable: true
    Accessible.checked: value === true

    contentItem: Item {
        LumoRectangle {
            readonly property color fill: box.enabled ? Theme.colors.primaryContainer : Theme.colors.outlineVariant

            anchors.centerIn: parent
            width: box.boxSize
            height: box.boxSize
            radius: Theme.checkboxRadius
            color: box.value || box.mixed ? fill : "transparent"
            border.width: box.value || box.mixed ? 0 : 2
            border.color: box.enabled ? Theme.colors.onSurfaceVariant : Theme.colors.outlineVariant

            LumoIcon {
                anchors.centerIn: parent
                visible: box.value || box.mixed
                icon: box.mixed ? "minus" : "checkBold"
                size: box.boxSize - 4
                color: box.enabled ? Theme.colors.onPrimaryContainer : Theme.colors.surface
            }
        }
    }

    background: LumoButtonBackground {
        anchors.centerIn: parent
        width: 28
        height: 28
        radius: 14
        color: Theme.alpha(box.value ? Theme.colors.primaryContainer : Theme.colors.onSurface, box.enabled && box.hovered || box.down ? 0x14 : 0)
    }

    onClicked: {
        const next = !mixed && !value
        // Never by the object's name: the press that takes a tick back would be the second of two then.
        Analytics.press(box, analyticsEvent !== "" ? analyticsEvent + (next ? "On" : "Off") : "", "", () => box.changed(next))
    }
}
