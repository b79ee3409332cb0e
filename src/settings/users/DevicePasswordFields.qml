import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Widgets

// Both lines for a password of this computer's own, and what is wrong with it.
Column {
    id: fields

    required property DevicePasswordForm form
    property string passwordLabel
    property string repeatLabel

    signal submitted()

    function takeFocus() { password.forceActiveFocus(Qt.OtherFocusReason) }

    width: parent ? parent.width : implicitWidth
    spacing: 8

    component Label: LumoText {
        width: parent.width
        wrapMode: Text.Wrap
        textStyle: Theme.typography.bodySmall(12)
    }
    component Field: PasswordField {
        width: parent.width
        enabled: fields.form.canEdit
        onSubmitted: fields.submitted()
    }

    Label {
        objectName: "lumoAuthPasswordLabel"
        text: fields.passwordLabel
    }
    Field {
        id: password
        objectName: "lumoAuthPasswordInput"
        hintText: AppLocalizations.type_new_password
        Accessible.name: fields.passwordLabel
        onEdited: text => {
            fields.form.password = text
            fields.form.edit()
        }
    }
    Label {
        objectName: "lumoAuthPasswordRepeatLabel"
        topPadding: 8
        text: fields.repeatLabel
    }
    Field {
        objectName: "lumoAuthPasswordRepeatInput"
        hintText: AppLocalizations.enter_password_again
        Accessible.name: fields.repeatLabel
        onEdited: text => {
            fields.form.repeated = text
            fields.form.edit()
        }
    }
    LumoText {
        objectName: "lumoAuthPasswordErrorText"
        width: parent.width
        visible: text !== ""
        wrapMode: Text.Wrap
        text: fields.form.error
        textStyle: Theme.typography.bodySmall(12)
        color: Theme.colors.error
    }
}
