import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.Widgets

// Leads to the page of the devices.
Clickable {
    verticalPadding: 4
    accessibleRole: Accessible.Link
    onTapped: AppNavigationViewModel.setCurrentPage(AppPages.DeviceAccess)

    LumoText {
        text: AppLocalizations.home_view_all_devices
        textStyle: Theme.typography.labelMedium(12)
        color: Theme.colors.primary
    }
}
