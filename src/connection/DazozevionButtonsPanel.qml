import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// The two ways out of a prompt, along its lower edge.
Item {
    id: panel

    property string submitText
    property string cancelText

    signal submitted()
    signal cancelled()

    implicitHeight: 64

    Rectangle {
        objectName: "connectionButtonsPanel"
        anchors.fill: parent
        color: Theme.colors.surfaceContainerLowest

        LumoRectangle {
            width: parent.width
            height: 1
            color: Theme.alpha(Theme.colors.outlineVariant, 0x80)
        }

        Row {
            id: ways

            readonly property real room: Math.min(150, (panel.width - 2 * 16 - spacing) / 2)

            anchors.centerIn: parent
            spacing: 32

            SecondaryOutlineButton {
                objectName: "connectionButtonsPanelCancelButton"
                minimumWidth: ways.room
                text: panel.cancelText
                textStyle: Theme.typography.labelLarge(14)
                onTapped: panel.cancelled()
            }
            PrimaryButton {
                objectName: "connectionButtonsPanelSubmitButton"
                minimumWidth: ways.room
                text: panel.submitText
                onTapped: panel.submitted()
            }
        }
    }
}
