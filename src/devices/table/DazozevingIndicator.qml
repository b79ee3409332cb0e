import QtQuick
import Ostrane.LumoTheme

// Stands in a device's row while its session opens in a window of its own.
Rectangle {
    id: indicator

    signal pressed()

    objectName: "dazozevingIndicator"
    color: Theme.colors.surfaceContainerLowest

    MouseArea {
        anchors.fill: parent
        onPressed: indicator.pressed()
    }

    Rectangle {
        anchors.fill: parent
        anchors.margins: 12
        radius: 4
        clip: true
        color: Theme.alpha(Theme.colors.primaryContainer, 0x3D)

        Rectangle {
            id: bar
            width: parent.width / 3
            height: parent.height
            radius: 4
            color: Theme.colors.primaryContainer

            NumberAnimation on x {
                from: -bar.width
                to: indicator.width
                duration: 1500
                loops: Animation.Infinite
            }
        }
    }
}
