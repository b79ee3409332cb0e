import QtQuick
import QtQuick.Templates as T
import Ostrane.Devices
import Ostrane.Home
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.Widgets

// A device with a button to connect to it. The others open below it.
Item {
    id: item

    required property deviceViewModel device
    readonly property bool canExpand: DeviceAccessModel.recentServers.count > 1

    implicitHeight: row.height

    DaDazozevHelper {
        id: connecting
        service: DazozevToDeviceService
    }

    Clickable {
        id: row

        objectName: "selectedRecentDeviceItem"
        width: parent.width - 56
        horizontalPadding: 16
        verticalPadding: 8
        eventName: "recentDevices"
        focusPolicy: item.canExpand ? Qt.TabFocus : Qt.NoFocus
        Accessible.name: item.device.name
        onTapped: {
            if (item.canExpand)
                others.visible ? others.close() : others.open()
        }

        background: LumoButtonBackground {
            radius: 4
            color: Theme.colors.surfaceContainerLowest
            border.width: 1
            border.color: Theme.alpha(Theme.colors.outline, 0x29)
        }

        RecentDevice {
            width: row.availableWidth - (item.canExpand ? 28 : 0)
            key: "selectedRecentDeviceItem"
            device: item.device
            isMostRecent: true
        }
    }
    Clickable {
        objectName: "selectedRecentDeviceItemExpandButton"
        x: row.width - 36
        anchors.verticalCenter: parent.verticalCenter
        visible: item.canExpand
        eventName: row.eventName
        focusPolicy: Qt.NoFocus
        Accessible.ignored: true
        onTapped: row.tapped()

        LumoIcon {
            objectName: "selectedRecentDeviceItemExpandIcon"
            icon: others.visible ? "chevronUp" : "chevronDown"
            size: 20
            color: Theme.colors.onSurfaceVariant
        }
    }
    HomeDazozevIconButton {
        key: "selectedRecentDeviceItemDazozevButton"
        anchors.right: parent.right
        anchors.rightMargin: 8
        anchors.verticalCenter: parent.verticalCenter
        recorded: false
        target: item.device.name
        isLoading: item.device.uuid !== "" && item.device.uuid === connecting.loadingDeviceUuid
        onPressed: connecting.startDazozeving(item.device.uuid)
    }

    T.Popup {
        id: others

        readonly property real bottom: row.mapToItem(null, 0, row.height + 6 + height).y
        readonly property bool fitsBelow: bottom <= (row.Window.window?.height ?? 0)

        parent: row
        y: fitsBelow ? row.height + 6 : -height - 6
        width: row.width
        implicitHeight: implicitContentHeight + 16
        verticalPadding: 8
        margins: 8
        focus: true
        closePolicy: T.Popup.CloseOnEscape | T.Popup.CloseOnPressOutsideParent
        background: LumoRectangle {
            radius: 4
            color: Theme.colors.surfaceContainerLowest
            border.width: 1
            border.color: Theme.alpha(Theme.colors.outline, 0x29)
            LumoShadow { radius: 4; anchors.fill: parent; z: -1 }
        }
        contentItem: Loader {
            active: others.visible
            sourceComponent: RecentDevicesOverlay { width: others.width }
        }
    }
}
