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
        row: TableRow {
            id: row

            required property deviceViewModel device
            readonly property bool isConnecting: connecting.loadingDeviceUuids.includes(device.uuid)

            // The model stays: without one, the rows would show what they had before when they come back.
            visible: !listView.placeholder
            cellHeight: 30
            Accessible.name: device.name

            Component {
                id: nameCell
                RenameableDeviceNameLabel {
                    id: nameLabel
                    device: row.device
                    isCurrent: table.rowList.currentItem === row
                    showOsIcon: true
                    onEditingFinished: keys.forceActiveFocus(Qt.TabFocusReason)

                    TapHandler {
                        enabled: !nameLabel.isEditing
                        onDoubleTapped: Analytics.doubleTap(nameLabel, "devicesDazozev", "", () => connecting.startDazozeving(row.device.uuid))
                    }
                }
            }
            Component {
                id: presenceCell
                PresenceLabel { presence: row.device.presence }
            }
            Component {
                id: actionsCell
                TrailingButtonsLayout {
                    active: row.isActive || menu.isOpenFor(row.device)
                    onDazozev: connecting.startDazozeving(row.device.uuid)
                    onMenuWanted: button => menu.openFor(row.device, row, button)
                }
            }

            Repeater {
                model: DeviceAccessListViewModel.columns

                Loader {
                    id: cell

                    required property int option
                    required property string name

                    objectName: "listDeviceItem_" + row.index + "_" + name
                    sourceComponent: option === ListDisplayOptions.Name ? nameCell
                                     : option === ListDisplayOptions.OnlineStatus ? presenceCell
                                     : option === ListDisplayOptions.Actions ? actionsCell : textCell

                    Component {
                        id: textCell
                        OverflowText {
                            leftPadding: 8
                            verticalAlignment: Text.AlignVCenter
                            text: DeviceAccessListViewModel.cellText(row.device, cell.option)
                            textStyle: Theme.typography.bodySmall(10)
                        }
                    }
                }
            }

            Loader {
                parent: row
                anchors.fill: parent
                active: row.isConnecting
                sourceComponent: DazozevingIndicator {
                    color: table.color
                    onPressed: connecting.startDazozeving(row.device.uuid)
                }
            }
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
        enabled: DeviceAccessModel.renamedUuid === ""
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
