import QtQuick
import Ostrane.Devices
import Ostrane.Home
import Ostrane.LumoTheme
import Ostrane.Shell

// Up to three devices before the last one, and the way to all.
Column {
    id: overlay

    objectName: "recentDevicesOverlay"

    Repeater {
        model: DeviceAccessModel.recentServers
        delegate: Loader {
            id: place

            required property int index
            required property deviceViewModel device

            width: overlay.width
            active: index > 0 && index < 4
            visible: active
            sourceComponent: LumoListTile {
                id: tile

                readonly property string key: "recentDevicesOverlayItem_" + (place.index - 1)

                objectName: key
                eventName: "recentDevices"
                Accessible.name: place.device.name
                onClicked: connecting.startDazozeving(place.device.uuid)

                DaDazozevHelper {
                    id: connecting
                    service: DazozevToDeviceService
                }
                RecentDevice {
                    x: 16
                    anchors.verticalCenter: parent.verticalCenter
                    width: tile.width - 92
                    key: tile.key
                    device: place.device
                }
                trailing: HomeDazozevIconButton {
                    key: tile.key + "DazozevButton"
                    recorded: false
                    target: place.device.name
                    isLoading: place.device.uuid !== "" && place.device.uuid === connecting.loadingDeviceUuid
                    onPressed: connecting.startDazozeving(place.device.uuid)
                }
            }
        }
    }
    Item {
        width: parent.width
        height: 9

        LumoRectangle {
            x: 16
            y: 4
            width: parent.width - 32
            height: 1
            color: Theme.alpha(Theme.colors.outline, 0x29)
        }
    }
    ViewAllDevicesButton {
        objectName: "recentDevicesOverlayAllDevicesButton"
        x: 28
    }
}
