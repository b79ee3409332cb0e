import QtQuick
import Ostrane.Connection
import Ostrane.Session

// The surface on which the remote desktop is shown, and until then how far the connection has come.
ClientSurface {
    windowModel: DesktopWindowModel
    Component.onCompleted: MultiWindowManager.synchroniseWindowData()

    Loader {
        anchors.fill: parent
        focus: true
        active: DesktopCanvasModel.hasTexture
        source: "RemoteDesktop.qml"
    }

    Loader {
        readonly property bool needsWayOut: DazozevionProgressBloc.hasEnded && FullScreenModel.isFullScreen

        anchors.centerIn: parent
        width: parent.width - 32
        active: !DesktopCanvasModel.hasTexture && (DazozevionProgressBloc.isShown || needsWayOut)
        source: needsWayOut ? "EndedInFullScreen.qml" : "qrc:/Ostrane/Connection/DazozevionProgress.qml"
    }
}
