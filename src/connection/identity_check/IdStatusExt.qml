import QtQuick
import Ostrane.Connection
import Ostrane.L10n
import Ostrane.LumoTheme

// How the outcomes of an identity check are told: texts in the order of `IdStatus`, icons and colours in that of its
// levels.
QtObject {
    readonly property var titles: [
        "",
        AppLocalizations.security_dialog_banner_idNew_title,
        AppLocalizations.security_dialog_banner_idMatchesAnotherServer_title,
        AppLocalizations.security_dialog_banner_idChanged_title,
        AppLocalizations.security_dialog_banner_idChanged_title,
        AppLocalizations.security_dialog_banner_idPreshared_title,
        AppLocalizations.security_dialog_banner_idArd_title
    ]
    readonly property var infos: [
        "",
        AppLocalizations.security_dialog_banner_idNew_subtitle,
        AppLocalizations.security_dialog_banner_idMatchesAnotherServer_subtitle,
        AppLocalizations.security_dialog_banner_idChanged_subtitle,
        AppLocalizations.security_dialog_banner_idMissing_subtitle,
        AppLocalizations.security_dialog_banner_idPreshared_subtitle,
        AppLocalizations.security_dialog_banner_idArd_subtitle
    ]
    readonly property var icons: ["alertCircle", "alertCircle", "checkCircle"]
    readonly property var iconColours: [Theme.colorExt.red, Theme.colorExt.yellow, Theme.colorExt.green]
}
