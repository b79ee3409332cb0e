import QtQuick
import QtQuick.Templates as T
import Ostrane.Widgets

// Entries of a CustomMenu that there can be thousands of, so they are made as they come into sight. They are all as high as
// `entryHeight`, and have their `index`.
ScrollingList {
    id: list

    required property CustomMenu menu
    required property real entryHeight
    readonly property real room: Math.min(menu.maximumHeight, menu.room.height - 2 * menu.margins) - menu.topPadding - menu.bottomPadding
    readonly property real cornerRadius: menu.radius - menu.padding
    readonly property Item focused: Window.activeFocusItem

    // The way on begins there.
    function showEntry(index: int) {
        forceLayout()
        currentIndex = index
        positionViewAtIndex(index, ListView.Center)
        currentItem?.forceActiveFocus(Qt.TabFocusReason)
    }

    width: parent.width
    height: implicitHeight
    // Known at once, or it would open at the first entry.
    implicitHeight: Math.min(room, entryHeight * count)
    keyNavigationEnabled: true
    keyNavigationWraps: true
    highlightMoveDuration: 0
    T.ScrollBar.vertical: LUMOScrollbar {}
    Component.onCompleted: menu.list = list
    // The pointer leads through the entries too.
    onFocusedChanged: if (focused?.parent === contentItem) currentIndex = focused.index
}
