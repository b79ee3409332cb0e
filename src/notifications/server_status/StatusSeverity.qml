pragma Singleton

import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme

// How the issues of this computer's server look, by severity.
QtObject {
    readonly property list<string> icons: ["cloudCheckVariantOutline", "alertOutline", "shieldRemoveOutline"]
    readonly property list<string> names: ["info", "warn", "error"]
    readonly property list<string> labels: [AppLocalizations.server_status_ready, AppLocalizations.server_status_recommended, AppLocalizations.server_status_required]
    readonly property list<color> icon: [Theme.colorExt.success, Theme.colorExt.warning, Theme.colors.onErrorContainer]
    readonly property list<color> onContainer: [Theme.colorExt.success, Theme.colorExt.onWarningContainer, Theme.colors.onErrorContainer]
    readonly property list<color> container: [Theme.alpha(Theme.colorExt.success, 26), Theme.colorExt.warningContainer, Theme.colors.errorContainer]
}
