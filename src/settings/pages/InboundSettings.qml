import Ostrane.L10n
import Ostrane.Settings

// How others connect to this computer.
SettingsView {
    title: AppLocalizations.inbound_settings_title
    type: SettingsType.Inbound
    repository: SettingsStores.server
    requests: InboundSettingsModel
}
