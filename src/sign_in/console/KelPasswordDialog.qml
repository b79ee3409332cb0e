import QtQuick
import QtQuick.Templates as T
import Ostrane.Account
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.SignIn
import Ostrane.Widgets

// Replaces the password that a console gave somebody. The window behind it can't be seen.
T.Popup {
    id: dialog

    parent: T.Overlay.overlay
    // None once the window goes.
    width: parent?.width ?? 0
    height: parent?.height ?? 0
    modal: true
    focus: true
    closePolicy: T.Popup.NoAutoClose

    background: Rectangle { color: Theme.colors.surfaceContainerHighest }
    // It has the keyboard when no field has.
    contentItem: FocusScope {
        focus: true
        Keys.onEscapePressed: SignInModel.cancelKelPasswordChange()
    }

    NewPasswordForm {
        id: form
        account: SignInModel
    }

    CenteredScrollView {
        anchors.fill: parent

        Item {
            width: box.width
            height: box.height + 48

            LumoRectangle {
                id: box
                y: 24
                width: Math.min(500, dialog.width - 48)
                height: column.height
                radius: 8
                color: Theme.colors.surfaceContainerLowest

                LumoShadow {
                    anchors.fill: parent
                    z: -1
                    level: 2
                }
                Column {
                    id: column
                    width: parent.width
                    padding: 24
                    spacing: 24

                    readonly property real room: width - 48

                    component Field: PasswordField {
                        id: field
                        width: column.room
                        boxHeight: 50
                        onSubmitted: form.save()
                        onFocusLost: form.leave(field)
                    }

                    LumoText {
                        width: parent.room
                        wrapMode: Text.Wrap
                        text: AppLocalizations.sign_in_kel_change_pwd_title
                        textStyle: Theme.typography.titleMedium(22)
                    }
                    LumoText {
                        width: parent.room
                        wrapMode: Text.Wrap
                        text: AppLocalizations.sign_in_kel_change_pwd_subtitle
                        textStyle: Theme.typography.bodySmall()
                    }
                    Field {
                        objectName: "signInKelNewPwdTextField"
                        focus: true
                        hintText: AppLocalizations.new_password
                        errorText: form.passwordError
                        onEdited: text => form.editPassword(text)
                    }
                    Field {
                        objectName: "signInKelConfirmNewPwdTextField"
                        hintText: AppLocalizations.confirm_password
                        errorText: form.confirmationError
                        onEdited: text => form.editConfirmation(text)
                    }
                    LumoText {
                        objectName: "signInKelNewPwdError"
                        width: parent.room
                        visible: text !== ""
                        horizontalAlignment: Text.AlignRight
                        wrapMode: Text.Wrap
                        text: SignInModel.errorText
                        textStyle: Theme.typography.bodyMedium()
                        color: Theme.colors.error
                    }
                    Item {
                        width: parent.room
                        height: 40

                        SecondaryButton {
                            objectName: "signInKelNewPwdCancelBtn"
                            width: 144
                            height: 40
                            text: AppLocalizations.btn_cancel
                            onTapped: SignInModel.cancelKelPasswordChange()
                        }
                        PrimaryButton {
                            objectName: "signInKelNewPwdContinueBtn"
                            anchors.right: parent.right
                            width: 144
                            height: 40
                            enabled: form.canSave
                            isLoading: SignInModel.state === SignInModel.SignInState.Processing
                            text: AppLocalizations.permission_dialog_save
                            onTapped: form.save()
                        }
                    }
                }
            }
        }
    }
}
