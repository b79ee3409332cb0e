import QtQuick
import Ostrane.Account
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.SignIn

// Asks for the e-mail address and the password of an account.
SignInCard {
    id: page

    readonly property bool offersSso: SignInModel.ssoAvailable && FeatureFlags.kelSignInEnabled && !SignInModel.firstTimeSignIn
    readonly property bool isInFront: Window.active

    objectName: "signInEmailPwdPage"
    backKey: "signInBackButton"
    backEvent: "signInEmailBackBtn"
    spacing: 16
    onBack: SignInModel.cancelSignIn()
    onVisibleChanged: if (visible) fields.beginTyping()
    // A press beside the fields has left the keyboard with none of them.
    onIsInFrontChanged: if (isInFront && Window.activeFocusItem === fields) fields.beginTyping()

    LumoText {
        objectName: "signInEmailPwdPageTitle"
        width: parent.width
        wrapMode: Text.Wrap
        text: AppLocalizations.sign_in_page_title
        textStyle: Theme.emphasizedTypography.titleLarge(22)
    }
    CredentialsFields {
        id: fields
        width: parent.width
        focus: true
        submitEvent: "signInEmailPwdSubmit"
        otherWay: page.offersSso ? sso : null
        onSubmitted: Analytics.press(page, "signInEmailBtn", "", () => fields.submit())
    }

    Component {
        id: sso
        SsoButton {}
    }
}
