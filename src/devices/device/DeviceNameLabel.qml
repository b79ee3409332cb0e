import QtQuick
import Ostrane.Devices
import Ostrane.LumoTheme
import Ostrane.Widgets

// A device's name behind the icon of its system.
Item {
    id: label

    property deviceViewModel device
    property int fontSize: 10
    property bool showOsIcon
    readonly property real textStart: showOsIcon ? 30 : 0

    implicitWidth: textStart + name.implicitWidth
    implicitHeight: 30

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
        id: name
        objectName: "name"
        x: label.textStart
        width: parent.width - x
        height: parent.height
        verticalAlignment: Text.AlignVCenter
        text: label.device.name
        textStyle: Theme.typography.bodySmall(label.fontSize)
    }
}
