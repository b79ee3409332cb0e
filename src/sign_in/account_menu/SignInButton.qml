import Ostrane.Account
import Ostrane.L10n
import Ostrane.Widgets

// The way in.
PrimaryButton {
    objectName: "signInPopUpButton"
    text: AppLocalizations.btn_sign_in
    onTapped: SignInModel.start()
}
