import QtQuick
import Ostrane.Devices

// The menu of the device that it's opened for. One serves all devices of a view, and is loaded when the first opens it.
Loader {
    // Naming its type here would load it at once.
    readonly property var menu: item

    signal dazozev(deviceViewModel device)
    signal rename(deviceViewModel device)

    function openFor(device: deviceViewModel, button: Item) {
        if (!item)
            setSource("DeviceOptionsMenu.qml", {parent: parent})
        menu.openFor(device, button)
    }

    function isOpenFor(device: deviceViewModel): bool {
        return menu !== null && menu.isOpenFor(device)
    }

    onLoaded: {
        menu.dazozev.connect(dazozev)
        menu.rename.connect(rename)
    }
}
