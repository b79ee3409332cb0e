import QtQuick
import Ostrane.Connection
import Ostrane.Session

// The remote desktop, and all that a session lays over it.
Rectangle {
    id: page

    color: "black"
    Component.onCompleted: DesktopPageModel.announceView()

    DesktopCanvas {
        id: canvas
        y: DesktopCanvasModel.hasTexture ? DesktopPageModel.toolbarHeight : 0
        width: parent.width
        height: parent.height - y
    }

    // Without a picture there is nothing to control yet. The host may need more rights to get one.
    Loader {
        id: controls

        readonly property bool isWanted: DesktopCanvasModel.hasTexture || ElevationModel.isShown && !DazozevionProgressBloc.hasEnded
        // Nobody carries out any more what they ask for, and they would hide how the session ended.
        readonly property bool isOver: !isWanted && DazozevionProgressBloc.hasEnded

        anchors.fill: parent
        onIsWantedChanged: if (isWanted && !item) setSource("SessionControls.qml", {toolbarHeight: Qt.binding(() => canvas.y)})
        onIsOverChanged: if (isOver) source = ""

        Connections {
            target: controls.item
            // Unless a dialog has it.
            function onKeyboardWanted() { controls.focus = true }
        }
    }
}
