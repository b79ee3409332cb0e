import QtQuick
import QtQuick.Templates as T
import Ostrane.L10n
import Ostrane.MyDevice
import Ostrane.Settings
import Ostrane.Shell
import Ostrane.Widgets

// The frame of the dialogs that let somebody else connect. Only Save and the Enter key send anything, once.
LumoTitledAlertDialog {
    id: dialog

    // What looking at it is recorded as.
    required property string viewName
    property alias actionsKey: buttons.objectName
    property bool canSave
    property bool isSaving
    readonly property bool isServerOn: MyDeviceModel.isOn
    property string earlierView
    property bool isClosing

    signal saved()

    function save() {
        if (canSave && !isClosing)
            saved()
    }

    contentAreaWidth: 282
    closePolicy: T.Popup.CloseOnEscape
    onIsServerOnChanged: if (!isServerOn) reject()
    onAboutToShow: {
        earlierView = Analytics.lastView()
        Analytics.openView(viewName)
    }
    onAboutToHide: isClosing = true
    onClosed: Analytics.openView(earlierView)

    actions: Row {
        id: buttons
        spacing: 8

        AlternativeButton {
            objectName: "permissionDialogCancelButton"
            width: Math.max(75, implicitWidth)
            fontSize: 12
            text: AppLocalizations.btn_cancel
            onTapped: dialog.reject()
        }
        PrimaryButton {
            objectName: "permissionDialogSaveButton"
            width: Math.max(92, implicitWidth)
            enabled: dialog.canSave
            isLoading: dialog.isSaving
            fontSize: 12
            text: AppLocalizations.permission_dialog_save
            onTapped: dialog.save()
        }
    }
}
