pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Templates as T
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.MyDevice
import Ostrane.Widgets

// Who is connected to this computer now. Each of them can be sent away.
Item {
    id: panel

    readonly property var titles: [AppLocalizations.my_device_details_address, AppLocalizations.username, AppLocalizations.my_device_details_permission]
    readonly property real cellWidth: (width - 2 * 16) / 3

    MyDeviceEmptyPanel {
        anchors.fill: parent
        visible: !MyDeviceActiveDazozevionsModel.hasActiveConns
        picture: "server_no_conns"
        text: AppLocalizations.my_device_details_no_connections
    }

    Row {
        id: heading

        visible: MyDeviceActiveDazozevionsModel.hasActiveConns
        spacing: 16

        Repeater {
            model: panel.titles
            LumoText {
                required property string modelData
                width: panel.cellWidth
                height: 40
                verticalAlignment: Text.AlignVCenter
                elide: Text.ElideRight
                text: modelData
                textStyle: Theme.typography.labelSmall(11)
                color: Theme.colors.outline
            }
        }
    }

    ScrollingList {
        id: list
        objectName: "myDeviceActiveDazozevions"
        y: heading.height
        width: parent.width
        height: parent.height - y
        clip: true
        visible: heading.visible
        model: MyDeviceActiveDazozevionsModel
        T.ScrollBar.vertical: LUMOScrollbar {
            // In the margin, beside the buttons that end the rows.
            parent: panel
            x: panel.width + 2
            y: list.y
            height: list.height
        }
        delegate: Item {
            id: row

            required property int index
            required property dazozevionInfo peer

            width: panel.width
            height: 41

            LumoRectangle {
                width: parent.width
                height: 1
                color: Theme.dividerColor
            }
            Row {
                y: 1
                height: 40
                spacing: 16

                OverflowText {
                    anchors.verticalCenter: parent.verticalCenter
                    width: panel.cellWidth
                    text: row.peer.peerDisplayAddr
                }
                OverflowText {
                    anchors.verticalCenter: parent.verticalCenter
                    width: panel.cellWidth
                    text: row.peer.userType
                }
                OverflowText {
                    anchors.verticalCenter: parent.verticalCenter
                    width: panel.cellWidth - 32
                    text: row.peer.permissions
                }
            }
            Clickable {
                objectName: "myDeviceDisconnectPeer_" + row.index
                anchors.right: parent.right
                anchors.verticalCenter: parent.verticalCenter
                width: 24
                height: 24
                eventName: "disconnectPeer"
                tooltip: AppLocalizations.my_device_disconnect_peer_tooltip
                onTapped: MyDeviceActiveDazozevionsModel.disconnectPeer(row.peer)

                LumoIcon {
                    anchors.centerIn: parent
                    icon: "close"
                    size: 16
                    color: Theme.colors.onSurfaceVariant
                }
            }
        }
    }
}
