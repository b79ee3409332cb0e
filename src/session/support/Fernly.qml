import Ostrane.L10n
import Ostrane.Widgets

PageContent {
    title: AppLocalizations.fern_title
}
