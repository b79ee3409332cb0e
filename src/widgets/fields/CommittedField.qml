import QtQuick
import Ostrane.Widgets

// A line of a form that shows somebody's `stored` text, and hands its own over on Enter and when it is left in any way. After
// Escape there is nothing to hand over.
PasswordField {
    id: field

    property string stored
    property bool isTyped
    property bool isGivenUp

    signal committed(string text)

    function commit() {
        committed(text)
        isTyped = false
    }

    secret: false
    value: isTyped ? text : stored
    onEdited: {
        isTyped = true
        isGivenUp = false
    }
    onSubmitted: commit()
    onFocusLost: {
        if (!isGivenUp)
            commit()
        isGivenUp = false
    }
    // Behind another window it still waits for more, but a page or a window that goes ends that too.
    onVisibleChanged: if (!visible && isTyped) commit()
    Component.onDestruction: if (isTyped) commit()
    Keys.onShortcutOverride: event => event.accepted = isTyped && event.key === Qt.Key_Escape
    Keys.onEscapePressed: event => {
        event.accepted = isTyped
        isTyped = false
        isGivenUp = true
    }

    Connections {
        target: field.isTyped ? field.Window.window : null
        function onClosing() { field.commit() }
    }
}
