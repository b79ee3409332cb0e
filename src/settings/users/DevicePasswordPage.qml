import QtQuick
import Ostrane.Settings
import Ostrane.Shell

// Lets people change the password that others enter for this computer, from wherever they are.
DevicePasswordView {
    objectName: "thisDeviceResetPasswordDialog"
    choosesPerson: true
    onFinished: DazozevAppNavigationService.removeRoute(AppRoutes.DevicePassword)
    Keys.onEscapePressed: finished(false)
}
