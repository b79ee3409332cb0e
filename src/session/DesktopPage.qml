import QtQuick
import Ostrane.Session

// The remote desktop, and all that a session lays over it.
Rectangle {
    id: page

    color: "black"

    Loader {
        id: toolbar
        width: parent.width
        height: active ? 30 : 0
        active: DesktopCanvasModel.hasTexture && DesktopPageModel.pinned
        sourceComponent: SessionToolbar { objectName: "sessionToolbar" }
    }

    DesktopCanvas {
        y: toolbar.height
        width: parent.width
        height: parent.height - y
    }

    // Made when it is wanted, and gone once it has faded.
    Loader {
        id: disconnecting
        sourceComponent: DisconnectDialog {
            objectName: "disconnectDialogKey"
            parent: page
            visible: DisconnectDialogViewModel.isShown
            onClosed: disconnecting.active = false
        }
        active: false
    }
    Connections {
        target: DisconnectDialogViewModel
        function onIsShownChanged() {
            if (DisconnectDialogViewModel.isShown)
                disconnecting.active = true
        }
    }
}
