import Ostrane.L10n
import Ostrane.Settings

// How this computer connects to others.
SettingsView {
    title: AppLocalizations.outbound_settings_title
    type: SettingsType.Outbound
    repository: SettingsStores.outbound
    requests: OutboundSettingsModel
}
