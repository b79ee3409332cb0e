import QtQuick
import Ostrane.Widgets

// Shows the host's own messages. Every window has one; most never get any, so the dialogs are loaded with the first.
Loader {
    active: MsgBoxModel.hasMessages
    // By itself it would be looked for beside the file that uses this one.
    source: Qt.resolvedUrl("OpenHostMessages.qml")
}
