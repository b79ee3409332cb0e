import QtQuick
import Ostrane.Account
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.SignIn

// Asks for a name and a password, and has them sent.
FocusScope {
    id: fields

    property bool forConsole
    property string submitEvent
    // Another way to sign in.
    property Component otherWay
    property real otherWayInset
    readonly property bool hasFailed: SignInModel.state === SignInModel.SignInState.Error

    // A press of the button or the Enter key.
    signal submitted()

    function submit() { form.submit(name.text, password.text) }
    // A name that was tried once is usually right.
    function beginTyping() { (hasFailed || name.length > 0 ? password : name).focus = true }

    implicitWidth: 240
    implicitHeight: column.height
    Component.onCompleted: beginTyping()
    onHasFailedChanged: if (hasFailed) beginTyping()

    CredentialsForm {
        id: form
        account: SignInModel
        forConsole: fields.forConsole
        onNameRefused: name.forceActiveFocus()
        onPasswordRefused: password.forceActiveFocus()
        // An assignment also forgets what could be undone.
        onSent: password.text = ""
    }

    Column {
        id: column
        width: parent.width

        LumoOutlinedTextField {
            id: name
            objectName: "signInUserNameTextField"
            width: parent.width
            focus: true
            hintText: fields.forConsole ? AppLocalizations.pre_conn_sign_in_username : AppLocalizations.sign_in_email_hint
            errorText: form.nameError
            inputMethodHints: Qt.ImhNoAutoUppercase | Qt.ImhNoPredictiveText | (fields.forConsole ? 0 : Qt.ImhEmailCharactersOnly)
            onAccepted: {
                // Whoever ends the name with the Enter key goes on to the password.
                if (password.length === 0 && form.isName(text))
                    password.forceActiveFocus()
                else
                    Analytics.press(name, "", objectName, () => fields.submitted())
            }
        }
        Item { width: 1; height: 16 }
        LumoOutlinedTextField {
            id: password
            objectName: "signInPasswordTextField"
            width: parent.width
            hintText: AppLocalizations.sign_in_password
            errorText: form.passwordError
            obscureText: !eye.shows
            inputMethodHints: Qt.ImhNoAutoUppercase | Qt.ImhNoPredictiveText | Qt.ImhSensitiveData
            suffixIcon: eye
            onAccepted: Analytics.press(password, "", objectName, () => fields.submitted())

            LumoEyeButton {
                id: eye
                objectName: "signInShowPasswordButton"
            }
        }
        Item { width: 1; height: 32 }
        SignInErrorMsg {
            width: parent.width
            bottomPadding: 16
            horizontalAlignment: Text.AlignRight
        }
        SignInProgressButton {
            anchors.right: parent.right
            eventName: fields.submitEvent
            onSubmitted: fields.submitted()
        }
        Loader {
            x: fields.otherWayInset
            width: parent.width - 2 * x
            active: fields.otherWay !== null
            visible: active
            sourceComponent: Column {
                topPadding: 24
                spacing: 24

                DividerWithText {
                    width: parent.width
                    text: AppLocalizations.divider_or
                }
                Loader {
                    anchors.horizontalCenter: parent.horizontalCenter
                    sourceComponent: fields.otherWay
                }
            }
        }
    }
}
