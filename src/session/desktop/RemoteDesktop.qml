import QtQuick
import QtQuick.Templates as T
import Ostrane.Platform
import Ostrane.Session
import Ostrane.Shell

// The picture of the remote desktop, and what a user does to it. Where there is less room than the desktop takes, scroll
// bars move it.
Item {
    HoverHandler {
        onPointChanged: if (point.pressedButtons === Qt.NoButton) bump.pointerAt(point.position)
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

        T.ScrollBar.vertical: DesktopCanvasScrollbar {
            parent: view
            x: parent.width - width - 2
            y: 4
            height: parent.height - 22
            alwaysShown: ScrollbarVisibilityService.alwaysShowScrollbars
        }
        T.ScrollBar.horizontal: DesktopCanvasScrollbar {
            parent: view
            x: 4
            y: parent.height - height - 2
            width: parent.width - 22
            alwaysShown: ScrollbarVisibilityService.alwaysShowScrollbars
        }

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
}
