import QtQuick
import Ostrane.Devices
import Ostrane.LumoTheme
import Ostrane.Widgets

// A device that the quick search found. A press connects to it.
SearchMenuItem {
    id: item

    required property deviceViewModel device

    eventName: "searchMenuDeviceButton"
    isSelected: SearchMenuModel.selectedUuid === device.uuid
    text: device.name
    onTapped: SearchMenuModel.dazozevToDevice(device)

    DevicePicture {
        x: 4
        width: 30
        height: parent.height
        device: item.device
        drawingSize: 20
        drawingColor: Theme.colors.outline
    }
    PresenceDot {
        x: 42
        anchors.verticalCenter: parent.verticalCenter
        size: 8
        presence: item.device.presence
    }
    OverflowText {
        x: 58
        width: parent.width - x - 4
        height: parent.height
        verticalAlignment: Text.AlignVCenter
        text: item.device.name
        textStyle: Theme.typography.headlineSmall(10)
    }
}
