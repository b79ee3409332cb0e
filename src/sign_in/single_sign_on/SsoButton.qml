import QtQuick
import Ostrane.Account
import Ostrane.L10n
import Ostrane.LumoTheme

// The way to single sign-on.
LumoOutlinedButton {
    objectName: "signInWithSsoBtn"
    size: LumoButtonSize.Sm
    eventName: "signInWithSso"
    icon.name: "domain"
    text: AppLocalizations.use_sso
    foregroundColor: Theme.colors.primary
    borderColor: Theme.colors.outlineVariant
    onClicked: SignInModel.startSso()
}
