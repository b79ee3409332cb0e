import QtQuick
import Ostrane.Account
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme

// A device's card: its picture over a bar with its name.
FocusScope {
    id: card

    property deviceViewModel device
    property bool isEditing
    property bool isDazozeving
    // Its menu is open.
    property bool isHeld

    signal dazozev()
    signal menuWanted(Item button)
    signal editingEnded()

    implicitWidth: 131
    implicitHeight: 106

    HoverHandler {
        id: pointer
        cursorShape: Qt.PointingHandCursor
    }

    TapHandler {
        enabled: !card.isEditing
        onDoubleTapped: card.dazozev()
    }

    GridThumbnail {
        width: parent.width
        height: 70
        device: card.device
        showDazozevingIndicator: card.isDazozeving
    }

    LumoRectangle {
        id: bar

        readonly property bool visualFocus: activeFocus

        objectName: "gridDeviceName"
        x: 8
        y: 75
        width: parent.width - 16
        height: 26
        radius: 4
        color: Theme.alpha(Theme.colors.primaryContainer, pointer.hovered ? 0x0F : 0)
        border.color: Theme.alpha(Theme.colors.outlineVariant, 0x3D)
        focus: true
        activeFocusOnTab: !card.isEditing
        Keys.onReturnPressed: card.dazozev()
        Keys.onEnterPressed: card.dazozev()
        Accessible.role: Accessible.ListItem
        Accessible.name: card.device.name

        PresenceDot {
            x: 6
            anchors.verticalCenter: parent.verticalCenter
            visible: !SignInModel.isKelSignedIn
            presence: card.device.presence
        }

        RenameableDeviceNameLabel {
            x: SignInModel.isKelSignedIn ? 8 : 17
            width: more.x - x
            height: parent.height
            device: card.device
            isEditing: card.isEditing
            onEditingEnded: card.editingEnded()
        }

        TrailingButton {
            id: more
            objectName: "menuButton"
            anchors.right: parent.right
            anchors.rightMargin: 4
            anchors.verticalCenter: parent.verticalCenter
            width: 18
            height: 18
            active: pointer.hovered || card.activeFocus || card.isHeld
            icon: "dotsVertical"
            text: AppLocalizations.da_list_option_actions
            onTapped: card.menuWanted(more)
        }
    }
}
