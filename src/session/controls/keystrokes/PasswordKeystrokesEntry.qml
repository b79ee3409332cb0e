import Ostrane.L10n
import Ostrane.Session

SessionButton {
    key: "menuSendPasswdKeystrokesKey"
    label: AppLocalizations.menu_send_passwd_keystrokes
    inMenu: true
    isThere: SendPasswordKeystrokesModel.enabled
    onTapped: SendPasswordKeystrokesModel.sendPasswordKeystrokes()
}
