import QtQuick
import Ostrane.Devices
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.Widgets

// The devices as a table: one page of them, or a placeholder below the titles.
Item {
    id: listView

    readonly property DevicePages pages: DeviceAccessListViewModel.pages
    property Component placeholder

    DaDazozevHelper {
        id: connecting
        service: DazozevToDeviceService
    }

    ResizableTable {
        id: table

        anchors.fill: parent
        columns: DeviceAccessListViewModel.columns
        onInitialWidthsWanted: ListViewTableViewModel.fit(DeviceAccessListViewModel.columns, availableWidth)
        onColumnWidthsReported: widths => ListViewTableViewModel.updateInitialColumnWidths(widths)
        onIsScrollableChanged: DeviceAccessListViewModel.updateIsScrollable(isScrollable)
        Component.onCompleted: DeviceAccessListViewModel.updateIsScrollable(isScrollable)

        column: ColumnWidget {
            id: column

            required property int option
            required property string name
            required property string title
            required property real minimumWidth
            required property real maximumWidth

            implicitHeight: 30
            initialWidth: Math.max(minimumWidth, ListViewTableViewModel.widths[index] ?? 0)
            // Where room is short the buttons have just what they need.
            minWidth: pinned ? 84 : minimumWidth
            maxWidth: maximumWidth
            pinned: option === ListDisplayOptions.Actions

            Loader {
                anchors.fill: parent
                active: column.option !== ListDisplayOptions.Actions
                sourceComponent: ListSectionTitles {
                    objectName: "listSectionTitle_" + column.name
                    option: column.option
                    text: column.title
                }
            }
        }

        rows: listView.pages.devices
        row: DeviceRow {
            id: row

            // The model stays: without one, the rows would show what they had before when they come back.
            visible: !listView.placeholder
            isEditing: table.rowList.currentItem === row && device.uuid !== "" && device.uuid === DeviceAccessModel.renaming.uuid
            isDazozeving: device.uuid !== "" && device.uuid === connecting.loadingDeviceUuid
            onDazozev: connecting.startDazozeving(device.uuid)
            onNameDoubleTapped: name => Analytics.doubleTap(name, "devicesDazozev", "", () => connecting.startDazozeving(device.uuid))
            onMenuWanted: button => menu.openFor(device, row, button)
            onEditingFinished: keys.forceActiveFocus(Qt.TabFocusReason)
        }
    }

    DeviceKeys {
        id: keys
        anchors.fill: parent
        pages: listView.pages
        list: table.rowList
        enabled: !listView.placeholder
        onOpened: device => connecting.startDazozeving(device.uuid)
        onMenuWanted: (device, row) => menu.openFor(device, row, row)
    }

    DeviceDragging {
        id: dragging
        list: table.rowList
        enabled: DeviceAccessModel.renaming.uuid === ""
        picture: CustomDecoration {
            width: 150
            height: 30

            DeviceNameLabel {
                anchors.fill: parent
                device: dragging.device
                showOsIcon: true
            }
        }
    }

    Loader {
        anchors.fill: parent
        anchors.topMargin: 31
        sourceComponent: listView.placeholder
    }

    DeviceOptions {
        id: menu
        pages: listView.pages
        onDazozev: device => connecting.startDazozeving(device.uuid)
    }
}
