import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Shell
import Ostrane.Widgets

// Adds a user with a password of this computer's own.
AddPermissionsDialog {
    id: dialog

    readonly property var types: [
        {text: AppLocalizations.lumo_auth_view_only_user, value: DevicePasswordForm.Viewer, key: "lumoAuthUserTypeDropdownItemUser"},
        {text: AppLocalizations.lumo_auth_administrator_user, value: DevicePasswordForm.Administrator, key: "lumoAuthUserTypeDropdownItemAdmin"}
    ]

    objectName: "addLumoAuthDialog"
    actionsKey: "addLumoAuthDialogActions"
    viewName: "addLumoAuthPermissionsDialog"
    canSave: form.canSend
    isSaving: form.isWaiting
    onSaved: form.send()

    DevicePasswordForm {
        id: form
        source: InboundUsersAndPermsModel
        onDone: dialog.accept()
        // Whatever can be added later, somebody who was to watch never becomes an administrator.
        Component.onCompleted: newUser = InboundUsersAndPermsModel.canAddViewer ? DevicePasswordForm.Viewer : DevicePasswordForm.Administrator
    }

    LumoText {
        objectName: "addLumoAuthUserTypeLabel"
        bottomPadding: 16
        text: AppLocalizations.inbound_settings_add_user_permissions_label
        textStyle: Theme.typography.labelSmall(11)
    }
    DropDownMenu {
        objectName: "addLumoAuthUserTypeDropdown"
        Accessible.name: AppLocalizations.inbound_settings_add_user_permissions_label
        width: parent.width
        items: dialog.types.filter(each => each.value === DevicePasswordForm.Viewer ? InboundUsersAndPermsModel.canAddViewer
                                                                        : InboundUsersAndPermsModel.canAddAdministrator)
        value: form.newUser
        text: dialog.types.find(each => each.value === form.newUser)?.text ?? ""
        onSelected: (index, value) => Analytics.press(this, value === DevicePasswordForm.Viewer ? "user" : "admin", "", () => form.newUser = value)
    }
    Item { width: 1; height: 16 }
    DevicePasswordFields {
        objectName: "addLumoAuthPasswordLayout"
        form: form
        passwordLabel: AppLocalizations.sign_in_password
        repeatLabel: AppLocalizations.inbound_settings_passwd_label_repeat
        onSubmitted: dialog.save()
    }
}
