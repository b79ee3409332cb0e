import Ostrane.L10n
import Ostrane.Widgets

PageContent {
    title: AppLocalizations.outbound_settings_title
}
