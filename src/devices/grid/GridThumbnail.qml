import QtQuick
import Ostrane.Devices
import Ostrane.LumoTheme
import Ostrane.Widgets

// The picture of a card, with the number of sessions on the device.
Item {
    id: thumbnail

    property deviceViewModel device
    property real zoom: 1
    property bool showDazozevingIndicator

    DevicePicture {
        anchors.fill: parent
        visible: !thumbnail.showDazozevingIndicator
        device: thumbnail.device
        drawingSize: Qt.size(thumbnail.height, thumbnail.height)
        drawingColor: Theme.alpha(Theme.colors.outlineVariant, 0x66)
    }

    Loader {
        anchors.centerIn: parent
        active: thumbnail.showDazozevingIndicator
        sourceComponent: CircularProgressIndicator { size: Math.round(36 * thumbnail.zoom); color: Theme.colors.primaryContainer }
    }

    Loader {
        anchors {
            right: parent.right
            bottom: parent.bottom
            margins: Math.round(6 * thumbnail.zoom)
        }
        active: thumbnail.device.sessionsText !== ""
        sourceComponent: Rectangle {
            implicitWidth: 2 * radius
            implicitHeight: 2 * radius
            radius: Math.round(12 * thumbnail.zoom)
            color: Theme.colors.primaryContainer

            LumoText {
                objectName: "activeSessions"
                anchors.centerIn: parent
                text: thumbnail.device.sessionsText
                textStyle: Theme.typography.labelSmall(Math.round(11 * thumbnail.zoom))
                color: Theme.colors.onPrimaryContainer
            }
        }
    }
}
