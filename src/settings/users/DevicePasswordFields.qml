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

    width: parent ? parent.width : implicitWidth
    spacing: 8
    Component.onCompleted: password.input.focus = true

    component Line: Column {
        id: line

        // Of the automation keys, which it has at two levels.
        required property string prefix
        property alias innerKey: inner.objectName
        property alias label: label.text
        property alias hintText: field.hintText
        readonly property alias input: field

        signal edited(string text)
        signal submitted()

        objectName: prefix + "Field"
        width: parent.width

        Column {
            id: inner
            width: parent.width
            spacing: 8

            LumoText {
                id: label
                objectName: line.prefix + "Label"
                width: parent.width
                wrapMode: Text.Wrap
                textStyle: Theme.typography.bodySmall(12)
            }
            PasswordField {
                id: field
                objectName: line.prefix + "Input"
                width: parent.width
                enabled: fields.form.canEdit
                Accessible.name: line.label
                onEdited: text => line.edited(text)
                onSubmitted: line.submitted()
            }
        }
    }

    Line {
        id: password
        prefix: "lumoAuthPassword"
        innerKey: "authDialogNewPasswordTextField"
        label: fields.passwordLabel
        hintText: AppLocalizations.type_new_password
        onEdited: text => {
            fields.form.password = text
            fields.form.edit()
        }
        onSubmitted: {
            if (fields.form.repeated === "")
                repeated.input.forceActiveFocus(Qt.TabFocusReason)
            else
                fields.submitted()
        }
    }
    Line {
        id: repeated
        prefix: "lumoAuthPasswordRepeat"
        innerKey: "authDialogRepeatPasswordTextField"
        topPadding: 8
        label: fields.repeatLabel
        hintText: AppLocalizations.enter_password_again
        onEdited: text => {
            fields.form.repeated = text
            fields.form.edit()
        }
        onSubmitted: fields.submitted()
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
