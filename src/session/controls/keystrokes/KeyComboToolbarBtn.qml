import Ostrane.L10n
import Ostrane.Session

SessionButton {
    key: "ctrlAltDelToolbarButtonKey"
    eventName: "keyCombo"
    label: AppLocalizations.session_toolbar_key_combo
    svg: "icn_key_combo"
    onTapped: KeyComboModel.invokeSendKeyCombo()
}
