import QtQuick
import Ostrane.Devices
import Ostrane.Home

// The device that was connected to last, and on demand the few before it.
Column {
    id: list

    Repeater {
        model: DeviceAccessModel.recentServers
        delegate: Loader {
            id: place

            required property int index
            required property deviceViewModel device

            width: list.width
            active: index === 0
            visible: active
            sourceComponent: SelectedRecentDeviceItem { device: place.device }
        }
    }
}
