import QtQuick
import Ostrane.Account
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.SignIn

// Covers the main window while somebody signs in.
Rectangle {
    color: Theme.colors.surfaceContainerHighest

    SignInPageClosing {
        account: SignInModel
        navigation: DazozevAppNavigationService
    }

    Loader {
        anchors.fill: parent
        focus: true
        active: SignInModel.mode !== SignInModel.SignInMode.None
        sourceComponent: SignInFlow {}
    }
}
