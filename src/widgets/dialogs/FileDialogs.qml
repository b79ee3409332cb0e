import QtQuick
import Ostrane.Shell
import Ostrane.Widgets

// Shows what the file picker needs of a window: its own dialog on desktops that have none, and why a file couldn't be
// saved. Every window has one.
Item {
    id: dialogs

    Connections {
        target: FilePicker
        function onBrowserOpened(browser: FileBrowser) {
            // Most windows never need it, so it's loaded only now.
            Dialogs.open(Qt.resolvedUrl("FileBrowserDialog.qml"), {browser: browser})
        }
        function onSaveFailed(reason: string) {
            MessageDialogs.show(dialogs, {type: MessageType.Error, message: reason})
        }
    }
}
