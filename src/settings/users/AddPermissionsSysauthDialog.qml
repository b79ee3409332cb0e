import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Shell
import Ostrane.Widgets

// Lets a user or a group of this computer's system connect.
AddPermissionsDialog {
    id: dialog

    property bool isGroup

    objectName: "addSysAuthDialog"
    actionsKey: "addSysAuthDialogActions"
    viewName: "addSysAuthPermissionsDialog"
    canSave: name.text !== ""
    onSaved: {
        InboundUsersAndPermsModel.addSystemPrincipal(name.text, isGroup)
        accept()
    }

    LumoText {
        objectName: "addSysAuthTypeLabel"
        bottomPadding: 16
        text: AppLocalizations.inbound_settings_add_user_permissions_label
        textStyle: Theme.typography.labelSmall(11)
    }
    DropDownMenu {
        objectName: "addSysAuthTypeDropDown"
        Accessible.name: AppLocalizations.inbound_settings_add_user_permissions_label
        width: parent.width
        items: [{text: AppLocalizations.inbound_settings_sysauth_user, value: false, key: "addSysAuthTypeDropDownItemuser"},
                {text: AppLocalizations.inbound_settings_sysauth_group, value: true, key: "addSysAuthTypeDropDownItemgroup"}]
        value: dialog.isGroup
        onSelected: (index, value) => Analytics.press(this, value ? "group" : "user", "", () => dialog.isGroup = value)
    }
    LumoText {
        objectName: "addSysAuthNameLabel"
        topPadding: 16
        bottomPadding: 8
        text: AppLocalizations.file_manager_name
        textStyle: Theme.typography.bodySmall(12)
    }
    InputTextField {
        id: name
        objectName: "addSysAuthNameInput"
        focus: true
        width: parent.width
        Accessible.name: AppLocalizations.file_manager_name
        onSubmitted: dialog.save()
    }
}
