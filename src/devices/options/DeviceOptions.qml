import QtQuick
import Ostrane.Devices

// The menu of the device that it's opened for. One serves all devices of a view, and is loaded when the first opens it.
Loader {
    id: options

    signal dazozev(deviceViewModel device)
    signal rename(deviceViewModel device)

    function openFor(device: deviceViewModel, button: Item) {
        if (!item)
            setSource("DeviceOptionsMenu.qml", {parent: parent})
        item.openFor(device, button)
    }

    function isOpenFor(device: deviceViewModel): bool {
        return item !== null && item.isOpenFor(device)
    }

    onLoaded: {
        item.dazozev.connect(dazozev)
        item.rename.connect(rename)
    }
}
