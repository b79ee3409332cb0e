import Ostrane.L10n
import Ostrane.Session

SessionButton {
    key: "rebootToolbarButtonKey"
    eventName: "reboot"
    label: AppLocalizations.session_toolbar_reboot
    svg: "icn_reboot"
    isThere: RebootModel.enabled
    onTapped: RebootModel.requestReboot()
}
