import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.MainWindow
import Ostrane.Shell
import Ostrane.Widgets

// The way to every page that the account, the host and the installation allow.
Rectangle {
    width: SideBarViewModel.width
    color: Theme.colors.surfaceContainerLowest

    ScrollArea {
        anchors.fill: parent
        contentHeight: tabs.height

        Column {
            id: tabs

            x: 16
            spacing: 4
            bottomPadding: 16

            CustomSideBarLogo {}

            PageTab {
                page: AppPages.Home
                shown: SideBarEntries.home
                key: "sideBarHomeButton"
                title: AppLocalizations.home_title
                icon: "homeVariantOutline"
            }

            Loader {
                active: SideBarEntries.devices
                visible: active
                sourceComponent: ExpandableDevicesSection {}
            }

            PageTab {
                page: AppPages.CodeDazozev
                shown: SideBarEntries.codeDazozev
                key: "sideBarCodeDazozevButton"
                title: AppLocalizations.side_bar_quick_dazozev
                icon: "lanConnect"
            }

            PageTab {
                page: AppPages.Fern
                shown: SideBarEntries.fern
                key: "sideBarFernButton"
                title: AppLocalizations.side_bar_fern
                icon: "faceAgent"
            }

            SideBarTab {
                shown: SideBarEntries.manageTeam
                key: "sideBarManageTeamButton"
                title: AppLocalizations.side_bar_manage_team
                icon: "accountGroup"
                trailingIcon: "openInNew"
                onTapped: PortalModel.openPortal()
            }

            PageTab {
                page: AppPages.MyDevice
                shown: SideBarEntries.myDevice
                key: "sideBarMyDeviceButton"
                title: AppLocalizations.side_bar_server
                svgIcon: "icn_ostr_svr"
            }

            ExpandableSettingsSection {}

            SideBarTab {
                key: "sideBarHelpButton"
                title: AppLocalizations.side_bar_help
                icon: "helpCircleOutline"
                trailingIcon: "openInNew"
                onTapped: PortalModel.openTechSupport()
            }

            // Of no interest to the statistics, unlike the other pages.
            SideBarTab {
                shown: FeatureFlags.testFeaturesEnabled
                key: "sideBarTestFeaturesButton"
                title: "Test Features"
                icon: "testTube"
                isSelected: AppNavigationViewModel.currentPage === AppPages.TestFeatures
                onTapped: AppPagesNavigation.onPageTap(AppPages.TestFeatures, false)
            }
        }
    }
}
