import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Shell
import Ostrane.Widgets

// Adds a user with a password of this computer's own.
AddPermissionsDialog {
    id: dialog

    // As the host counts them.
    readonly property int viewer: 1
    readonly property int administrator: 2
    property int type: InboundUsersAndPermsModel.canAddViewer ? viewer : administrator
    readonly property var types: [
        {text: AppLocalizations.lumo_auth_view_only_user, value: viewer, key: "lumoAuthUserTypeDropdownItemUser"},
        {text: AppLocalizations.lumo_auth_administrator_user, value: administrator, key: "lumoAuthUserTypeDropdownItemAdmin"}
    ]

    objectName: "addLumoAuthDialog"
    viewName: "addLumoAuthPermissionsDialog"
    canSave: form.canSend
    isSaving: form.isWaiting
    onOpened: fields.takeFocus()
    onSaved: form.send()

    DevicePasswordForm {
        id: form
        source: InboundUsersAndPermsModel
        index: dialog.type
        onDone: dialog.accept()
    }

    LumoText {
        objectName: "addLumoAuthUserTypeLabel"
        bottomPadding: 16
        text: AppLocalizations.inbound_settings_add_user_permissions_label
        textStyle: Theme.typography.labelSmall(11)
    }
    DropDownMenu {
        objectName: "addLumoAuthUserTypeDropdown"
        width: parent.width
        items: dialog.types.filter(each => each.value === dialog.viewer ? InboundUsersAndPermsModel.canAddViewer
                                                                        : InboundUsersAndPermsModel.canAddAdministrator)
        value: dialog.type
        text: dialog.types[dialog.type - 1].text
        onSelected: (index, value) => Analytics.press(this, value === dialog.viewer ? "user" : "admin", "", () => dialog.type = value)
    }
    Item { width: 1; height: 16 }
    DevicePasswordFields {
        id: fields
        objectName: "addLumoAuthPasswordLayout"
        form: form
        passwordLabel: AppLocalizations.sign_in_password
        repeatLabel: AppLocalizations.inbound_settings_passwd_label_repeat
        onSubmitted: dialog.save()
    }
}
