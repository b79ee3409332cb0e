import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme

// A panel that opens while the pointer is over its owner, the item that it stands in, and closes 300 ms after the pointer
// has left both. A key may lead into it; Escape or the left arrow leads out again:
//
//     BellButton {
//         id: bell
//         Keys.onDownPressed: feed.openByKey()
//         HoverPanel { id: feed; x: bell.width - width; y: bell.height + 12; Feed {} }
//     }
//
// What it holds is made when it first opens. In a window without room for the place it was given, it moves into it.
T.Popup {
    id: panel

    default property Component content
    // Stays open, for example while a menu or a question of its own is.
    property bool held
    // What it shows, once it has been open.
    readonly property Item view: holder.item as Item
    readonly property bool isPointerThere: (overOwner?.hovered ?? false) || (overPanel?.hovered ?? false)

    function openByKey() {
        focus = true
        open()
        holder.nextItemInFocusChain().forceActiveFocus(Qt.TabFocusReason)
    }

    // By a finger or a click. It has the focus, and so stays when no pointer is there.
    function openByPress() {
        focus = true
        open()
        forceActiveFocus(Qt.MouseFocusReason)
    }

    implicitWidth: implicitContentWidth + leftPadding + rightPadding
    implicitHeight: implicitContentHeight + topPadding + bottomPadding
    margins: 8
    closePolicy: T.Popup.CloseOnEscape | T.Popup.CloseOnPressOutsideParent
    onIsPointerThereChanged: {
        if (isPointerThere && parent.enabled)
            open()
    }
    onAboutToShow: holder.active = true
    onClosed: focus = false

    HoverHandler {
        id: overOwner
        parent: panel.parent
    }

    Timer {
        interval: 300
        running: panel.opened && !panel.held && !panel.activeFocus && !panel.isPointerThere
        onTriggered: panel.close()
    }

    contentItem: Loader {
        id: holder
        active: false
        sourceComponent: panel.content
        Keys.onLeftPressed: panel.close()

        HoverHandler {
            id: overPanel
        }
    }

    background: CustomDecoration {
        bgColor: Theme.colors.surfaceContainerLow
        radius: Theme.menuRadius
        withShadow: true
    }
}
