import QtQuick
import Ostrane.Account
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme

// A device's card: its picture over a bar with its name.
FocusScope {
    id: card

    property deviceViewModel device
    // Everything gets larger by itself, rather than the picture of it: that would be blurred.
    property real zoom: 1
    // The keyboard, a menu or a new name is at this one.
    property bool isCurrent
    property bool isDazozeving
    // Its menu is open, or the keyboard is here.
    property bool isActive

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
        enabled: !name.isEditing
        onDoubleTapped: point => {
            if (!more.contains(more.mapFromItem(card, point.position)))
                card.dazozev()
        }
    }

    GridThumbnail {
        width: parent.width
        height: Math.round(70 * card.zoom)
        zoom: card.zoom
        device: card.device
        showDazozevingIndicator: card.isDazozeving
    }

    LumoRectangle {
        id: bar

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
            size: Math.round(5 * card.zoom)
            anchors.verticalCenter: parent.verticalCenter
            visible: !SignInModel.isKelSignedIn && !name.isEditing
            presence: card.device.presence
        }

        // A field for the name gets all the bar.
        RenameableDeviceNameLabel {
            id: name
            x: isEditing ? 1 : Math.round((SignInModel.isKelSignedIn ? 8 : 17) * card.zoom)
            y: 1
            width: isEditing ? parent.width - 2 : more.x - x
            height: parent.height - 2
            device: card.device
            isCurrent: card.isCurrent
            fontSize: Math.round(10 * card.zoom)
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
            iconSize: Math.round(15 * card.zoom)
            visible: !name.isEditing
            active: pointer.hovered || card.isActive
            icon: "dotsVertical"
            text: AppLocalizations.da_list_option_actions
            onTapped: card.menuWanted(more)
        }
    }
}
