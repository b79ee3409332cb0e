import QtQuick
import Ostrane.L10n
import Ostrane.MainWindow
import Ostrane.Shell

ExpandableSection {
    id: section

    page: ExpandableSidebarPage.Devices
    key: "sideBarDeviceAccessButton"
    title: AppLocalizations.da_device_list_title
    icon: "devices"
    isSelected: AppNavigationViewModel.currentPage === AppPages.DeviceAccess
    hasPages: SideBarEntries.devicePages
    onTapped: AppPagesNavigation.onDevicesSectionTap()

    pages: Column {
        spacing: 4

        DevicesTab {
            page: DAExtraPages.AllDevices
            key: "sideBarAllDevicesAccessButton"
            title: AppLocalizations.side_bar_all_devices
            icon: "devices"
        }

        DevicesTab {
            page: DAExtraPages.Org
            key: "sideBarMyOrgButton"
            title: AppLocalizations.side_bar_my_org
            icon: "fileTree"
        }

        DevicesTab {
            page: DAExtraPages.Groups
            shown: SideBarEntries.groups
            key: "sideBarGroupsButton"
            title: AppLocalizations.side_bar_groups
            icon: "group"
        }

        DevicesTab {
            page: DAExtraPages.Favorites
            key: "sideBarFavoritesButton"
            title: AppLocalizations.side_bar_favorites
            icon: "star"
        }
    }

    component DevicesTab: SideBarTab {
        property int page

        isMenuItem: true
        isSelected: section.isSelected && AppNavigationViewModel.daExtraPage === page
        onTapped: AppPagesNavigation.onDaExtraPageTap(page)
    }
}
