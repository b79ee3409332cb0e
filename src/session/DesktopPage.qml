import QtQuick
import Ostrane.Session

// The remote desktop, and all that a session lays over it. What isn't there at first is loaded when it's needed.
Rectangle {
    id: page

    color: "black"
    Component.onCompleted: DesktopPageModel.announceView()

    Loader {
        id: toolbar
        width: parent.width
        height: active ? 30 : 0
        active: DesktopCanvasModel.hasTexture && DesktopPageModel.pinned
        source: "SessionToolbar.qml"
    }

    DesktopCanvas {
        y: toolbar.height
        width: parent.width
        height: parent.height - y
    }

    Loader {
        // The page can come back from behind a prompt with its question still open.
        readonly property bool isWanted: DisconnectDialogViewModel.isShown
        onIsWantedChanged: if (isWanted) setSource("DisconnectDialog.qml", {parent: page})
    }
}
