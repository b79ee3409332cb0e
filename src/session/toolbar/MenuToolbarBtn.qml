import Ostrane.L10n
import Ostrane.Session

SessionButton {
    key: "menuToolbarButtonKey"
    eventName: "menu"
    label: AppLocalizations.session_toolbar_menu
    glyph: "dotsVertical"
    menu: "ToolbarMenu.qml"
}
