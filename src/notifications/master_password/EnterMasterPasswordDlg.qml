import QtQuick
import QtQuick.Templates as T
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Notifications
import Ostrane.Widgets

// Asks for the master password, until the host accepts one or the user gives up.
LumoTitledAlertDialog {
    id: dialog

    required property MasterPasswordPrompt prompt
    readonly property bool canSubmit: password.text !== "" && !prompt.isBusy

    function ok() {
        if (canSubmit)
            prompt.enter(password.text)
        else
            password.focus = true
    }

    objectName: "enterMasterPasswordDialog"
    // Over pages that open later, such as the one for signing in: the host waits.
    z: 1
    closePolicy: T.Popup.CloseOnEscape
    actionsAtEnds: true
    onRejected: prompt.cancel()
    contentAreaWidth: Math.max(224, Math.min(question.implicitWidth + 32, 480))

    Connections {
        target: dialog.prompt
        function onRefused() {
            password.forget()
            password.focus = true
        }
        function onFinished() { password.forget() }
    }

    Column {
        width: parent.width
        spacing: 16

        LumoText {
            id: question
            width: parent.width
            wrapMode: Text.Wrap
            text: dialog.prompt.text
            textStyle: Theme.typography.bodySmall(12)
        }
        PasswordField {
            id: password
            objectName: "masterPasswordField"
            focus: true
            width: parent.width
            height: 36
            onSubmitted: dialog.ok()
        }
        InfoRegion {
            objectName: "masterPasswordError"
            visible: dialog.prompt.errorText !== ""
            backgroundColor: Theme.colors.error

            LumoText {
                width: parent.width
                wrapMode: Text.Wrap
                text: dialog.prompt.errorText
                textStyle: Theme.typography.titleSmall(11)
                color: Theme.colors.onError
            }
        }
    }

    actions: [
        AlternativeButton {
            objectName: "masterPasswordCancelButton"
            fontSize: 10
            text: AppLocalizations.btn_cancel
            onTapped: dialog.prompt.cancel()
        },
        PrimaryButton {
            objectName: "masterPasswordOkButton"
            fontSize: 10
            enabled: password.text !== ""
            isLoading: dialog.prompt.isBusy
            text: AppLocalizations.btn_ok
            onTapped: dialog.ok()
        }
    ]
}
