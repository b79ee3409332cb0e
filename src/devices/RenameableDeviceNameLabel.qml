import QtQuick
import Ostrane.Devices
import Ostrane.Shell

// A device's name, or the field that changes it. A double click, or the Enter key, connects to the device.
DeviceNameLabel {
    id: label

    property string analyticsEventName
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

    TapHandler {
        enabled: label.opensByKey && !label.isEditing
        onDoubleTapped: Analytics.doubleTap(label, label.analyticsEventName, "", () => label.opened())
    }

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
