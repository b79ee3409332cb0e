import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// A tool for testers that can be switched on, and what it then offers.
LumoRectangle {
    id: item

    property string title
    property string description
    property bool value
    default property Component body

    signal toggled

    width: parent.width
    height: column.height + 24
    radius: 8
    color: Theme.colors.surfaceContainerLowest
    border.width: 1
    border.color: Theme.colors.outlineVariant

    Column {
        id: column
        x: 12
        y: 12
        width: parent.width - 24
        spacing: 8

        Row {
            width: parent.width

            Column {
                width: parent.width - toggle.width
                LumoText { text: item.title; textStyle: Theme.typography.labelLarge(14) }
                LumoText { width: parent.width; wrapMode: Text.Wrap; text: item.description; textStyle: Theme.typography.bodyMedium(14); color: Theme.colors.onSurfaceVariant }
            }
            CustomSwitch {
                id: toggle
                objectName: "testFeaturesSwitch"
                anchors.verticalCenter: parent.verticalCenter
                text: item.title
                value: item.value
                onToggled: item.toggled()
            }
        }
        LumoRectangle { width: parent.width; height: 1; visible: item.value; color: Theme.colors.outlineVariant }
        Loader {
            width: parent.width
            active: item.value
            visible: active
            sourceComponent: item.body
        }
    }
}
