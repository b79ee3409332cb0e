import QtQuick
import Ostrane.Account
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.SignIn
import Ostrane.Widgets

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
    LumoRectangle {
        width: parent.width
        height: 1
        color: Theme.dividerColor
    }
    LinkedText {
        objectName: "startFreeTrialLink"
        width: parent.width
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
        color: Theme.colors.onSurfaceVariant
        parts: [AppLocalizations.new_to_ostrane + " ", {id: "", text: AppLocalizations.start_a_free_trial}]
        onActivated: PortalSignIn.signUp()
    }
}
