import QtQuick
import Ostrane.CodeDazozev
import Ostrane.L10n
import Ostrane.Widgets

// Asks before there are no more codes for this computer, and stays until the host has answered.
ConfirmationDialog {
    id: dialog

    objectName: "disableOneTimeAccessDialog"
    title: AppLocalizations.disable_one_time_access_dialog_title
    subtitle: AppLocalizations.disable_one_time_access_dialog_body
    confirmText: AppLocalizations.disable_one_time_access_dialog_confirm
    closesOnConfirm: false
    isLoading: InboundOneTimeAccess.isBusy
    onConfirmed: InboundOneTimeAccess.setEnabled(false)

    Connections {
        target: InboundOneTimeAccess
        function onFinished() { dialog.accept() }
    }
}
