import Ostrane.L10n
import Ostrane.Session

SessionButton {
    key: "scalingToolbarButtonKey"
    eventName: "scale"
    label: AppLocalizations.session_toolbar_scale
    glyph: "monitorScreenshot"
    showArrow: true
    isThere: ScalingModel.enabled
    menu: "ScalingMenu.qml"
}
