import QtQuick
import Ostrane.Connection
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// A line of the form for user name and password. It shows what the form holds, so that this is what is sent.
LUMOTextField {
    id: field

    property string value
    property bool isPassword

    boxHeight: 40
    radius: 8
    textStyle: Theme.typography.bodySmall()
    outlineColor: Theme.alpha(Theme.colors.outline, 0x3D)
    focusedOutlineColor: outlineColor
    labelText: isPassword ? AppLocalizations.sign_in_password : AppLocalizations.pre_conn_sign_in_username
    obscureText: isPassword && UserPasswordBloc.state.info.hidePassword
    input.inputMethodHints: Qt.ImhNoAutoUppercase | Qt.ImhNoPredictiveText | (isPassword ? Qt.ImhSensitiveData : 0)
    suffixIcon: isPassword ? eye : null
    onValueChanged: text = value
    onSubmitted: UserPasswordBloc.submit()

    LumoFieldButton {
        id: eye
        visible: field.isPassword
        anchors.verticalCenter: parent.verticalCenter
        padding: 8
        icon.name: field.obscureText ? "eyeOff" : "eye"
        color: Theme.colors.outline
        text: field.obscureText ? AppLocalizations.btn_show : AppLocalizations.btn_hide
        onClicked: UserPasswordBloc.togglePasswordVisibility()
    }
}
