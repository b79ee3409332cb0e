import Ostrane.L10n
import Ostrane.Session

SessionButton {
    key: "elevateToolbarButtonKey"
    eventName: "elevate"
    label: AppLocalizations.session_toolbar_elevate
    glyph: "security"
    isThere: ElevateModel.enabled
    layer: "ElevationDialog.qml"
    isLayerShown: ElevationModel.isShown
    onTapped: ElevateModel.requestElevate()
}
