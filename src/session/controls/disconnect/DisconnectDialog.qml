import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Widgets

// Asks before a session is ended.
LumoDialog {
    objectName: "disconnectDialogKey"
    visible: DisconnectDialogViewModel.isShown
    implicitWidth: Math.min(340, parent.width)
    implicitHeight: 170
    padding: 16
    onClosed: DisconnectDialogViewModel.hideDialog()

    background: LumoDialogBackground {
        radius: 4
        color: Theme.colors.surfaceContainerLowest
    }

    contentItem: Item {
        LumoText {
            id: title
            width: parent.width
            horizontalAlignment: Text.AlignHCenter
            text: AppLocalizations.disconn_dlg_title
            textStyle: Theme.typography.labelLarge(16)
        }

        LumoText {
            anchors.top: title.bottom
            anchors.bottom: terminate.top
            width: parent.width
            horizontalAlignment: Text.AlignHCenter
            verticalAlignment: Text.AlignVCenter
            wrapMode: Text.Wrap
            text: AppLocalizations.disconn_dlg_message
            textStyle: Theme.typography.bodySmall()
        }

        AppButton {
            id: cancel
            objectName: "cancelTerminateSessionButton"
            anchors.bottom: parent.bottom
            transformOrigin: Item.BottomLeft
            scale: Math.min(1, (parent.width - terminate.width - 8) / width)
            eventName: "cancelTerminateSession"
            text: AppLocalizations.btn_cancel
            textStyle: Theme.typography.labelLarge(10)
            foregroundColor: Theme.colors.onSurface
            backgroundColor: Theme.colors.outlineVariant
            onTapped: DisconnectDialogViewModel.hideDialog()
        }
        AppButton {
            id: terminate
            objectName: "terminateSessionButton"
            anchors.bottom: parent.bottom
            anchors.right: parent.right
            width: Math.max(implicitWidth, (parent.width - cancel.width) * 2 / 3)
            eventName: "terminateSession"
            text: AppLocalizations.disconn_dlg_terminate
            textStyle: Theme.typography.labelLarge(10)
            foregroundColor: Theme.colors.onError
            backgroundColor: Theme.colors.error
            onTapped: DisconnectDialogViewModel.terminate()
        }
    }
}
