import QtQuick
import QtQuick.Templates as T
import Ostrane.Account
import Ostrane.Devices
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.Widgets

// The devices as cards: all of them, or one page.
Item {
    id: view

    readonly property real zoom: DeviceAccessGridViewModel.cardZoom
    readonly property DevicePages pages: DeviceAccessGridViewModel.pages

    DaDazozevHelper {
        id: connecting
        service: DazozevToDeviceService
    }

    ScrollingGrid {
        id: grid

        anchors.fill: parent
        topMargin: 25
        // A page fits without the gap below its last row.
        bottomMargin: DeviceAccessGridViewModel.isScrollable ? 8 : -Math.floor(20 * view.zoom)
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

        // The view gives its current item the focus, and what has it within keeps it.
        delegate: FocusScope {
            id: cell

            required property int index
            required property deviceViewModel device

            width: grid.cellWidth
            height: 106 * view.zoom
            objectName: "gridDeviceItem_" + index
            GridDeviceLayout {
                focus: true
                anchors.horizontalCenter: parent.horizontalCenter
                zoom: view.zoom
                device: cell.device
                showPresence: !SignInModel.isKelSignedIn
                isEditing: grid.currentItem === cell && device.uuid !== "" && device.uuid === DeviceAccessModel.renaming.uuid
                isDazozeving: device.uuid !== "" && device.uuid === connecting.loadingDeviceUuid
                onDazozev: connecting.startDazozeving(cell.device.uuid)
                onMenuWanted: button => menu.openFor(cell.device, cell, button)
                onEditingFinished: keys.forceActiveFocus(Qt.TabFocusReason)
            }
        }
    }

    DeviceKeys {
        id: keys
        anchors.fill: parent
        pages: view.pages
        list: grid
        columns: Math.max(1, Math.floor(grid.width / grid.cellWidth))
        onOpened: device => connecting.startDazozeving(device.uuid)
        onMenuWanted: (device, row) => menu.openFor(device, row, row)
    }

    DeviceDragging {
        id: dragging
        list: grid
        enabled: DeviceAccessModel.renaming.uuid === ""
        picture: CustomDecoration {
            withShadow: true
            width: card.width
            height: card.height + 12

            GridDeviceLayout {
                id: card
                y: 12
                zoom: view.zoom
                showPresence: !SignInModel.isKelSignedIn
                device: dragging.device
            }
        }
    }

    DeviceOptions {
        id: menu
        pages: view.pages
        onDazozev: device => connecting.startDazozeving(device.uuid)
    }
}
