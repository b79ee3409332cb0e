import Ostrane.L10n
import Ostrane.Session

SessionButton {
    key: "monitorSelectToolbarButtonKey"
    eventName: "monitorSelect"
    label: AppLocalizations.session_toolbar_monitor
    glyph: "monitorMultiple"
    isThere: MonitorSelectModel.allowMonitorSelection
    layer: "MonitorSelect.qml"
    isLayerShown: MonitorSelectModel.isChooserShown
    onTapped: MonitorSelectModel.showChooser()
}
