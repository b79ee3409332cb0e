import QtQuick
import QtQuick.Templates as T
import Ostrane.Session
import Ostrane.Shell

// The scroll bars of the remote desktop. Most desktops fit into their window, so these are loaded when one doesn't.
Item {
    id: bars

    required property Flickable view

    Component.onCompleted: {
        view.T.ScrollBar.vertical = vertical
        view.T.ScrollBar.horizontal = horizontal
    }

    DesktopCanvasScrollbar {
        id: vertical
        parent: bars.view
        x: parent.width - width - 2
        y: 4
        height: parent.height - 22
        alwaysShown: ScrollbarVisibilityService.alwaysShowScrollbars
    }
    DesktopCanvasScrollbar {
        id: horizontal
        parent: bars.view
        x: 4
        y: parent.height - height - 2
        width: parent.width - 22
        alwaysShown: ScrollbarVisibilityService.alwaysShowScrollbars
    }
}
