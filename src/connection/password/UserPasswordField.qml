import QtQuick
import Ostrane.Connection
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// A line of the form for user name and password. It shows what the form holds, so that this is what is sent.
PasswordField {
    id: field

    boxHeight: 40
    radius: 8
    color: Theme.colors.onSurface
    fillColor: "transparent"
    labelText: secret ? AppLocalizations.sign_in_password : AppLocalizations.pre_conn_sign_in_username
    onShownChanged: if (secret && shown === UserPasswordBloc.state.info.hidePassword) UserPasswordBloc.togglePasswordVisibility()
    onSubmitted: UserPasswordBloc.submit()

    Binding {
        target: field
        property: "shown"
        value: !UserPasswordBloc.state.info.hidePassword
    }
}
