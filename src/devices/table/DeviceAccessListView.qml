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

    Component.onDestruction: pages.updateEditingDeviceUuid("")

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
            initialWidth: ListViewTableViewModel.widths[index] ?? 0
            minWidth: minimumWidth
            maxWidth: maximumWidth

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

        rows: listView.placeholder ? null : listView.pages.devices
        row: TableRow {
            id: row

            required property deviceViewModel device

            cellHeight: 30
            Accessible.name: device.name

            Component {
                id: nameCell
                RenameableDeviceNameLabel {
                    id: nameLabel
                    device: row.device
                    showOsIcon: true
                    opensByKey: true
                    focus: true
                    isEditing: row.device.uuid !== "" && row.device.uuid === listView.pages.editingDeviceUuid
                    onOpened: connecting.startDazozeving(row.device.uuid)
                    onEditingEnded: listView.pages.updateEditingDeviceUuid("")

                    TapHandler {
                        enabled: !nameLabel.isEditing
                        onDoubleTapped: Analytics.doubleTap(nameLabel, "devicesDazozev", "", () => nameLabel.opened())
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
                    // Never out of sight, however wide the other columns are.
                    overhang: Math.max(0, parent.x + parent.width - table.contentX - table.width)
                    color: table.color
                    active: row.isActive || menu.isOpenFor(row.device)
                    onDazozev: connecting.startDazozeving(row.device.uuid)
                    onMenuWanted: button => menu.openFor(row.device, button)
                }
            }

            Repeater {
                model: DeviceAccessListViewModel.columns

                Loader {
                    id: cell

                    required property int option
                    required property string name

                    objectName: "listDeviceItem_" + row.index + "_" + name
                    z: option === ListDisplayOptions.Actions ? 1 : 0
                    focus: option === ListDisplayOptions.Name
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
                active: row.device.uuid !== "" && row.device.uuid === connecting.loadingDeviceUuid
                sourceComponent: DazozevingIndicator { color: table.color }
            }
        }
    }

    DeviceDragging {
        id: dragging
        list: table.rowList
        enabled: listView.pages.editingDeviceUuid === ""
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
        onDazozev: device => connecting.startDazozeving(device.uuid)
        onRename: device => listView.pages.updateEditingDeviceUuid(device.uuid)
    }
}
