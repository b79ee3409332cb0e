import QtQuick
import QtQuick.Templates as T
import Ostrane.Account
import Ostrane.Devices
import Ostrane.Home
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.Widgets

// The device that was connected to last, and on demand the few before it.
Item {
    id: list

    readonly property DeviceListModel devices: DeviceAccessModel.recentServers
    readonly property bool canExpand: devices.count > 1

    implicitHeight: first.implicitHeight

    DaDazozevHelper {
        id: connecting
        service: DazozevToDeviceService
    }

    Repeater {
        id: first

        readonly property real implicitHeight: count > 0 && itemAt(0) ? itemAt(0).implicitHeight : 0

        model: list.devices
        delegate: Loader {
            id: place

            required property int index
            required property deviceViewModel device

            width: list.width
            active: index === 0
            visible: active
            sourceComponent: Item {
                implicitHeight: row.height

                Clickable {
                    id: row

                    objectName: "selectedRecentDeviceItem"
                    width: parent.width - 56
                    horizontalPadding: 16
                    verticalPadding: 8
                    eventName: "recentDevices"
                    focusPolicy: list.canExpand ? Qt.TabFocus : Qt.NoFocus
                    Accessible.name: place.device.name
                    onTapped: {
                        if (list.canExpand)
                            others.visible ? others.close() : others.open()
                    }

                    background: LumoButtonBackground {
                        radius: 4
                        color: Theme.colors.surfaceContainerLowest
                        border.width: 1
                        border.color: Theme.alpha(Theme.colors.outline, 0x29)
                    }

                    RecentDevice {
                        width: row.availableWidth - (list.canExpand ? 28 : 0)
                        key: "selectedRecentDeviceItem"
                        device: place.device
                        isMostRecent: true
                    }

                    T.Popup {
                        id: others

                        readonly property real bottom: row.mapToItem(null, 0, row.height + 6 + height).y
                        readonly property bool fitsBelow: bottom <= (row.Window.window?.height ?? 0)

                        parent: row
                        y: fitsBelow ? row.height + 6 : -height - 6
                        width: row.width
                        implicitHeight: implicitContentHeight + 16
                        verticalPadding: 8
                        margins: 8
                        focus: true
                        closePolicy: T.Popup.CloseOnEscape | T.Popup.CloseOnPressOutsideParent
                        background: LumoRectangle {
                            radius: 4
                            color: Theme.colors.surfaceContainerLowest
                            border.width: 1
                            border.color: Theme.alpha(Theme.colors.outline, 0x29)
                            LumoShadow { radius: 4; anchors.fill: parent; z: -1 }
                        }
                        contentItem: Loader {
                            active: others.visible
                            sourceComponent: RecentDevicesOverlay { width: others.width }
                        }
                    }
                }

                Clickable {
                    objectName: "selectedRecentDeviceItemExpandButton"
                    x: row.width - 36
                    anchors.verticalCenter: parent.verticalCenter
                    visible: list.canExpand
                    eventName: row.eventName
                    focusPolicy: Qt.NoFocus
                    Accessible.ignored: true
                    onTapped: row.tapped()

                    LumoIcon {
                        objectName: "selectedRecentDeviceItemExpandIcon"
                        icon: others.visible ? "chevronUp" : "chevronDown"
                        size: 20
                        color: Theme.colors.onSurfaceVariant
                    }
                }
                HomeDazozevIconButton {
                    key: "selectedRecentDeviceItemDazozevButton"
                    recorded: false
                    target: place.device.name
                    anchors.right: parent.right
                    anchors.rightMargin: 8
                    anchors.verticalCenter: parent.verticalCenter
                    isLoading: place.device.uuid !== "" && place.device.uuid === connecting.loadingDeviceUuid
                    onPressed: connecting.startDazozeving(place.device.uuid)
                }
            }
        }
    }
}
