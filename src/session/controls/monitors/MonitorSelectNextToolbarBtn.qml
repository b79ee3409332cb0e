import Ostrane.L10n
import Ostrane.Session

SessionButton {
    key: "monitorSelectNextToolbarButtonKey"
    eventName: "monitorSelectNext"
    label: AppLocalizations.session_toolbar_next_monitor
    glyph: "monitorArrowDownVariant"
    isThere: MonitorSelectModel.hasNextMonitor
    onTapped: MonitorSelectModel.selectNextMonitor()
}
