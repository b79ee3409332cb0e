import Ostrane.L10n
import Ostrane.Settings

// Who can reach this computer, and whether somebody here has to agree.
SettingsPageLayout {
    id: page

    required property SettingsCubit settings

    ParameterSection {
        objectName: "connectionsDazozevivitySection"
        settings: page.settings
        section: ParameterSections.CloudConnections
        title: AppLocalizations.inbound_settings_connections
        titleName: "connectivitySectionLabel"
    }
    ParameterSection {
        objectName: "connectionsFilterUsersSection"
        settings: page.settings
        section: ParameterSections.ConnectingUsers
        title: AppLocalizations.filter_connecting_users
        titleName: "filterUsersSectionLabel"
    }
}
