import QtQuick
import QtQuick.Templates as T
import Ostrane.Connection
import Ostrane.Platform
import Ostrane.Session
import Ostrane.Shell

// The surface on which the remote desktop is shown. Where it has less room than the desktop, scroll bars move it.
ClientSurface {
    id: canvas

    windowModel: DesktopWindowModel
    Component.onCompleted: MultiWindowManager.synchroniseWindowData()

    Loader {
        anchors.fill: parent
        focus: true
        active: DesktopCanvasModel.hasTexture
        sourceComponent: Flickable {
            id: view

            contentWidth: DesktopCanvasModel.textureSize.width
            contentHeight: DesktopCanvasModel.textureSize.height
            clip: true
            // The wheel and drags are the remote computer's.
            interactive: false
            boundsBehavior: Flickable.StopAtBounds
            onContentXChanged: MultiWindowManager.sendScrollOffset(Qt.point(contentX, contentY))
            onContentYChanged: MultiWindowManager.sendScrollOffset(Qt.point(contentX, contentY))

            T.ScrollBar.vertical: DesktopCanvasScrollbar {
                parent: canvas
                x: parent.width - width - 2
                y: 4
                height: parent.height - 22
                alwaysShown: ScrollbarVisibilityService.alwaysShowScrollbars
            }
            T.ScrollBar.horizontal: DesktopCanvasScrollbar {
                parent: canvas
                x: 4
                y: parent.height - height - 2
                width: parent.width - 22
                alwaysShown: ScrollbarVisibilityService.alwaysShowScrollbars
            }

            MouseHandler {
                width: view.contentWidth
                height: view.contentHeight
                session: CDesktopModel
                windows: MultiWindowManager

                CKeyboard {
                    objectName: "remoteDesktop"
                    anchors.fill: parent
                    focus: true
                    session: CDesktopModel

                    TextureItem {
                        anchors.fill: parent
                        textureId: DesktopCanvasModel.textureId
                    }
                }
            }
        }
    }

    DazozevionProgress {
        anchors.centerIn: parent
        width: parent.width - 32
        visible: !DesktopCanvasModel.hasTexture
    }
}
