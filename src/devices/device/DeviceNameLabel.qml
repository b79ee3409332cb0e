import QtQuick
import Ostrane.Devices
import Ostrane.LumoTheme
import Ostrane.Widgets

// A device's name behind the icon of its system, or the field that changes it.
Item {
    id: label

    property deviceViewModel device
    property int fontSize: 10
    property bool showOsIcon
    // One label at a time, though others may show the same device: its view keeps old rows for later, and the host may list
    // it twice.
    property bool isEditing
    readonly property real textStart: showOsIcon ? 30 : 0

    // By key. The keyboard has nowhere to go on.
    signal editingFinished()

    Accessible.role: Accessible.StaticText
    Accessible.name: device.name

    Loader {
        x: 8
        anchors.verticalCenter: parent.verticalCenter
        active: label.showOsIcon
        sourceComponent: LumoIcon {
            icon: label.device.osIcon
            size: 14
            color: Theme.alpha(Theme.colors.outline, 0xB3)
        }
    }

    OverflowText {
        objectName: "name"
        x: label.textStart
        width: parent.width - x
        height: parent.height
        verticalAlignment: Text.AlignVCenter
        text: label.device.name
        textStyle: Theme.typography.bodySmall(label.fontSize)
    }

    Loader {
        x: label.textStart
        width: parent.width - x
        height: parent.height
        active: label.isEditing
        sourceComponent: ServerNameTextField {
            device: label.device
            fontSize: label.fontSize
            onFinished: label.editingFinished()
        }
    }
}
