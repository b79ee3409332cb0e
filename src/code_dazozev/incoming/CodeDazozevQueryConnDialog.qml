import QtQuick
import Ostrane.CodeDazozev
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// Asks whether somebody may take over this computer. They can be let in only by people who say that they know what that
// means.
LumoTitledAlertDialog {
    id: dialog

    property codeDazozevQuery request
    property bool termsAccepted

    signal answered(bool accepted)

    objectName: "queryConnDialog"
    // Over pages that open later: somebody waits.
    z: 1
    contentAreaWidth: 521 - leftPadding - rightPadding
    titlePadding: 20
    titleBottomPadding: 8
    leftPadding: 20
    rightPadding: 20
    bottomPadding: 0
    actionsPadding: 20

    CodeDazozevWarningMessage { width: parent.width }
    Item { width: 1; height: 20 }
    CodeDazozevWarningUserDetails {
        width: parent.width
        request: dialog.request
    }
    Item { width: 1; height: 20 }
    CodeDazozevWarningChecklist {
        width: parent.width
        accepted: dialog.termsAccepted
    }

    condition: [
        Item { width: 1; height: 16 },
        CheckboxWithText {
            objectName: "queryDialogTermsAccepted"
            width: parent.width
            eventName: "codeDazozevTermsAccepted"
            boxScale: 0.8
            text: AppLocalizations.code_dazozev_query_checklist_agree
            labelStyle: Theme.typography.headlineSmall(14)
            value: dialog.termsAccepted
            onChanged: value => dialog.termsAccepted = value
        },
        Item { width: 1; height: 16 }
    ]
    actions: [
        AlternativeButton {
            objectName: "queryDialogReject"
            width: 110
            text: AppLocalizations.btn_cancel
            onTapped: dialog.answered(false)
        },
        PrimaryButton {
            objectName: "queryDialogAccept"
            width: 110
            enabled: dialog.termsAccepted
            text: AppLocalizations.btn_confirm
            onTapped: dialog.answered(true)
        }
    ]
}
