import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Widgets

// Sets, changes, removes or forgets the master password. It closes itself once the host has agreed, and otherwise says
// why it didn't.
LumoTitledAlertDialog {
    id: dialog

    required property int purpose
    readonly property bool isChosen: purpose === MasterPasswordForm.Set || purpose === MasterPasswordForm.Change
    readonly property bool isForgotten: purpose === MasterPasswordForm.Forget
    // One of these dialogs can lie over another.
    readonly property string deed: isForgotten ? "Forget" : isChosen ? "Change" : "Remove"

    contentAreaWidth: 287
    // What the host is doing can't be called off any more.
    closePolicy: form.isWaiting ? LumoTitledAlertDialog.NoAutoClose
                                : LumoTitledAlertDialog.CloseOnEscape | LumoTitledAlertDialog.CloseOnPressOutside

    MasterPasswordForm {
        id: form
        service: MasterPasswordService
        purpose: dialog.purpose
        current: current.text
        chosen: chosen.text
        repeated: repeated.text
        onDone: dialog.accept()
        onRefused: {
            current.forget()
            chosen.forget()
            repeated.forget()
        }
    }

    component Field: PasswordField {
        width: parent.width
        onSubmitted: form.send()
    }
    component Label: LumoText {
        width: parent.width
        topPadding: 16
        bottomPadding: 6
        textStyle: Theme.typography.labelSmall()
    }
    component Warning: InfoRegion {
        property alias text: warningText.text
        property alias textName: warningText.objectName

        width: parent.width
        backgroundColor: Theme.alpha(Theme.colorExt.red, 0x29)

        LumoText {
            id: warningText
            width: parent.width
            wrapMode: Text.Wrap
            textStyle: Theme.typography.bodySmall(12)
            color: Theme.colors.error
        }
    }

    Row {
        spacing: 6

        LumoIcon {
            anchors.verticalCenter: parent.verticalCenter
            visible: dialog.isForgotten
            icon: "alertCircle"
            size: 14
            color: Theme.colorExt.red
        }
        LumoText {
            text: dialog.isChosen ? AppLocalizations.change_master_password_title : AppLocalizations.remove_master_password_title
            textStyle: Theme.typography.titleSmall(14)
        }
    }
    LumoText {
        width: parent.width
        topPadding: 8
        wrapMode: Text.Wrap
        text: dialog.isForgotten ? AppLocalizations.forgotten_master_password_info
              : dialog.isChosen ? AppLocalizations.change_master_password_info : AppLocalizations.remove_master_password_info
        textStyle: Theme.typography.bodySmall(12)
    }
    Item {
        width: parent.width
        height: 16
        visible: highlight.visible
    }
    Warning {
        id: highlight
        visible: dialog.purpose === MasterPasswordForm.Remove
        text: AppLocalizations.remove_master_password_highlight_info
    }

    Column {
        width: parent.width
        visible: dialog.purpose === MasterPasswordForm.Change || dialog.purpose === MasterPasswordForm.Remove

        Label { text: AppLocalizations.current_password }
        Field {
            id: current
            objectName: "currentMasterPassword"
            focus: dialog.purpose === MasterPasswordForm.Change || dialog.purpose === MasterPasswordForm.Remove
            Accessible.name: AppLocalizations.current_password
        }
    }
    Column {
        width: parent.width
        visible: dialog.isChosen

        Label { text: AppLocalizations.new_password }
        Field {
            id: chosen
            objectName: "newMasterPassword"
            focus: dialog.purpose === MasterPasswordForm.Set
            Accessible.name: AppLocalizations.new_password
        }
        Label { text: AppLocalizations.confirm_password }
        Field {
            id: repeated
            objectName: "confirmMasterPassword"
            Accessible.name: AppLocalizations.confirm_password
        }
    }
    Item {
        width: parent.width
        height: forgotten.height + 10
        visible: dialog.purpose === MasterPasswordForm.Remove

        LinkedText {
            id: forgotten
            objectName: "forgottenMasterPassword"
            anchors.right: parent.right
            anchors.bottom: parent.bottom
            parts: [{text: AppLocalizations.forgotten_master_password, id: ""}]
            textStyle: Theme.typography.labelSmall()
            onActivated: Dialogs.open(Qt.resolvedUrl("MasterPasswordDialog.qml"),
                                      {purpose: MasterPasswordForm.Forget, onAccepted: () => dialog.accept()})
        }
    }
    Item {
        width: parent.width
        height: 16
        visible: refusal.visible
    }
    Warning {
        id: refusal
        visible: form.error !== ""
        text: form.error
        textName: "masterPasswordError"
    }

    actions: [
        AlternativeButton {
            id: cancel
            objectName: "cancel" + dialog.deed + "MasterPassword"
            enabled: !form.isWaiting
            text: AppLocalizations.btn_cancel
            onTapped: dialog.reject()
        },
        PrimaryButton {
            objectName: dialog.deed.toLowerCase() + "MasterPassword"
            minimumWidth: 94
            enabled: form.canSend
            isLoading: form.isWaiting
            text: dialog.isForgotten ? AppLocalizations.inbound_settings_users_and_perms_remove : AppLocalizations.btn_ok
            backgroundColor: dialog.isForgotten ? Theme.colorExt.red : Theme.colors.primaryContainer
            onTapped: form.send()
        }
    ]
}
