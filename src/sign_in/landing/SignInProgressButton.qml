import QtQuick
import Ostrane.Account
import Ostrane.L10n
import Ostrane.LumoTheme

// Sends what was entered, once: while the host works on it, it's busy.
LumoFilledButton {
    signal submitted()

    objectName: "signInContinueButton"
    size: LumoButtonSize.Sm
    isLoading: SignInModel.state === SignInModel.SignInState.Processing
    text: AppLocalizations.sign_in_forward_button
    onClicked: {
        if (!isLoading)
            submitted()
    }
}
