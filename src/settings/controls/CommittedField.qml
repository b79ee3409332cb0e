import QtQuick
import Ostrane.Widgets

// A line of a form that hands its text over on Enter, and when it is left in any way.
PasswordField {
    id: field

    property bool isTyped

    secret: false

    signal committed(string text)

    function commit() {
        isTyped = false
        committed(text)
    }

    onEdited: isTyped = true
    onSubmitted: commit()
    onFocusLost: commit()
    Component.onDestruction: if (isTyped) commit()
}
