import QtQuick
import QtQuick.Templates as T
import Ostrane.Account
import Ostrane.Devices
import Ostrane.Home
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.Widgets

// The recent devices with what is known of them, and a column to connect that stays in sight.
LumoOutlinedCard {
    id: table

    readonly property bool hasStatus: !SignInModel.isKelSignedIn
    readonly property bool isScrollable: body.contentWidth > body.width
    readonly property var titles: [AppLocalizations.home_recent_table_device, AppLocalizations.da_list_option_os, AppLocalizations.file_manager_status,
                                   AppLocalizations.home_recent_table_last_used, AppLocalizations.home_recent_table_folder_name]
    readonly property var titleKeys: ["Device", "Os", "Status", "LastUsed", "FolderName"]
    readonly property var shares: [6, 5, hasStatus ? 4 : 0, 4, 6]
    readonly property int gaps: (hasStatus ? 4 : 3) + (isScrollable ? 1 : 0)
    readonly property real share: (body.contentWidth - 32 - gaps * 16) / (hasStatus ? 25 : 21)
    // Up to the line that ends the names while the rest scrolls.
    readonly property real deviceWidth: shares[0] * share + (isScrollable ? 16 : 0)

    component Line: LumoRectangle { color: Theme.dividerColor }
    component Words: LumoText {
        anchors.verticalCenter: parent.verticalCenter
        elide: Text.ElideRight
        textStyle: Theme.emphasizedTypography.bodySmall(12)
        color: Theme.colors.onSurfaceVariant
    }

    objectName: "recentDevicesTable"
    padding: 0
    borderRadius: 12

    contentItem: Item {
        implicitHeight: body.height

        ScrollArea {
            id: body

            width: parent.width - 80
            height: rows.height + (table.isScrollable ? 12 : 0)
            clip: true
            flickableDirection: Flickable.HorizontalFlick
            contentWidth: Math.max(700, width)
            contentHeight: height
            T.ScrollBar.horizontal: LUMOScrollbar { visible: table.isScrollable }

            Column {
                id: rows

                width: body.contentWidth

                Rectangle {
                    width: parent.width
                    height: 32
                    color: Theme.colors.surfaceContainerLow

                    Row {
                        x: 16
                        height: parent.height
                        spacing: 16

                        Repeater {
                            model: 5
                            Words {
                                required property int index
                                objectName: "recentDevicesTable" + table.titleKeys[index] + "Header"
                                visible: table.shares[index] > 0
                                width: index === 0 ? table.deviceWidth : table.shares[index] * table.share
                                text: table.titles[index].toUpperCase()
                                textStyle: Theme.emphasizedTypography.labelSmall(11)
                            }
                        }
                    }
                }
                Repeater {
                    model: DeviceAccessModel.recentServers
                    delegate: Clickable {
                        id: row

                        required property int index
                        required property deviceViewModel device
                        readonly property string key: "recentDevicesTableItem_" + index

                        width: rows.width
                        height: 41
                        focusPolicy: Qt.NoFocus
                        recorded: false
                        eventName: "recentDevices"
                        Accessible.name: device.name
                        onDoubleTapped: connecting.startDazozeving(device.uuid)

                        Item {
                            width: row.width
                            height: row.height

                            Line { width: parent.width; height: 1 }
                            Row {
                                x: 16
                                y: 1
                                height: 40
                                spacing: 16

                                Row {
                                    objectName: row.key + "DeviceCell"
                                    width: table.deviceWidth
                                    height: parent.height
                                    spacing: 16

                                    LumoIcon {
                                        objectName: row.key + "TableOSIcon"
                                        anchors.verticalCenter: parent.verticalCenter
                                        icon: row.device.osIcon
                                        size: 16
                                        color: Theme.colors.onSurfaceVariant
                                    }
                                    Words {
                                        objectName: row.key + "NameText"
                                        width: table.shares[0] * table.share - 32
                                        text: row.device.name
                                        textStyle: Theme.typography.titleSmall(14)
                                    }
                                }
                                Words {
                                    objectName: row.key + "OsText"
                                    width: table.shares[1] * table.share
                                    text: row.device.os
                                    textStyle: Theme.typography.labelMedium(12)
                                    color: Theme.colors.outline
                                }
                                Row {
                                    visible: table.hasStatus
                                    width: table.shares[2] * table.share
                                    height: parent.height
                                    spacing: 6

                                    PresenceDot {
                                        objectName: row.key + "StatusIcon"
                                        anchors.verticalCenter: parent.verticalCenter
                                        size: 8
                                        presence: row.device.presence
                                    }
                                    Words {
                                        objectName: row.key + "StatusText"
                                        width: parent.width - 14
                                        text: Formats.toTitleCase(Presence.texts[row.device.presence])
                                    }
                                }
                                Words {
                                    objectName: row.key + "LastUsedText"
                                    width: table.shares[3] * table.share
                                    text: Formats.toElapsedText(row.device.lastConnTime)
                                }
                                Words {
                                    objectName: row.key + "FolderNameText"
                                    width: table.shares[4] * table.share
                                    text: row.device.folderName
                                }
                            }
                        }
                    }
                }
            }
            Line {
                x: 16 + table.deviceWidth
                width: 1
                height: rows.height
                visible: table.isScrollable
            }
        }

        Column {
            x: body.width
            width: 80

            Rectangle {
                width: parent.width
                height: 32
                color: Theme.colors.surfaceContainerLow

                Words {
                    objectName: "recentDevicesTableDazozevHeader"
                    anchors.horizontalCenter: parent.horizontalCenter
                    width: Math.min(implicitWidth, parent.width - 8)
                    text: AppLocalizations.btn_dazozev.toUpperCase()
                    textStyle: Theme.emphasizedTypography.labelSmall(11)
                }
            }
            Repeater {
                model: DeviceAccessModel.recentServers
                delegate: Item {
                    id: cell

                    required property int index
                    required property deviceViewModel device

                    width: 80
                    height: 41

                    Line { width: parent.width; height: 1 }
                    HomeDazozevIconButton {
                        key: "recentDevicesTableItem_" + cell.index + "DazozevButton"
                        anchors.centerIn: parent
                        isLoading: connecting.loadingDeviceUuids.includes(cell.device.uuid)
                        onPressed: connecting.startDazozeving(cell.device.uuid)
                    }
                }
            }
        }
        Line {
            x: body.width
            width: 1
            height: parent.height
            visible: table.isScrollable
        }
    }

    DaDazozevHelper {
        id: connecting
        service: DazozevToDeviceService
    }
}
