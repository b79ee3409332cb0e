import QtQuick
import Ostrane.Account
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.SignIn

// The ways into the account.
Column {
    spacing: 16

    LumoFilledButton {
        objectName: "signInBtn"
        anchors.horizontalCenter: parent.horizontalCenter
        size: LumoButtonSize.Sm
        eventName: "signIn"
        text: AppLocalizations.btn_sign_in
        onClicked: PortalSignIn.signIn()
    }
    SsoButton {
        anchors.horizontalCenter: parent.horizontalCenter
        visible: SignInModel.ssoAvailable
    }
}
