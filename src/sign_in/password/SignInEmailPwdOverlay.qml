import QtQuick
import Ostrane.Account
import Ostrane.SignIn

// Signing in with an e-mail address and a password, and with what the account wants besides.
FocusScope {
    id: overlay

    readonly property int page: SignInModel.page

    focus: true

    SignInEmailPwdPage {
        // Stays behind the others: whoever comes back finds the address that they typed.
        anchors.fill: parent
        visible: overlay.page === SignInModel.SignInPage.SignIn
        focus: visible
    }
    Loader {
        anchors.fill: parent
        focus: active
        active: overlay.page !== SignInModel.SignInPage.SignIn
        source: overlay.page === SignInModel.SignInPage.DeviceAuth ? "DeviceAuthPage.qml" : "ChooseFactorPage.qml"
    }
}
