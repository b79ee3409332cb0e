import QtQuick
import Ostrane.Account
import Ostrane.Devices
import Ostrane.Home
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.Widgets

// The recent devices with what is known of them, and a column to connect. In a narrow table as many columns stand beside
// the names as have room, whole, and the scroll bar leads to the others.
LumoOutlinedCard {
    id: table

    readonly property bool hasStatus: !SignInModel.isKelSignedIn
    readonly property real room: width - 80
    readonly property bool isNarrow: room < 700
    readonly property var status: hasStatus ? ["Status"] : []
    // What helps most in a narrow table comes first there.
    readonly property var columns: isNarrow ? [...status, "LastUsed", "Os", "FolderName"] : ["Os", ...status, "LastUsed", "FolderName"]
    readonly property int inSight: isNarrow ? Math.max(1, Math.min(columns.length, Math.floor((room - 173) / 126))) : columns.length
    readonly property bool isScrollable: inSight < columns.length
    // Where the columns stand, by their names.
    readonly property var places: {
        const shares = {Os: 5, Status: 4, LastUsed: 4, FolderName: 6}
        const share = (room - 32 - columns.length * 16) / (hasStatus ? 25 : 21)
        const places = {Device: {x: 16, width: isNarrow ? room - 32 - inSight * 126 - (isScrollable ? 16 : 0) : 6 * share}}
        const first = isScrollable ? Math.round(bar.position * columns.length) : 0
        let x = places.Device.width + 32 + (isScrollable ? 16 : 0)
        for (const column of columns.slice(first, first + inSight)) {
            places[column] = {x: x, width: isNarrow ? 110 : shares[column] * share}
            x += places[column].width + 16
        }
        return places
    }

    component Line: LumoRectangle { color: Theme.dividerColor }
    component Title: LumoText {
        anchors.verticalCenter: parent.verticalCenter
        elide: Text.ElideRight
        textStyle: Theme.emphasizedTypography.labelSmall(11)
        color: Theme.colors.onSurfaceVariant
    }
    component ColumnTitle: Title {
        property string column
        readonly property var place: table.places[column]

        objectName: "recentDevicesTable" + column + "Header"
        x: place?.x ?? 0
        width: place?.width ?? 0
        visible: place !== undefined
    }

    objectName: "recentDevicesTable"
    padding: 0
    borderRadius: 12

    contentItem: Item {
        implicitHeight: rows.height + (bar.visible ? bar.height : 0)

        Column {
            id: rows

            width: table.room

            Rectangle {
                width: parent.width
                height: 32
                color: Theme.colors.surfaceContainerLow

                ColumnTitle { column: "Device"; text: AppLocalizations.home_recent_table_device.toUpperCase() }
                ColumnTitle { column: "Os"; text: AppLocalizations.da_list_option_os.toUpperCase() }
                ColumnTitle { column: "Status"; text: AppLocalizations.file_manager_status.toUpperCase() }
                ColumnTitle { column: "LastUsed"; text: AppLocalizations.home_recent_table_last_used.toUpperCase() }
                ColumnTitle { column: "FolderName"; text: AppLocalizations.home_recent_table_folder_name.toUpperCase() }
            }
            Repeater {
                model: DeviceAccessModel.recentServers
                delegate: RecentDeviceRow {
                    id: row
                    width: rows.width
                    places: table.places
                    doubleTappable: true
                    onDoubleClicked: Analytics.doubleTap(row, "recentDevices", "", () => connecting.startDazozeving(device.uuid))
                }
            }
        }
        Line {
            x: 16 + table.places.Device.width + 16
            width: 1
            height: rows.height
            visible: table.isScrollable
        }
        LUMOScrollbar {
            id: bar
            objectName: "recentDevicesTableScrollbar"
            orientation: Qt.Horizontal
            y: rows.height
            width: table.room
            size: table.inSight / table.columns.length
            stepSize: 1 / table.columns.length
            snapMode: LUMOScrollbar.SnapAlways
        }
        WheelHandler {
            orientation: Qt.Horizontal
            enabled: table.isScrollable
            onWheel: event => bar.position = Math.max(0, Math.min(1 - bar.size, bar.position - event.angleDelta.x / 480))
        }

        Column {
            x: table.room
            width: 80

            Rectangle {
                width: parent.width
                height: 32
                color: Theme.colors.surfaceContainerLow

                Title {
                    objectName: "recentDevicesTableDazozevHeader"
                    anchors.horizontalCenter: parent.horizontalCenter
                    width: Math.min(implicitWidth, parent.width - 8)
                    text: AppLocalizations.btn_dazozev.toUpperCase()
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
                    isLoading: device.uuid !== "" && device.uuid === connecting.loadingDeviceUuid
                    onPressed: connecting.startDazozeving(device.uuid)

                    Line { width: 80; height: 1 }
                }
            }
        }
        Line {
            x: table.room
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
