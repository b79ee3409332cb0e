import Ostrane.L10n
import Ostrane.MyDevice
import Ostrane.Widgets

// Asks before whoever is connected to this computer is disconnected.
ConfirmationDialog {
    // The server may go off by itself meanwhile.
    readonly property bool isAsked: MyDeviceModel.asksToStop

    objectName: "myDeviceStopWarningDialog"
    title: AppLocalizations.my_device_stop_warning_title
    subtitle: AppLocalizations.my_device_stop_warning
    confirmText: AppLocalizations.btn_continue_and_disable
    onIsAskedChanged: if (!isAsked) close()
    onAccepted: MyDeviceModel.confirmStop(true)
    onRejected: MyDeviceModel.confirmStop(false)
}
