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
        anchors.centerIn: parent
        width: parent.width - 32
        active: !DesktopCanvasModel.hasTexture && DazozevionProgressBloc.isShown
        source: "qrc:/Ostrane/Connection/DazozevionProgress.qml"
    }
}
