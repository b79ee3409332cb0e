import QtQuick
import QtQuick.Templates as T

// Lies over a question in its first half second: whoever was still clicking or typing as it appeared hasn't read it, and
// must not answer it. Put it last into the question. Another question in the same place asks for a `restart()`.
T.Pane {
    id: guard
    // Automation waits for it to go.
    objectName: "unreadGuard"

    function restart() {
        reading.restart()
        forceActiveFocus()
    }

    anchors.fill: parent
    // Only disabling it takes the focus back.
    enabled: reading.running
    visible: enabled
    focus: true
    Keys.onPressed: event => event.accepted = true

    Timer {
        id: reading
        interval: 500
        running: true
    }
}
