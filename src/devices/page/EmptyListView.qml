import QtQuick
import Ostrane.Devices
import Ostrane.LumoTheme
import Ostrane.Widgets

// Says why there are no devices, and what can be done about it.
CenteredScrollView {
    id: view

    Column {
        width: Math.min(view.width, 480)
        spacing: 16

        LumoPicture {
            anchors.horizontalCenter: parent.horizontalCenter
            name: "da_no_devices"
            pictureHeight: 90
        }

        component Line: LumoText {
            width: parent.width
            visible: text !== ""
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
            textStyle: Theme.typography.labelSmall(11)
            color: Theme.colors.outline
        }

        Line {
            objectName: "emptyListSubtitle"
            text: DeviceAccessPageModel.emptySubtitle
        }
        Line {
            objectName: "emptyListInstruction"
            text: DeviceAccessPageModel.emptyInstruction
        }
        Loader {
            anchors.horizontalCenter: parent.horizontalCenter
            visible: active
            active: DeviceAccessPageModel.offerAddDevice
            sourceComponent: AddDeviceButton { objectName: "emptyListAddDeviceButton" }
        }
    }
}
