import QtQuick
import Ostrane.Session

// The remote desktop, and all that a session lays over it.
Rectangle {
    id: page

    color: "black"
    Component.onCompleted: DesktopPageModel.announceView()

    DesktopCanvas {
        id: canvas
        y: DesktopCanvasModel.hasTexture && DesktopPageModel.pinned ? 30 : 0
        width: parent.width
        height: parent.height - y
    }

    // Without a picture there is nothing to control yet.
    Loader {
        id: controls

        readonly property bool isWanted: DesktopCanvasModel.hasTexture

        anchors.fill: parent
        onIsWantedChanged: if (isWanted && !item) setSource("SessionControls.qml", {toolbarHeight: Qt.binding(() => canvas.y)})
    }
}
