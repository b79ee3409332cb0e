import Ostrane.L10n
import Ostrane.Widgets

PageContent {
    title: AppLocalizations.my_device_title
}
