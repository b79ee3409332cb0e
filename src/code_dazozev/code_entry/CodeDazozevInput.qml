import QtQuick
import Ostrane.CodeDazozev
import Ostrane.L10n
import Ostrane.LumoTheme

// One field for a code, which groups its digits while they are typed.
LumoOutlinedTextField {
    id: input

    required property CodeField code

    objectName: "codeDazozevInput"
    text: code.text
    hintText: "000 - 000 - 000"
    errorText: code.hasError ? AppLocalizations.code_conn_invalid_code : ""
    errorMaxLines: 2
    filled: true
    isDense: true
    horizontalContentPadding: 12
    verticalContentPadding: 8
    inputMethodHints: code.inputMethodHints
    suffixIcon: alert
    color: code.hasError ? Theme.colors.error : Theme.colors.onSurface
    Accessible.name: AppLocalizations.home_enter_code
    onTextEdited: {
        code.edit(text, cursorPosition)
        cursorPosition = code.cursor
    }
    onAccepted: code.submit()

    LumoIcon {
        id: alert
        visible: input.code.hasError
        width: visible ? 36 : 0
        icon: "alertCircle"
        size: 20
        color: Theme.colors.error
    }
}
