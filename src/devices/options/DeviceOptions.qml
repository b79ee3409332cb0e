import QtQuick
import Ostrane.Devices

// The menu of the device that it's opened for. One serves all devices of a view, and is loaded when the first opens it.
Loader {
    id: options

    required property DevicePages pages
    // Naming its type here would load it at once.
    readonly property var menu: item

    signal dazozev(deviceViewModel device)

    // Beside the button, in the row of the device.
    function openFor(device: deviceViewModel, row: Item, button: Item) {
        if (!item)
            setSource("DeviceOptionsMenu.qml", {view: parent, pages: pages})
        menu.openFor(device, row, button)
    }

    onLoaded: menu.dazozev.connect(dazozev)
}
