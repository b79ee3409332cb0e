import QtQuick
import Ostrane.Account
import Ostrane.L10n
import Ostrane.Shell
import Ostrane.Widgets

// The way to another computer in the list. Those of a console are added there.
PrimaryButton {
    objectName: "addDeviceButton"
    // Whole pixels, to end where the list below it does.
    width: Math.ceil(implicitWidth)
    visible: !SignInModel.isKelSignedIn
    text: AppLocalizations.add_device_title
    onTapped: DazozevAppNavigationService.navigateTo(AppRoutes.AddDevice)
}
