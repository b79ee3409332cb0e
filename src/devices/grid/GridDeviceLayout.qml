import QtQuick
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// A device's card: its picture over a bar with its name.
FocusScope {
    id: card

    property deviceViewModel device
    // Everything gets larger by itself, rather than the picture of it: that would be blurred.
    property real zoom: 1
    property bool showPresence: true
    // Its name is being changed.
    property bool isEditing
    property bool isDazozeving

    signal dazozev()
    signal menuWanted(Item button)
    signal editingFinished()

    implicitWidth: Math.round(131 * zoom)
    implicitHeight: Math.round(106 * zoom)

    HoverHandler {
        id: pointer
        cursorShape: Qt.PointingHandCursor
    }

    TapHandler {
        enabled: !card.isEditing
        onDoubleTapped: point => {
            if (!more.contains(more.mapFromItem(card, point.position)))
                card.dazozev()
        }
    }

    DevicePicture {
        id: picture
        width: parent.width
        height: Math.round(70 * card.zoom)
        visible: !card.isDazozeving
        device: card.device
        drawingSize: height
        drawingColor: Theme.alpha(Theme.colors.outlineVariant, 0x66)
    }
    Loader {
        anchors.centerIn: picture
        active: card.isDazozeving
        sourceComponent: CircularProgressIndicator { size: Math.round(36 * card.zoom); color: Theme.colors.primaryContainer }
    }
    // Few have any.
    Loader {
        anchors.right: picture.right
        anchors.bottom: picture.bottom
        anchors.margins: Math.round(6 * card.zoom)
        active: card.device.sessionsText !== ""
        sourceComponent: Rectangle {
            implicitWidth: 2 * radius
            implicitHeight: 2 * radius
            radius: Math.round(12 * card.zoom)
            color: Theme.colors.primaryContainer

            LumoText {
                objectName: "activeSessions"
                anchors.centerIn: parent
                text: card.device.sessionsText
                textStyle: Theme.typography.labelSmall(Math.round(11 * card.zoom))
                color: Theme.colors.onPrimaryContainer
            }
        }
    }

    LumoRectangle {
        objectName: "gridDeviceName"
        x: Math.round(8 * card.zoom)
        y: Math.round(75 * card.zoom)
        width: parent.width - 2 * x
        height: Math.round(26 * card.zoom)
        radius: 4
        color: Theme.alpha(Theme.colors.primaryContainer, pointer.hovered ? 0x0F : 0)
        border.color: Theme.alpha(Theme.colors.outlineVariant, 0x3D)
        Accessible.role: Accessible.ListItem
        Accessible.name: card.device.name

        PresenceDot {
            x: Math.round(6 * card.zoom)
            anchors.verticalCenter: parent.verticalCenter
            visible: card.showPresence && !card.isEditing
            size: Math.round(5 * card.zoom)
            presence: card.device.presence
        }

        // A field for the name gets all the bar.
        DeviceNameLabel {
            x: card.isEditing ? 1 : Math.round((card.showPresence ? 17 : 8) * card.zoom)
            y: 1
            width: card.isEditing ? parent.width - 2 : more.x - x
            height: parent.height - 2
            device: card.device
            fontSize: Math.round(10 * card.zoom)
            isEditing: card.isEditing
            onEditingFinished: card.editingFinished()
        }

        TrailingButton {
            id: more
            objectName: "menuButton"
            anchors.right: parent.right
            anchors.rightMargin: 4
            anchors.verticalCenter: parent.verticalCenter
            width: Math.round(18 * card.zoom)
            height: width
            visible: !card.isEditing
            icon.name: "dotsVertical"
            iconSize: Math.round(15 * card.zoom)
            text: AppLocalizations.da_list_option_actions
            onTapped: card.menuWanted(more)
        }
    }
}
