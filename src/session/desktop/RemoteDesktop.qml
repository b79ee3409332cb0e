import QtQuick
import Ostrane.Platform
import Ostrane.Session

// The picture of the remote desktop, and what a user does to it.
Item {
    Flickable {
        id: view

        anchors.fill: parent
        contentWidth: DesktopCanvasModel.textureSize.width
        contentHeight: DesktopCanvasModel.textureSize.height
        clip: true
        // The wheel and drags are the remote computer's.
        interactive: false
        boundsBehavior: Flickable.StopAtBounds
        Component.onCompleted: MultiWindowManager.resetScrollOffset()
        onContentXChanged: MultiWindowManager.sendScrollOffset(Qt.point(contentX, contentY))
        onContentYChanged: MultiWindowManager.sendScrollOffset(Qt.point(contentX, contentY))

        MouseHandler {
            id: pointer
            width: view.contentWidth
            height: view.contentHeight
            session: CDesktopModel
            windows: MultiWindowManager
            onPressed: {
                keyboard.takeFocus()
                DesktopWindowModel.keepPanelsAway()
            }

            CKeyboard {
                id: keyboard
                objectName: "remoteDesktop"
                anchors.fill: parent
                focus: true
                session: CDesktopModel
                onActiveFocusChanged: if (!activeFocus) pointer.releaseButtons()

                TextureItem {
                    anchors.fill: parent
                    textureId: DesktopCanvasModel.textureId
                }
            }
        }
    }

    // Most desktops fit into their window.
    Loader {
        readonly property bool isWanted: view.width > 0 && view.contentWidth > view.width || view.height > 0 && view.contentHeight > view.height
        onIsWantedChanged: if (isWanted && !item) setSource("DesktopScrolling.qml", {view: view})
    }
}
