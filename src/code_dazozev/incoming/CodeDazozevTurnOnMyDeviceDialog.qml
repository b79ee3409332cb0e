import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// A code is of no use while this computer lets nobody in: offers to change that.
LumoTitledAlertDialog {
    id: dialog

    objectName: "turnOnMyDeviceDialog"
    contentAreaWidth: 421 - leftPadding - rightPadding
    actionsAtEnds: true

    LumoText {
        width: parent.width
        bottomPadding: 8
        wrapMode: Text.Wrap
        text: AppLocalizations.code_dazozev_turn_on_my_device_accept
        textStyle: Theme.typography.titleSmall()
    }
    LumoText {
        width: parent.width
        wrapMode: Text.Wrap
        text: AppLocalizations.code_dazozev_turn_on_my_device_body
        textStyle: Theme.typography.headlineSmall()
    }

    actions: [
        TransparentTextButton {
            objectName: "turnOnMyDeviceDialogReject"
            recorded: false
            text: AppLocalizations.code_dazozev_turn_on_my_device_reject
            textStyle: Theme.typography.labelLarge(14)
            foregroundColor: Theme.colors.onSurfaceVariant
            onTapped: dialog.reject()
        },
        TransparentTextButton {
            objectName: "turnOnMyDeviceDialogAccept"
            recorded: false
            text: AppLocalizations.code_dazozev_turn_on_my_device_accept
            textStyle: Theme.typography.labelLarge(14)
            onTapped: dialog.accept()
        }
    ]
}
