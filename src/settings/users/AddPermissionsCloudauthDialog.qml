import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Shell
import Ostrane.Widgets

// Lets a group of the account's directory connect, once it was found there.
AddPermissionsDialog {
    id: dialog

    readonly property bool isChecking: lookup.lookupState === CloudAuthLookupCubit.Checking

    function validate() {
        if (lookup.canValidate)
            lookup.performValidate()
    }

    objectName: "addPermissionsCloudauthDialog"
    actionsKey: "cloudAuthDialogActions"
    viewName: "addCloudSsoPermissionsDialog"
    contentAreaWidth: 352
    canSave: lookup.canSave
    onSaved: {
        lookup.save()
        accept()
    }

    CloudAuthLookupCubit {
        id: lookup
        source: InboundUsersAndPermsModel
        directory: GroupLookup
    }

    component Mode: LumoRadioListTile {
        required property string name

        objectName: "cloudAuthModeRadio" + name
        width: parent.width
        dense: true
        groupValue: lookup.mode
        labelStyle: Theme.typography.bodySmall(12)
        onChosen: {
            lookup.switchMode(value)
            Analytics.press(this, "switchTo" + name + "Mode", "", () => {})
        }
    }

    LumoText {
        objectName: "cloudAuthDialogTitle"
        width: parent.width
        wrapMode: Text.Wrap
        text: AppLocalizations.cloudauth_add_groups_title
        textStyle: Theme.typography.titleSmall(14)
    }
    LumoText {
        objectName: "cloudAuthDialogSubtitle"
        width: parent.width
        topPadding: 8
        bottomPadding: 8
        wrapMode: Text.Wrap
        text: AppLocalizations.cloudauth_add_groups_subtitle
        textStyle: Theme.typography.bodySmall(12)
    }
    Column {
        objectName: "cloudAuthInputSection"
        width: parent.width

        Column {
            objectName: "cloudAuthModeSelector"
            width: parent.width

            Mode {
                name: "Uuid"
                value: CloudAuthLookupCubit.Uuid
                text: AppLocalizations.cloudauth_add_by_uuid
                enabled: !dialog.isChecking
            }
            Mode {
                name: "Name"
                value: CloudAuthLookupCubit.Name
                text: AppLocalizations.cloudauth_add_by_name
                enabled: !dialog.isChecking && !lookup.nameRadioDisabled
            }
        }
        Item { width: 1; height: 8 }
        InputTextField {
            objectName: "cloudAuthPrimaryFieldInput"
        focus: true
            width: parent.width
            enabled: !dialog.isChecking
            value: lookup.primaryField
            hintText: AppLocalizations.cloudauth_group_hint(lookup.fieldName)
            errorText: lookup.fieldError
            onEdited: text => lookup.updatePrimaryField(text)
            onSubmitted: dialog.validate()
        }
        Item { width: 1; height: 12 }
        PrimaryButton {
            objectName: "cloudAuthValidateButton"
            width: parent.width
            eventName: lookup.mode === CloudAuthLookupCubit.Uuid ? "validateCloudGroupByUuid" : "validateCloudGroupByName"
            enabled: lookup.canValidate || dialog.isChecking
            isLoading: dialog.isChecking
            fontSize: 12
            text: AppLocalizations.cloudauth_validate_group(lookup.fieldName)
            onTapped: dialog.validate()
        }
    }
    Item { width: 1; height: 16 }
    CloudAuthStatus {
        objectName: "cloudAuthLookupStatusArea"
        width: parent.width
        lookup: lookup
    }
    Column {
        objectName: "cloudAuthDisplayNameField"
        width: parent.width
        topPadding: 16
        visible: lookup.asksForName
        spacing: 8

        LumoText {
            objectName: "cloudAuthDisplayNameLabel"
            text: AppLocalizations.cloudauth_display_name_optional_label
            textStyle: Theme.typography.bodySmall(12)
        }
        InputTextField {
            objectName: "cloudAuthDisplayNameInput"
            width: parent.width
            value: lookup.displayName
            hintText: AppLocalizations.cloudauth_display_name_optional_hint
            Accessible.name: AppLocalizations.cloudauth_display_name_optional_label
            onEdited: text => lookup.updateDisplayName(text)
            onSubmitted: dialog.save()
        }
    }
}
