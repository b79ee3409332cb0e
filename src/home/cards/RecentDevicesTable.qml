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
    readonly property var widths: shares.map(part => part * share)
    // For the line that ends the names while the rest scrolls.
    readonly property real nameMargin: isScrollable ? 16 : 0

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
                                visible: table.widths[index] > 0
                                width: table.widths[index] + (index === 0 ? table.nameMargin : 0)
                                text: table.titles[index].toUpperCase()
                                textStyle: Theme.emphasizedTypography.labelSmall(11)
                            }
                        }
                    }
                }
                Repeater {
                    model: DeviceAccessModel.recentServers
                    delegate: RecentDeviceRow {
                        id: row
                        width: rows.width
                        columns: table.widths
                        nameMargin: table.nameMargin
                        doubleTappable: true
                        onDoubleClicked: Analytics.doubleTap(row, "recentDevices", "", () => connecting.startDazozeving(device.uuid))
                    }
                }
            }
            Line {
                x: 16 + table.widths[0] + table.nameMargin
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
                delegate: HomeDazozevIconButton {
                    required property int index
                    required property deviceViewModel device

                    width: 80
                    height: 41
                    key: "recentDevicesTableItem_" + index + "DazozevButton"
                    ringKey: "recentDevicesTableItem_" + index + "LoadingIndicator"
                    target: device.name
                    isLoading: connecting.loadingDeviceUuids.includes(device.uuid)
                    onPressed: connecting.startDazozeving(device.uuid)

                    Line { width: 80; height: 1 }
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
