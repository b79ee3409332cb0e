import QtQml
import QtQuick
import Ostrane.Notifications

// The host's open questions for the master password.
Item {
    id: dialogs

    Instantiator {
        model: MasterPasswordPrompts
        delegate: Loader {
            required property MasterPasswordPrompt prompt
            Component.onCompleted: setSource("EnterMasterPasswordDlg.qml", {prompt: prompt, parent: dialogs.Window.contentItem, visible: true})
        }
        onObjectRemoved: (index, dialog) => {
            // At once, while it still is there to give the keyboard back.
            dialog.item.exit = null
            dialog.item.close()
        }
    }
}
