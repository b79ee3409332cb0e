import Ostrane.L10n
import Ostrane.Session

SessionButton {
    key: "chatToolbarButtonKey"
    eventName: "chat"
    label: AppLocalizations.session_toolbar_chat
    glyph: "messageReply"
    isThere: ChatModel.isOffered
    layer: "ChatDialog.qml"
    isLayerShown: ChatModel.isShown && DesktopWindowModel.isFocused
    onTapped: ChatModel.startChat()
}
