import QtQml
import QtQuick
import Ostrane.Notifications

// The host's open questions for the master password.
Item {
    id: dialogs

    Instantiator {
        model: MasterPasswordPrompts
        delegate: EnterMasterPasswordDlg { parent: dialogs.Window.contentItem; visible: true }
        onObjectRemoved: (index, dialog) => dialog.close()
    }
}
