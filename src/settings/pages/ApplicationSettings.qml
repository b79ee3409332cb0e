import Ostrane.L10n
import Ostrane.Widgets

PageContent {
    title: AppLocalizations.application_settings_title
}
