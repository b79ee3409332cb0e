import Ostrane.Account
import Ostrane.L10n
import Ostrane.Settings

// How this program looks, who is signed in, and where to find help.
SettingsView {
    title: AppLocalizations.application_settings_title
    type: SettingsType.Application
    repository: SettingsStores.outbound
    requests: OutboundSettingsModel
    hasAccount: !SignInModel.isKelSignedIn
}
