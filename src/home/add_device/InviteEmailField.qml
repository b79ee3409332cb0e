import QtQuick
import Ostrane.Home
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// Takes addresses, and says what is wrong with those that it doesn't take.
Column {
    id: entry

    readonly property bool isInvalid: InviteUsersBloc.input === InviteUsersBloc.Input.InvalidEmail
    readonly property bool isFull: InviteUsersBloc.input === InviteUsersBloc.Input.LimitReached
    readonly property string rest: InviteUsersBloc.text
    // A press there takes what was typed by itself.
    property alias typingArea: field.typingArea

    spacing: 4

    // What wasn't taken stays, with the cursor behind what is wrong with it.
    function showRest() {
        if (field.text === rest)
            return
        field.text = rest
        field.input.cursorPosition = InviteUsersBloc.invalidEmail.length
    }
    onRestChanged: showRest()

    LUMOTextArea {
        id: field
        objectName: "inviteFlowUnsentFieldsTextField"
        width: parent.width
        implicitHeight: 46
        focus: true
        textStyle: Theme.typography.bodySmall(12)
        focusedOutlineColor: Theme.colors.primaryContainer
        hintText: AppLocalizations.add_device_enter_emails
        input.inputMethodHints: Qt.ImhNoAutoUppercase | Qt.ImhNoPredictiveText | Qt.ImhEmailCharactersOnly
        onEdited: text => {
            if (text === entry.rest)
                return
            InviteUsersBloc.edit(text, input.cursorPosition)
            entry.showRest()
            // On the next line, where Enter leads, nobody would see what is wrong.
            if ((entry.isInvalid || entry.isFull) && input.getText(0, input.cursorPosition).endsWith("\n"))
                input.cursorPosition = InviteUsersBloc.invalidEmail.length
        }
        onFocusLost: text => InviteUsersBloc.submitText(text)

        WavyUnderline {
            parent: field.input
            anchors.fill: parent
            anchors.margins: field.input.padding
            document: field.input.textDocument
            visible: entry.isInvalid || entry.isFull
            color: Theme.colors.error
        }
    }
    Item {
        width: parent.width
        height: help.height + 24

        LumoText {
            id: help
            objectName: entry.isFull ? "inviteFlowInviteUsersLimitReachedError"
                      : entry.isInvalid ? "inviteFlowInviteUsersInvalidEmailError" : "inviteFlowInviteUsersEmptyInputError"
            y: 12
            width: parent.width
            wrapMode: Text.Wrap
            text: entry.isFull ? AppLocalizations.add_device_limit_error
                : entry.isInvalid ? token.elidedText + AppLocalizations.add_device_not_valid_email : AppLocalizations.add_device_enter_emails_up_to
            textStyle: entry.isFull || entry.isInvalid ? Theme.typography.labelSmall(11) : Theme.typography.bodySmall(12)
            color: entry.isFull || entry.isInvalid ? Theme.colors.error : Theme.colors.onSurface
        }
        TextMetrics {
            id: token
            font: help.font
            elide: Text.ElideRight
            elideWidth: 180
            text: InviteUsersBloc.invalidEmail
        }
    }
}
