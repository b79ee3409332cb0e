import QtQuick
import Ostrane.Devices

// A device's name, or the field that changes it.
DeviceNameLabel {
    id: label

    property bool isEditing
    property bool opensByKey
    // Where the keyboard goes on after it has ended the editing.
    property Item keyPlace: label
    readonly property bool visualFocus: activeFocus && !isEditing

    signal opened()
    signal editingEnded()

    activeFocusOnTab: opensByKey && !isEditing
    Keys.onReturnPressed: event => event.isAutoRepeat || opened()
    Keys.onEnterPressed: event => event.isAutoRepeat || opened()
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
            item.finished.connect(() => label.keyPlace.forceActiveFocus(Qt.TabFocusReason))
            item.editingEnded.connect(label.editingEnded)
            item.edit(label.device)
        }
    }
}
