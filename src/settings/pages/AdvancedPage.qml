import QtQuick
import Ostrane.L10n
import Ostrane.Settings

// Every parameter of a store, as the host has it.
Item {
    id: page

    required property SettingsCubit settings

    AdvancedPageContent {
        objectName: "advancedPageContent"
        width: Math.min(780, parent.width)
        height: parent.height
        isWide: page.width >= 780
        settings: page.settings
        resetTooltip: AppLocalizations.btn_reset_to_default
    }
}
