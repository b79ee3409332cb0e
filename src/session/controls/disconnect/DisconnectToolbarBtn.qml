import Ostrane.L10n
import Ostrane.Session

SessionButton {
    key: "toolbarDisconnectButtonKey"
    eventName: "disconnect"
    label: AppLocalizations.session_toolbar_disconnect
    svg: "icn_end_conn"
    layer: "DisconnectDialog.qml"
    isLayerShown: DisconnectDialogViewModel.isShown
    onTapped: DisconnectDialogViewModel.showDialog()
}
