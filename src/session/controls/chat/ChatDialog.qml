import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Shell
import Ostrane.Widgets

// The line for a message to the remote computer. A press anywhere else ends the chat.
PressRegion {
    onPressedElsewhere: ChatModel.endChat()

    DesktopPanel {
        id: panel
        objectName: "chatDialogKey"
        x: Math.round((parent.width - width) / 2)
        y: 40
        width: Math.min(350, parent.width)
        height: 120
        visible: DesktopWindowModel.showsPanels
        Keys.onEscapePressed: ChatModel.endChat()

        LumoIcon {
            id: mark
            x: 16
            anchors.verticalCenter: title.verticalCenter
            icon: "message"
            size: 18
            color: Theme.colors.primaryContainer
        }
        OverflowText {
            id: title
            objectName: "chatTitle"
            x: mark.x + mark.width + 8
            y: 10
            width: panel.width - x - 16
            text: ChatModel.desktopName === "" ? AppLocalizations.chat_title : AppLocalizations.chat_with_title + " " + ChatModel.desktopName
            textStyle: Theme.typography.labelLarge(14)
        }

        LUMOTextField {
            id: field
            objectName: "chatMessageInput"
            x: 16
            y: 42
            width: send.x - x
            focus: true
            typingArea: panel
            text: ChatModel.draft
            hintText: AppLocalizations.chat_hint
            focusedOutlineColor: outlineColor
            focusedOutlineWidth: 2
            onEdited: text => ChatModel.draft = text
            onSubmitted: ChatModel.sendDraft()
        }
        Clickable {
            id: send
            objectName: "chatSendButton"
            x: panel.width - width - 8
            anchors.verticalCenter: field.verticalCenter
            width: 36
            height: 36
            recorded: false
            // The writing goes on.
            focusPolicy: Qt.NoFocus
            Accessible.name: AppLocalizations.chat_hint
            onTapped: ChatModel.sendDraft()

            LumoIcon {
                anchors.centerIn: parent
                icon: "send"
                size: 20
                color: Theme.colors.primaryContainer
            }
        }

        LumoText {
            x: 6
            y: 84
            width: panel.width - 12
            horizontalAlignment: Text.AlignHCenter
            elide: Text.ElideRight
            text: AppLocalizations.chat_subtitle
            textStyle: Theme.typography.bodySmall(12)
            color: Theme.colors.outline
        }
    }
}
