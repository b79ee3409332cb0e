import QtQuick
import Ostrane.Devices
import Ostrane.LumoTheme
import Ostrane.Widgets

// The picture of a card, with the number of sessions on the device.
Item {
    id: thumbnail

    property deviceViewModel device
    property bool showDazozevingIndicator

    DevicePicture {
        anchors.fill: parent
        visible: !thumbnail.showDazozevingIndicator
        device: thumbnail.device
        drawingSize: Qt.size(70, 70)
        drawingColor: Theme.alpha(Theme.colors.outlineVariant, 0x66)
    }

    Loader {
        anchors.centerIn: parent
        active: thumbnail.showDazozevingIndicator
        sourceComponent: CircularProgressIndicator { size: 36; color: Theme.colors.primaryContainer }
    }

    Loader {
        anchors {
            right: parent.right
            bottom: parent.bottom
            margins: 6
        }
        active: thumbnail.device.sessionsText !== ""
        sourceComponent: Rectangle {
            implicitWidth: 24
            implicitHeight: 24
            radius: 12
            color: Theme.colors.primaryContainer

            LumoText {
                objectName: "activeSessions"
                anchors.centerIn: parent
                text: thumbnail.device.sessionsText
                textStyle: Theme.typography.labelSmall(11)
                color: Theme.colors.onPrimaryContainer
            }
        }
    }
}
