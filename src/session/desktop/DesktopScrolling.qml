import QtQuick
import QtQuick.Templates as T
import Ostrane.Session
import Ostrane.Shell

// Moves a remote desktop that takes more room than there is: by scroll bars and, where it fills the screen, by the pointer
// at an edge.
Item {
    id: scrolling

    required property Flickable view

    width: view.width
    height: view.height
    Component.onCompleted: {
        view.T.ScrollBar.vertical = vertical
        view.T.ScrollBar.horizontal = horizontal
    }

    HoverHandler {
        parent: scrolling.view.parent
        onPointChanged: if (!point.pressedButtons) bump.pointerAt(point.position)
    }
    BumpScroll {
        id: bump
        view: scrolling.view
        enabled: FullScreenModel.isFullScreen
        speed: BumpScrollSpeedModel.speed
    }

    DesktopCanvasScrollbar {
        id: vertical
        x: parent.width - width - 2
        y: 4
        height: parent.height - 22
        alwaysShown: ScrollbarVisibilityService.alwaysShowScrollbars
    }
    DesktopCanvasScrollbar {
        id: horizontal
        x: 4
        y: parent.height - height - 2
        width: parent.width - 22
        alwaysShown: ScrollbarVisibilityService.alwaysShowScrollbars
    }
}
