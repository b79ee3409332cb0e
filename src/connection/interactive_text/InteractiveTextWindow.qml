import QtQuick
import QtQuick.Templates as T
import Ostrane.Connection
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// One round of a server's questions, below what was answered before. Only its buttons close it.
LumoDialog {
    id: dialog

    function begin() { (questions.itemAt(InteractiveTextModel.firstToFill) ?? signIn).focus = true }

    objectName: "interactiveTextDialog"
    visible: InteractiveTextModel.isShown
    implicitHeight: Math.min(parent.height - 48, implicitHeaderHeight + implicitContentHeight + topPadding + bottomPadding + implicitFooterHeight)
    closePolicy: T.Popup.NoAutoClose
    topPadding: 24
    bottomPadding: 20
    onOpened: begin()

    Connections {
        target: InteractiveTextModel
        function onRoundChanged() { Qt.callLater(dialog.begin) }
    }

    background: LumoDialogBackground {
        radius: 8
        color: Theme.colors.surfaceContainerLowest
    }

    header: Item {
        implicitHeight: heading.y + heading.height

        LumoText {
            id: heading
            x: dialog.leftPadding
            y: 24
            text: AppLocalizations.sign_in_authentication
            textStyle: Theme.typography.titleSmall()
        }
    }

    contentItem: DialogBody {
        implicitWidth: 500
        spacing: 12

        Repeater {
            model: InteractiveTextModel.retained
            delegate: LumoText {
                required property string modelData

                width: parent?.width ?? 0
                wrapMode: Text.Wrap
                text: modelData
                textStyle: Theme.typography.bodySmall()
                color: Theme.colors.outline
            }
        }
        LumoRectangle {
            width: parent.width
            height: 1
            visible: InteractiveTextModel.retained.length > 0
            color: Theme.blend(Theme.alpha(Theme.colors.outlineVariant, 0x80), Theme.colors.surfaceContainerLowest)
        }
        Repeater {
            id: questions
            model: InteractiveTextModel.elements
            delegate: InteractiveElement {
                width: parent?.width ?? 0
                onSubmitted: InteractiveTextModel.confirm()
            }
        }
    }

    footer: Item {
        implicitHeight: signIn.height + 24

        AlternativeButton {
            objectName: "interactiveTextCancel"
            x: dialog.leftPadding
            text: AppLocalizations.btn_cancel
            onTapped: InteractiveTextModel.cancel()
        }
        PrimaryButton {
            id: signIn
            objectName: "interactiveTextSignIn"
            x: parent.width - width - dialog.rightPadding
            enabled: InteractiveTextModel.okEnabled
            text: AppLocalizations.btn_sign_in
            onTapped: InteractiveTextModel.confirm()
        }
    }
}
