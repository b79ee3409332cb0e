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
    // Where the columns stand, by their names. One without a place isn't shown.
    required property var places
    readonly property string key: "recentDevicesTableItem_" + index

    component Cell: Item {
        property string column
        readonly property var place: row.places[column]

        x: place?.x ?? 0
        y: 1
        width: place?.width ?? 0
        height: row.height - y
        visible: place !== undefined
    }
    component Words: LumoText {
        anchors.verticalCenter: parent.verticalCenter
        width: parent.width - x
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
    Cell {
        objectName: row.key + "DeviceCell"
        column: "Device"

        LumoIcon {
            objectName: row.key + "TableOSIcon"
            anchors.verticalCenter: parent.verticalCenter
            icon: row.device.osIcon
            size: 16
            color: Theme.colors.onSurfaceVariant
        }
        Words {
            id: name
            objectName: row.key + "NameText"
            x: 32
            text: row.device.name
            textStyle: Theme.typography.titleSmall(14)

            LumoPlainTooltip { message: name.truncated ? name.text : "" }
        }
    }
    Cell {
        column: "Os"

        Words {
            objectName: row.key + "OsText"
            text: row.device.os
            textStyle: Theme.typography.labelMedium(12)
            color: Theme.colors.outline
        }
    }
    Cell {
        column: "Status"

        PresenceDot {
            objectName: row.key + "StatusIcon"
            anchors.verticalCenter: parent.verticalCenter
            size: 8
            presence: row.device.presence
        }
        Words {
            objectName: row.key + "StatusText"
            x: 14
            text: Formats.toTitleCase(Presence.texts[row.device.presence])
        }
    }
    Cell {
        column: "LastUsed"
        Words {
            objectName: row.key + "LastUsedText"
            text: Formats.toElapsedText(row.device.lastConnTime)
        }
    }
    Cell {
        column: "FolderName"
        Words {
            objectName: row.key + "FolderNameText"
            text: row.device.folderName
        }
    }
}
