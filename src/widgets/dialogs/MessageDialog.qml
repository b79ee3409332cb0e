import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// The one dialog for errors, warnings, notices and questions. It stays until one of its buttons is pressed.
AlertFrame {
    id: dialog

    property int type: MessageType.Info
    property string message
    // Instead of that plain text, as only the host sends it.
    property string markup: body.escaped(message).replace(/\n/g, "<br>")
    // What a press of a button is recorded as, with "-yes" or "-no" behind it.
    property string eventName
    property string okText
    // Given, there is a second button whatever the type.
    property string noText
    property real maximumContentWidth: 400
    property real maximumContentHeight: 400

    readonly property bool asks: type === MessageType.Question
    readonly property bool offersNo: asks || noText !== ""
    readonly property string typeIcon: type === MessageType.Error ? "closeCircle" : type === MessageType.Warning ? "alertCircle" : asks ? "helpCircle" : ""
    readonly property color typeColor: type === MessageType.Error ? Theme.colorExt.red
                                     : type === MessageType.Warning ? Theme.colorExt.yellow : Theme.colors.outline

    // With a value of MessageResult. The dialog has closed by then.
    signal answered(int result)

    // By the Escape key, which agrees to nothing. With one button there is nothing to agree to.
    function dismiss(event: var) {
        if (!event.isAutoRepeat)
            answer(offersNo ? MessageResult.No : MessageResult.Ok)
    }

    function answer(result: int) {
        close()
        answered(result)
    }

    padding: 12
    titlePadding: 12
    productSpacing: 6
    productStyle: Theme.dialog.titleStyle

    contentItem: DialogBody {
        focus: true
        implicitWidth: Math.min(dialog.maximumContentWidth, Math.max(headingMetrics.advanceWidth + 1, icon.room + body.implicitWidth))
        implicitHeight: Math.min(dialog.maximumContentHeight, contentHeight)
        spacing: 12
        // There is nothing to decide with one button. A key that was down before says nothing of this dialog.
        Keys.onReturnPressed: event => event.isAutoRepeat || dialog.offersNo || ok.clicked()
        Keys.onEnterPressed: event => event.isAutoRepeat || dialog.offersNo || ok.clicked()
        Keys.onEscapePressed: event => dialog.dismiss(event)

        // What the heading itself asks for changes a little with the place where it breaks, and so would the dialog.
        TextMetrics {
            id: headingMetrics
            font: heading.font
            text: dialog.title
        }
        LumoText {
            id: heading
            width: parent.width
            visible: text !== ""
            wrapMode: Text.Wrap
            text: dialog.title
            textStyle: Theme.typography.labelLarge(16)
        }

        Item {
            width: parent.width
            height: body.height

            LumoIcon {
                id: icon
                readonly property real room: dialog.typeIcon !== "" ? 19 : 0
                y: 7
                icon: dialog.typeIcon
                size: 14
                color: dialog.typeColor
            }
            LinkedText {
                id: body
                objectName: "messageBody"
                x: icon.room
                width: parent.width - x
                padding: 5
                html: dialog.markup
                textStyle: Theme.dialog.contentStyle.withSize(12)
                color: Theme.dialog.contentColor
                eventName: "dialogLinkClick"
            }
        }
    }

    footer: Item {
        implicitWidth: 24 + ok.width + (dialog.offersNo ? no.width + 12 : 0)
        implicitHeight: 24 + ok.height
        Keys.onEscapePressed: event => dialog.dismiss(event)

        ActionButton {
            id: no
            objectName: dialog.offersNo ? "dialogNoButton" : ""
            x: 12
            y: 12
            visible: dialog.offersNo
            eventName: dialog.eventName !== "" ? dialog.eventName + "-no" : ""
            text: dialog.noText || AppLocalizations.message_dialog_no
            foregroundColor: dialog.type === MessageType.Info ? Theme.colors.secondary : Theme.colors.onError
            backgroundColor: dialog.type === MessageType.Info ? Theme.alpha(Theme.colors.primaryContainer, 0x1A) : Theme.colors.error
            onTapped: dialog.answer(MessageResult.No)
        }
        ActionButton {
            id: ok
            objectName: "dialogYesButton"
            x: parent.width - width - 12
            y: 12
            eventName: dialog.eventName !== "" ? dialog.eventName + "-yes" : ""
            text: dialog.asks ? AppLocalizations.message_dialog_yes : dialog.okText || AppLocalizations.btn_ok
            foregroundColor: Theme.colors.onPrimaryContainer
            backgroundColor: Theme.colors.primaryContainer
            onTapped: dialog.answer(dialog.asks ? MessageResult.Yes : MessageResult.Ok)
        }
    }
}
