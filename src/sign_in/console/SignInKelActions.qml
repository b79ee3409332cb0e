import QtQuick
import Ostrane.Account
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.SignIn

// Signs in to an account of a console.
CredentialsFields {
    id: fields

    objectName: "signInKelEmailPwd"
    focus: true
    forConsole: true
    submitEvent: "kelSubmit"
    otherWayInset: 32
    onSubmitted: submit()
    otherWay: Component {
        LumoOutlinedButton {
            objectName: "kelUseAccountBtn"
            size: LumoButtonSize.Sm
            eventName: "kelUseAccount"
            text: AppLocalizations.sign_in_page_title
            foregroundColor: Theme.colors.primary
            borderColor: Theme.colors.outlineVariant
            onClicked: SignInModel.startEmailPwd()
        }
    }
}
