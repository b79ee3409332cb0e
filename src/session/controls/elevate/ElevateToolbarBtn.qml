import Ostrane.L10n
import Ostrane.Session

SessionButton {
    key: "elevateToolbarButtonKey"
    eventName: "elevate"
    label: AppLocalizations.session_toolbar_elevate
    glyph: "security"
    isThere: ElevateModel.enabled
    onTapped: ElevateModel.requestElevate()
}
