import QtQuick
import Ostrane.LumoTheme
import Ostrane.SignIn
import Ostrane.Widgets

// The account's picture. What can be done with the account opens below it.
LumoPressable {
    id: button

    objectName: "accountButton"

    implicitWidth: 32
    implicitHeight: 32
    accessibleRole: Accessible.ButtonMenu
    Accessible.name: avatar.Accessible.name
    onClicked: visualFocus ? panel.openByKey() : panel.openByPress()
    Keys.onDownPressed: panel.openByKey()

    contentItem: SignedInIcon {
        id: avatar
        objectName: "signedInIcon"
        radius: 6
        color: Theme.colors.primary
        initialsColor: Theme.colors.surface
        textStyle: Theme.typography.labelLarge(14)
    }

    background: LumoButtonBackground {
        radius: 6
        color: "transparent"
    }

    Loader {
        x: parent.width - width + 4
        y: -4
        active: AccountMenu.isMarked
        sourceComponent: LumoRectangle {
            objectName: "signedInWarningIcon"
            width: 16
            height: 16
            radius: 8
            color: Theme.colors.surfaceContainerLowest

            LumoIcon {
                icon: "alertCircle"
                size: 16
                color: Theme.colorExt.warning
            }
        }
    }

    HoverPanelOpener {
        id: panel
        panel: Qt.resolvedUrl("AccountPanel.qml")
    }
}
