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

    Loader {
        id: disconnecting
        active: DisconnectDialogViewModel.isShown || item !== null && item.visible
        sourceComponent: DisconnectDialog {
            objectName: "disconnectDialogKey"
            parent: page
            visible: DisconnectDialogViewModel.isShown
        }
    }
}
