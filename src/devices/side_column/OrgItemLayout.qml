import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// An organisation or a team, and how many devices it holds with all below it.
TreeListRow {
    id: row

    objectName: "orgItem_" + value.id
    implicitHeight: 40
    // Names at the fourth level have room in the narrowest column.
    indentation: 12
    recorded: false
    text: value.name

    Item {
        implicitHeight: names.height
        width: parent.width

        Column {
            id: names

            width: parent.width - count.width - 8
            spacing: 2

            // Where it is, when the rows above don't say so.
            OverflowText {
                objectName: row.objectName + "_path"
                width: parent.width
                visible: text !== ""
                text: row.value.limitedPath
                textStyle: Theme.typography.labelSmall(9)
                color: Theme.colors.outline
            }
            OverflowText {
                objectName: row.objectName + "_name"
                width: parent.width
                text: row.value.name
                textStyle: Theme.typography.labelSmall(12)
            }
        }

        Row {
            id: count
            anchors.right: parent.right
            anchors.verticalCenter: parent.verticalCenter
            spacing: 2

            LumoIcon {
                objectName: row.objectName + "_warning"
                visible: row.value.hasWarning
                icon: "alertCircle"
                size: 14
                color: Theme.colorExt.yellow
            }
            LumoIcon {
                anchors.verticalCenter: parent.verticalCenter
                icon: "devices"
                size: 12
                color: Theme.colors.outline
            }
            LumoText {
                objectName: row.objectName + "_devicesCount"
                anchors.verticalCenter: parent.verticalCenter
                text: row.value.deviceCount
                textStyle: Theme.typography.labelSmall(11)
                color: Theme.colors.outline
            }
        }
    }

    LumoRectangle {
        parent: row
        y: row.height - 1
        width: row.width
        height: 1
        color: Theme.alpha(Theme.colors.outlineVariant, 0x3D)
    }
}
