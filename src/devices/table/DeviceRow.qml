import QtQuick
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// A device's row of the table.
TableRow {
    id: row

    required property deviceViewModel device
    // Its name is being changed.
    property bool isEditing
    property bool isDazozeving

    signal dazozev()
    signal nameDoubleTapped(Item name)
    signal menuWanted(Item button)
    signal editingFinished()

    cellHeight: 30
    Accessible.name: device.name

    Repeater {
        model: DeviceAccessListViewModel.columns

        Loader {
            id: cell

            required property int option
            required property string name

            objectName: "listDeviceItem_" + row.index + "_" + name
            sourceComponent: option === ListDisplayOptions.Name ? deviceName
                             : option === ListDisplayOptions.OnlineStatus ? presence
                             : option === ListDisplayOptions.Actions ? buttons : plainText

            Component {
                id: plainText
                OverflowText {
                    leftPadding: 8
                    verticalAlignment: Text.AlignVCenter
                    text: DeviceAccessListViewModel.cellText(row.device, cell.option)
                    textStyle: Theme.typography.bodySmall(10)
                }
            }
        }
    }

    Component {
        id: deviceName
        DeviceNameLabel {
            id: label
            device: row.device
            showOsIcon: true
            isEditing: row.isEditing
            onEditingFinished: row.editingFinished()

            TapHandler {
                enabled: !row.isEditing
                onDoubleTapped: row.nameDoubleTapped(label)
            }
        }
    }

    Component {
        id: presence
        PresenceLabel { presence: row.device.presence }
    }

    Component {
        id: buttons
        Item {
            Row {
                anchors.right: parent.right
                anchors.rightMargin: 20
                anchors.verticalCenter: parent.verticalCenter
                spacing: 8

                TrailingButton {
                    objectName: "dazozev"
                    icon.name: "lanConnect"
                    text: AppLocalizations.da_device_options_dazozev
                    highlighted: true
                    onTapped: row.dazozev()
                }
                TrailingButton {
                    id: more
                    objectName: "menuButton"
                    recorded: false
                    icon.name: "dotsHorizontal"
                    text: AppLocalizations.da_list_option_actions
                    highlighted: true
                    onTapped: row.menuWanted(more)
                }
            }
        }
    }

    Loader {
        parent: row
        anchors.fill: parent
        active: row.isDazozeving
        sourceComponent: DazozevingIndicator { onPressed: row.dazozev() }
    }
}
