import QtQuick
import QtQuick.Templates as T
import Ostrane.Devices
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.Widgets

// The devices as cards: all of them, or one page.
Item {
    id: view

    readonly property real zoom: DeviceAccessGridViewModel.zoomLevel
    readonly property DevicePages pages: DeviceAccessGridViewModel.pages

    Component.onDestruction: pages.updateEditingDeviceUuid("")

    DaDazozevHelper {
        id: connecting
        service: DazozevToDeviceService
    }

    ScrollingGrid {
        id: grid

        anchors.fill: parent
        topMargin: 25
        bottomMargin: DeviceAccessGridViewModel.isScrollable ? 8 : 0
        // Between pixels, pictures would leave traces of themselves when they go.
        cellWidth: Math.floor(width / Math.max(1, Math.floor(width / (131 * view.zoom))))
        cellHeight: Math.round(126 * view.zoom)
        reuseItems: true
        T.ScrollBar.vertical: LUMOScrollbar {
            // In the margin, for the cards need all the width.
            parent: view
            x: view.width
            height: view.height
        }
        model: view.pages.devices

        delegate: FocusScope {
            id: cell

            required property int index
            required property deviceViewModel device

            width: grid.cellWidth
            height: 106 * view.zoom
            objectName: "gridDeviceItem_" + index
            // Once by the Tab key, further by the arrow keys.
            onActiveFocusChanged: {
                if (!activeFocus)
                    return
                grid.currentIndex = index
                grid.positionViewAtIndex(index, GridView.Contain)
            }

            GridDeviceLayout {
                focus: true
                anchors.horizontalCenter: parent.horizontalCenter
                zoom: view.zoom
                device: cell.device
                isEditing: device.uuid !== "" && device.uuid === view.pages.editingDeviceUuid
                isDazozeving: device.uuid !== "" && device.uuid === connecting.loadingDeviceUuid
                isHeld: menu.isOpenFor(cell.device)
                onDazozev: connecting.startDazozeving(cell.device.uuid)
                onMenuWanted: button => menu.openFor(cell.device, button)
                onEditingEnded: view.pages.updateEditingDeviceUuid("")
            }
        }
    }

    DeviceDragging {
        id: dragging
        list: grid
        enabled: view.pages.editingDeviceUuid === ""
        picture: CustomDecoration {
            withShadow: true
            width: card.width
            height: card.height + 12

            GridDeviceLayout {
                id: card
                y: 12
                zoom: view.zoom
                device: dragging.device
            }
        }
    }

    DeviceOptions {
        id: menu
        onDazozev: device => connecting.startDazozeving(device.uuid)
        onRename: device => view.pages.updateEditingDeviceUuid(device.uuid)
    }
}
