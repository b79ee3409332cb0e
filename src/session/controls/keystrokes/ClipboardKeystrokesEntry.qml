import Ostrane.L10n
import Ostrane.Session

SessionButton {
    key: "menuSendClipboardKeystrokesKey"
    label: AppLocalizations.menu_send_clipboard_keystrokes
    inMenu: true
    isThere: SendClipboardKeystrokesModel.enabled
    onTapped: SendClipboardKeystrokesModel.sendClipboardKeystrokes()
}
