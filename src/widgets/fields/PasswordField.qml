import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// A line for a password, hidden until the eye is pressed. Screen readers and tests learn how long it is, and no more:
//
//     PasswordField { id: password; labelText: AppLocalizations.sign_in_password; onSubmitted: text => form.send(text) }
//     ...
//     password.forget()  // once it was sent
InputTextField {
    id: field

    property alias shown: eye.shows
    // One component may stand for both lines of a form.
    property bool secret: true
    property alias showButtonName: eye.objectName

    function forget() {
        shown = false
        replaceText("")
    }

    obscureText: secret && !shown
    input.inputMethodHints: Qt.ImhNoAutoUppercase | Qt.ImhNoPredictiveText | (secret ? Qt.ImhSensitiveData : 0)
    suffixIcon: secret ? eye : null

    LumoEyeButton {
        id: eye
        objectName: "inputTextFieldShowTextButton"
        visible: field.secret
        anchors.verticalCenter: parent.verticalCenter
    }
}
