import QtQuick
import Ostrane.Devices

// A device's name, or the field that changes it.
DeviceNameLabel {
    id: label

    // There may be other labels of the device: its view keeps old rows for later, and the host may list it twice.
    required property bool isCurrent
    readonly property bool isEditing: isCurrent && device.uuid !== "" && device.uuid === DeviceAccessModel.renamedUuid

    // By key. The keyboard has nowhere to go on.
    signal editingFinished()

    Accessible.role: Accessible.StaticText
    Accessible.name: device.name

    Loader {
        x: label.textStart
        width: parent.width - x
        height: parent.height
        active: label.isEditing
        source: "ServerNameTextField.qml"
        onLoaded: {
            item.fontSize = Qt.binding(() => label.fontSize)
            item.finished.connect(label.editingFinished)
            item.edit(label.device)
        }
    }
}
