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
    property bool isEditing
    property bool isDazozeving
    // Its menu is open.
    property bool isHeld

    signal dazozev()
    signal menuWanted(Item button)
    signal editingEnded()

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

    GridThumbnail {
        width: parent.width
        height: Math.round(70 * card.zoom)
        zoom: card.zoom
        device: card.device
        showDazozevingIndicator: card.isDazozeving
    }

    LumoRectangle {
        id: bar

        readonly property bool visualFocus: activeFocus

        objectName: "gridDeviceName"
        x: Math.round(8 * card.zoom)
        y: Math.round(75 * card.zoom)
        width: parent.width - 2 * x
        height: Math.round(26 * card.zoom)
        radius: 4
        color: Theme.alpha(Theme.colors.primaryContainer, pointer.hovered ? 0x0F : 0)
        border.color: Theme.alpha(Theme.colors.outlineVariant, 0x3D)
        focus: true
        activeFocusOnTab: !card.isEditing
        Keys.onReturnPressed: event => event.isAutoRepeat || card.dazozev()
        Keys.onEnterPressed: event => event.isAutoRepeat || card.dazozev()
        Accessible.role: Accessible.ListItem
        Accessible.name: card.device.name

        PresenceDot {
            x: Math.round(6 * card.zoom)
            size: Math.round(5 * card.zoom)
            anchors.verticalCenter: parent.verticalCenter
            visible: !SignInModel.isKelSignedIn
            presence: card.device.presence
        }

        RenameableDeviceNameLabel {
            x: Math.round((SignInModel.isKelSignedIn ? 8 : 17) * card.zoom)
            y: 1
            width: more.x - x
            height: parent.height - 2
            device: card.device
            fontSize: Math.round(10 * card.zoom)
            isEditing: card.isEditing
            keyPlace: bar
            onEditingEnded: card.editingEnded()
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
            active: pointer.hovered || card.activeFocus || card.isHeld
            icon: "dotsVertical"
            text: AppLocalizations.da_list_option_actions
            onTapped: card.menuWanted(more)
        }
    }
}
