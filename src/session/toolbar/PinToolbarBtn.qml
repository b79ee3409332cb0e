import Ostrane.L10n
import Ostrane.Session

// Gives the toolbar a place of its own above the desktop, or lets it float.
SessionButton {
    key: "pinToolbarButtonKey"
    label: DesktopPageModel.pinned ? AppLocalizations.session_toolbar_unpin : AppLocalizations.session_toolbar_pin
    glyph: DesktopPageModel.pinned ? "pinOff" : "pin"
    onTapped: DesktopPageModel.savePinnedToolbarValue(!DesktopPageModel.pinned)
}
