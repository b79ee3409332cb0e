import QtQuick
import Ostrane.Devices
import Ostrane.LumoTheme
import Ostrane.Widgets

// The title of a column. A press sorts the devices by it, the next one the other way round.
Clickable {
    id: control

    required property int option

    recorded: false
    Accessible.name: text
    onTapped: DeviceAccessModel.toggleSort(option)

    Item {
        anchors.fill: parent

        OverflowText {
            id: title
            x: 8
            width: Math.min(implicitWidth, parent.width - 26)
            height: parent.height
            verticalAlignment: Text.AlignVCenter
            text: control.text
            textStyle: Theme.typography.titleMedium(10)
        }

        LumoIcon {
            // A title that is cut gets what the gap has.
            x: Math.min(title.x + title.width + 8, parent.width - 14)
            anchors.verticalCenter: parent.verticalCenter
            icon: "swapVertical"
            size: 10
            color: Theme.colors.outline
        }
    }
}
