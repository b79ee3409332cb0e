import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Shell
import Ostrane.Widgets

// Codes are switched off in the settings, and that is the way there.
LumoOutlinedCard {
    objectName: "disabledOutboundOneTimeAccess"
    borderRadius: 4
    raised: true

    contentItem: Item {
        implicitHeight: column.height

        Column {
            id: column
            width: parent.width

            LumoText {
                objectName: "disabledOutboundOneTimeAccessTitleText"
                width: parent.width
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
                text: AppLocalizations.home_enable_code_dazozev_through_settings_title
                textStyle: Theme.emphasizedTypography.bodyMedium(14)
                color: Theme.colors.onSurfaceVariant
            }
            LinkedText {
                objectName: "disabledOutboundOneTimeAccessSubTitleText"
                width: parent.width
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
                color: Theme.colors.onSurfaceVariant
                parts: [AppLocalizations.home_enable_code_dazozev_through_settings_subtitle,
                        {text: AppLocalizations.home_one_time_access_settings_link, id: "settings"}, "."]
                onActivated: {
                    AppNavigationViewModel.setCurrentPage(AppPages.OutboundSettings)
                    OutboundSettingsModel.openFiltered(SettingsCategories.OutAdvanced, "CodeDazozevOutboundEnable")
                }
            }
        }
    }
}
