import Ostrane.L10n
import Ostrane.Settings

// How the program looks. It changes when the host says so.
SettingsPageLayout {
    id: page

    required property SettingsCubit settings

    visible: theme.exists

    BoundParameter {
        id: theme
        settings: page.settings
        name: "Theme"
    }

    ParameterSection {
        settings: page.settings
        section: ParameterSections.Theme
        title: AppLocalizations.settings_appearance_theme_section
    }
}
