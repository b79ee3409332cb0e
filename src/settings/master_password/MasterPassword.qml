import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Widgets

// Whether a master password guards the remembered ones, and for how long it needn't be entered again.
Column {
    id: control

    required property SettingsCubit settings
    readonly property bool isLocked: MasterPasswordService.platformStoreSupported && store.isLocked

    width: parent ? parent.width : implicitWidth
    spacing: 12
    visible: MasterPasswordService.isKnown && store.exists && timeout.exists
    Component.onCompleted: MasterPasswordService.requestUpdateUi()

    LockedTooltip { isLocked: control.isLocked }
    BoundParameter {
        id: store
        settings: control.settings
        name: "PasswordStore"
    }
    BoundParameter {
        id: timeout
        settings: control.settings
        name: "PasswordMasterTimeout"
    }

    CheckboxWithText {
        objectName: "protectLUMOWithMasterPassword"
        width: Math.min(implicitWidth, parent.width)
        enabled: !control.isLocked
        text: AppLocalizations.settings_privacy_master_password
        value: MasterPasswordService.isSet
        onChanged: Dialogs.open(Qt.resolvedUrl("MasterPasswordDialog.qml"),
                                {purpose: MasterPasswordService.isSet ? MasterPasswordForm.Remove : MasterPasswordForm.Set})
    }
    Flow {
        x: 40
        width: parent.width - x
        visible: MasterPasswordService.isSet
        spacing: 12

        LumoText {
            id: delay
            height: 36
            verticalAlignment: Text.AlignVCenter
            text: AppLocalizations.settings_privacy_remember_password_for.trim()
            textStyle: Theme.typography.bodySmall()
        }
        DropDownMenu {
            objectName: "masterPasswordTimeoutDropDown"
            width: 120
            enabled: !control.isLocked && !timeout.isLocked
            Accessible.name: delay.text
            items: timeout.items
            text: MasterPasswordService.delayText || items[0].text
            onSelected: (index, value) => timeout.write(value)
        }
    }
    AlternativeButton {
        objectName: "changeMasterPasswordButton"
        x: 40
        height: 30
        visible: MasterPasswordService.isSet
        enabled: !control.isLocked
        fontSize: 12
        text: AppLocalizations.change_master_password_title
        onTapped: Dialogs.open(Qt.resolvedUrl("MasterPasswordDialog.qml"), {purpose: MasterPasswordForm.Change})
    }
}
