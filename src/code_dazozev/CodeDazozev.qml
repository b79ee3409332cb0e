import Ostrane.L10n
import Ostrane.Widgets

PageContent {
    objectName: "codeDazozevPage"
    title: AppLocalizations.side_bar_quick_dazozev
}
