import QtQuick
import Ostrane.L10n
import Ostrane.Settings

// Every parameter that a computer can have of its own.
Item {
    id: page

    required property SettingsCubit settings

    AdvancedSearchBar {
        objectName: "deviceSettingsAdvancedSearchBar"
        settings: page.settings
    }
    AdvancedPageContent {
        y: 44
        width: parent.width
        height: parent.height - y
        settings: page.settings
        resetTooltip: AppLocalizations.settings_use_app_settings
    }
}
