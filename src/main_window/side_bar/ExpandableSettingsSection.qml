import QtQuick
import Ostrane.L10n
import Ostrane.MainWindow
import Ostrane.Shell

ExpandableSection {
    page: ExpandableSidebarPage.Settings
    key: "sideBarSettingsButton"
    title: AppLocalizations.side_bar_settings
    icon: "cog"
    isSelected: AppNavigationViewModel.isSettingsPages
    hasPages: SideBarEntries.settingsPages
    onTapped: AppPagesNavigation.onSettingsSectionTap()

    pages: Column {
        spacing: 4

        PageTab {
            page: AppPages.AppSettings
            shown: SideBarEntries.applicationSettings
            isMenuItem: true
            key: "sideBarApplicationSettingsButton"
            title: AppLocalizations.side_bar_application_settings
            icon: "applicationOutline"
        }

        PageTab {
            page: AppPages.OutboundSettings
            shown: SideBarEntries.outboundSettings
            isMenuItem: true
            key: "sideBarOutboundSettingsButton"
            title: AppLocalizations.side_bar_outbound_settings
            svgIcon: "outbound_nav"
        }

        PageTab {
            page: AppPages.InboundSettings
            shown: SideBarEntries.inboundSettings
            isMenuItem: true
            key: "sideBarInboundSettingsButton"
            title: AppLocalizations.side_bar_inbound_settings
            svgIcon: "inbound_nav"
        }
    }
}
