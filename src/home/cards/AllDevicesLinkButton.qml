import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.Widgets

// Leads from the recent devices to all.
Clickable {
    eventName: "recentDevicesTableAllDevicesButton"
    accessibleRole: Accessible.Link
    Accessible.name: AppLocalizations.home_view_all_devices
    onTapped: AppNavigationViewModel.setCurrentPage(AppPages.DeviceAccess)

    Row {
        LumoText {
            text: AppLocalizations.home_view_all_devices
            textStyle: Theme.emphasizedTypography.bodyMedium(14)
            color: Theme.colors.primary
        }
        LumoIcon {
            anchors.verticalCenter: parent.verticalCenter
            width: 40
            icon: "arrowRight"
            size: 20
            color: Theme.colors.primary
        }
    }
}
