import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme
import Ostrane.MainWindow

// The pages of a section of the collapsed side bar, beside its tab while the pointer is there. With the keyboard, the
// right arrow leads into it, and Escape or the left arrow out again.
T.Popup {
    id: menu

    required property SideBarTab tab
    required property Component pages
    readonly property bool isPointerThere: tab.item?.hovered || overPages.hovered

    function focusPages() {
        focus = true
        open()
        contentItem.nextItemInFocusChain().forceActiveFocus(Qt.TabFocusReason)
    }

    parent: tab
    x: 48
    implicitWidth: implicitContentWidth
    implicitHeight: implicitContentHeight
    margins: 8
    closePolicy: T.Popup.CloseOnEscape | T.Popup.CloseOnPressOutsideParent
    onIsPointerThereChanged: {
        if (isPointerThere)
            open()
    }
    onClosed: focus = false

    Timer {
        interval: 300
        running: menu.opened && !menu.focus && !menu.isPointerThere
        onTriggered: menu.close()
    }

    contentItem: Loader {
        sourceComponent: menu.pages
        Keys.onLeftPressed: menu.close()

        HoverHandler {
            id: overPages
        }
    }

    background: CustomDecoration {
        bgColor: Theme.colors.surfaceContainerLow
        radius: Theme.menuRadius
        withShadow: true
    }
}
