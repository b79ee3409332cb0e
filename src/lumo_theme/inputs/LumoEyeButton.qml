import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme

// At the end of a field for a password: whether that `shows` what is typed.
LumoFieldButton {
    property bool shows
    readonly property bool focusInside: true

    focusPolicy: Qt.TabFocus
    // On the way through a form the next field comes first.
    onActiveFocusChanged: {
        const next = activeFocus && focusReason === Qt.TabFocusReason ? nextItemInFocusChain() : null
        if (next instanceof TextInput)
            next.forceActiveFocus(Qt.TabFocusReason)
    }
    padding: 8
    size: 20
    color: Theme.colors.outline
    icon.name: shows ? "eyeOff" : "eye"
    text: shows ? AppLocalizations.btn_hide : AppLocalizations.btn_show
    onClicked: shows = !shows
}
