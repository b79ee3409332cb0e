import QtQuick
import QtQuick.Templates as T
import Ostrane.L10n
import Ostrane.LumoTheme

// Asks people to confirm one action, then emits `accepted`. An owner that has something to do before the dialog may
// close acts on `confirmed` instead, with `closesOnConfirm: false`, and sets `isLoading` meanwhile: what goes on can't be
// called off any more, so nobody can leave it then.
LumoDialog {
    id: dialog

    property string subtitle
    property string confirmText
    property bool closesOnConfirm: true
    property bool isLoading
    // Of the automation keys inside.
    property string prefix: objectName

    signal confirmed()

    closePolicy: isLoading ? T.Popup.NoAutoClose : T.Popup.CloseOnEscape

    contentItem: Item {
        implicitWidth: Math.min(460, Math.max(titleText.implicitWidth, subtitleText.implicitWidth))
        implicitHeight: column.implicitHeight

        Column {
            id: column
            width: parent.width
            spacing: 16

            LumoText {
                id: titleText
                objectName: dialog.prefix !== "" ? dialog.prefix + "Title" : ""
                width: parent.width
                wrapMode: Text.Wrap
                text: dialog.title
                textStyle: Theme.emphasizedTypography.titleLarge(22)
            }
            LumoText {
                id: subtitleText
                objectName: dialog.prefix !== "" ? dialog.prefix + "SubTitle" : ""
                width: parent.width
                bottomPadding: 8
                wrapMode: Text.Wrap
                text: dialog.subtitle
            }
            LumoFilledButton {
                objectName: dialog.prefix !== "" ? dialog.prefix + "ConfirmButton" : ""
                width: parent.width
                size: LumoButtonSize.Sm
                isLoading: dialog.isLoading
                text: dialog.confirmText
                onClicked: {
                    if (dialog.isLoading)
                        return
                    dialog.confirmed()
                    if (dialog.closesOnConfirm)
                        dialog.accept()
                }
            }
            LumoOutlinedButton {
                objectName: dialog.prefix !== "" ? dialog.prefix + "CancelButton" : ""
                width: parent.width
                size: LumoButtonSize.Sm
                isLoading: dialog.isLoading
                text: AppLocalizations.btn_cancel
                onClicked: if (!dialog.isLoading) dialog.reject()
            }
        }
    }
}
