pragma ComponentBehavior: Bound

import QtQuick
import Ostrane.Devices
import Ostrane.LumoTheme
import Ostrane.Shell

// A recent device with what is known of it.
LumoPressable {
    id: row

    required property int index
    required property deviceViewModel device
    // How wide the columns are: name, system, status, last use and folder. One without a width isn't there.
    required property var columns
    // The room for a line behind the names.
    property real nameMargin
    readonly property string key: "recentDevicesTableItem_" + index

    component Cell: LumoText {
        anchors.verticalCenter: parent.verticalCenter
        visible: width > 0
        elide: Text.ElideRight
        textStyle: Theme.emphasizedTypography.bodySmall(12)
        color: Theme.colors.onSurfaceVariant
    }

    implicitHeight: 41
    focusPolicy: Qt.NoFocus
    text: device.name

    LumoRectangle {
        width: parent.width
        height: 1
        color: Theme.dividerColor
    }
    Row {
        x: 16
        y: 1
        height: row.height - 1
        spacing: 16

        Item {
            objectName: row.key + "DeviceCell"
            width: row.columns[0] + row.nameMargin
            height: parent.height

            LumoIcon {
                objectName: row.key + "TableOSIcon"
                anchors.verticalCenter: parent.verticalCenter
                icon: row.device.osIcon
                size: 16
                color: Theme.colors.onSurfaceVariant
            }
            Cell {
                objectName: row.key + "NameText"
                x: 32
                width: row.columns[0] - x
                text: row.device.name
                textStyle: Theme.typography.titleSmall(14)
            }
        }
        Cell {
            objectName: row.key + "OsText"
            width: row.columns[1]
            text: row.device.os
            textStyle: Theme.typography.labelMedium(12)
            color: Theme.colors.outline
        }
        Item {
            width: row.columns[2]
            height: parent.height
            visible: width > 0

            PresenceDot {
                objectName: row.key + "StatusIcon"
                anchors.verticalCenter: parent.verticalCenter
                size: 8
                presence: row.device.presence
            }
            Cell {
                objectName: row.key + "StatusText"
                x: 14
                width: parent.width - x
                text: Formats.toTitleCase(Presence.texts[row.device.presence])
            }
        }
        Cell {
            objectName: row.key + "LastUsedText"
            width: row.columns[3]
            text: Formats.toElapsedText(row.device.lastConnTime)
        }
        Cell {
            objectName: row.key + "FolderNameText"
            width: row.columns[4]
            text: row.device.folderName
        }
    }
}
