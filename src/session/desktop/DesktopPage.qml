import QtQuick
import Ostrane.Session

// The remote desktop, and all that a session lays over it. What isn't there at first is loaded when it's needed.
Rectangle {
    color: "black"
    Component.onCompleted: DesktopPageModel.announceView()

    Loader {
        id: toolbar
        objectName: "sessionToolbar"
        visible: active
        width: parent.width
        height: active ? 30 : 0
        active: DesktopCanvasModel.hasTexture && DesktopPageModel.pinned
        source: "SessionToolbar.qml"
    }

    DesktopCanvas {
        id: canvas
        y: toolbar.height
        width: parent.width
        height: parent.height - y
    }

    Loader {
        // The page can come back from behind a prompt with its question still open.
        readonly property bool isWanted: DisconnectDialogViewModel.isShown
        onIsWantedChanged: if (isWanted) setSource("DisconnectDialog.qml", {parent: canvas})
    }
}
