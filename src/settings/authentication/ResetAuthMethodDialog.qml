import QtQuick
import Ostrane.L10n
import Ostrane.MyDevice
import Ostrane.Settings
import Ostrane.Widgets

// Asks before nobody can connect to this computer any more unless somebody here lets them in.
ConfirmationDialog {
    id: dialog

    readonly property bool isServerOn: MyDeviceModel.isOn

    objectName: "resetAuthMethodDialog"
    prefix: "thisDeviceResetAuthMethodDialog"
    title: AppLocalizations.reset_auth_method_dialog_title
    subtitle: AppLocalizations.reset_auth_method_dialog_body1 + "\n\n" + AppLocalizations.reset_auth_method_dialog_body2
    confirmText: AppLocalizations.disable_one_time_access_dialog_confirm
    closesOnConfirm: false
    isLoading: AuthMethodChoice.isDisabling
    onConfirmed: AuthMethodChoice.disable()
    onIsServerOnChanged: if (!isServerOn) reject()

    Connections {
        target: AuthMethodChoice

        function onDisabled(done: bool) {
            if (done)
                dialog.accept()
            else
                dialog.reject()
        }
    }
}
