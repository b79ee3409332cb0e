import Ostrane.L10n
import Ostrane.Widgets

PageContent {
    title: AppLocalizations.inbound_settings_title
}
