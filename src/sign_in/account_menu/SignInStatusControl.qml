import QtQuick
import Ostrane.Account
import Ostrane.L10n
import Ostrane.SignIn
import Ostrane.Widgets

// The end of the app bar: the way in, or who is in.
Loader {
    sourceComponent: SignInModel.isSignedIn ? account : signIn

    Component {
        id: signIn
        PrimaryButton {
            objectName: "signInPopUpButton"
            text: AppLocalizations.btn_sign_in
            onTapped: SignInModel.start()
        }
    }
    Component {
        id: account
        AccountButton {}
    }
}
