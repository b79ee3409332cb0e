import QtQuick
import Ostrane.Platform
import Ostrane.Session
import Ostrane.Shell

// The picture of the remote desktop, and what a user does to it. Where there is less room than the desktop takes, scroll
// bars move it.
Item {
    HoverHandler {
        onPointChanged: if (!point.pressedButtons) bump.pointerAt(point.position)
    }
    BumpScroll {
        id: bump
        view: view
        enabled: FullScreenModel.isFullScreen
        speed: BumpScrollSpeedModel.speed
    }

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

            CKeyboard {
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

    Loader {
        readonly property bool isWanted: view.width > 0 && view.contentWidth > view.width || view.height > 0 && view.contentHeight > view.height
        onIsWantedChanged: if (isWanted && !item) setSource("DesktopScrollbars.qml", {view: view})
    }
}
