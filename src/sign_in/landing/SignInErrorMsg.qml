import QtQuick
import Ostrane.Account
import Ostrane.LumoTheme

// Why the last attempt to sign in failed.
LumoText {
    readonly property bool isError: SignInModel.state === SignInModel.SignInState.Error

    objectName: "signInErrorMsg"
    visible: isError
    wrapMode: Text.Wrap
    text: SignInModel.errorText
    textStyle: Theme.emphasizedTypography.bodyMedium(14)
    color: Theme.colors.error
}
