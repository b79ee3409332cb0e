import QtQuick
import Ostrane.Account
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.SignIn

// The ways into the account on a new computer.
Column {
    id: actions

    property bool compact

    spacing: 16

    LumoFilledButton {
        objectName: "startFreeTrialBtn"
        anchors.horizontalCenter: parent.horizontalCenter
        size: LumoButtonSize.Sm
        text: AppLocalizations.start_free_trial
        onClicked: PortalSignIn.signUp()
    }
    Item {
        width: parent.width
        height: hint.height + (actions.compact ? 0 : 8)

        DividerWithText {
            id: hint
            anchors.verticalCenter: parent.verticalCenter
            width: parent.width
            spacing: 12
            text: AppLocalizations.welcome_page_hint_title.trim()
            textStyle: Theme.typography.bodySmall(12)
        }
    }
    LumoOutlinedButton {
        objectName: "firstTimeSignInBtn"
        anchors.horizontalCenter: parent.horizontalCenter
        size: LumoButtonSize.Sm
        eventName: "firstTimeSignIn"
        text: AppLocalizations.btn_sign_in
        foregroundColor: Theme.colors.primary
        borderColor: Theme.colors.outlineVariant
        onClicked: PortalSignIn.signIn()
    }
    LumoTextButton {
        objectName: "firstTimeSignInWithSsoBtn"
        anchors.horizontalCenter: parent.horizontalCenter
        visible: SignInModel.ssoAvailable
        size: LumoButtonSize.Sm
        eventName: "firstTimeSignInWithSso"
        icon.name: "domain"
        text: AppLocalizations.use_sso
        onClicked: SignInModel.startSso()
    }
}
