import QtQuick
import Ostrane.Devices
import Ostrane.LumoTheme
import Ostrane.Widgets

// Stands beside a view of devices and is how the keyboard gets around in it: the Tab key leads to the view as a whole, the
// arrow keys lead from device to device. Nothing but these keys scrolls, and they go by the device, not by its row.
//
// It also tells the pages while a pointer is down on the view, which it covers, so that nothing moves away from under it.
Item {
    id: keys

    required property DevicePages pages
    // Its rows are the pages' rows.
    required property ItemView list
    // Side by side.
    property int columns: 1
    readonly property bool visualFocus: activeFocus && pages.focusedRow < 0
    readonly property bool focusInside: true

    signal opened(deviceViewModel device)
    signal menuWanted(deviceViewModel device, Item row)

    function isInSight(item: Item): bool {
        return item !== null && item.y + item.height > list.contentY && item.y < list.contentY + list.height
    }
    function goTo(row: int) {
        pages.focusRow(row)
        list.positionViewAtIndex(pages.focusedRow, ItemView.Contain)
    }
    function goBy(rows: int) {
        if (pages.focusedRow < 0)
            goTo(Math.max(0, list.indexAt(list.contentX + 1, list.contentY + 40)))
        else if (pages.focusedRow + rows >= 0 && pages.focusedRow + rows < list.count)
            goTo(pages.focusedRow + rows)
    }
    // What can't be seen is shown first.
    function act(what: var) {
        if (pages.focusedRow < 0)
            return
        if (isInSight(list.currentItem))
            what()
        else
            goTo(pages.focusedRow)
    }

    activeFocusOnTab: list.count > 0
    Accessible.role: Accessible.List
    Accessible.name: pages.focusedDevice.name
    Keys.onUpPressed: goBy(-columns)
    Keys.onDownPressed: goBy(columns)
    Keys.onLeftPressed: event => columns > 1 ? goBy(-1) : event.accepted = false
    Keys.onRightPressed: event => columns > 1 ? goBy(1) : event.accepted = false
    Keys.onReturnPressed: event => event.isAutoRepeat || act(() => opened(pages.focusedDevice))
    Keys.onEnterPressed: event => event.isAutoRepeat || act(() => opened(pages.focusedDevice))
    Keys.onSpacePressed: event => event.isAutoRepeat || act(() => menuWanted(pages.focusedDevice, list.currentItem))
    Keys.onMenuPressed: act(() => menuWanted(pages.focusedDevice, list.currentItem))
    Keys.onPressed: event => {
        const page = columns * Math.max(1, Math.floor(list.height / (list.currentItem ? list.currentItem.height : 30)) - 1)
        event.accepted = true
        if (event.key === Qt.Key_Home)
            goTo(0)
        else if (event.key === Qt.Key_End)
            goTo(list.count - 1)
        else if (event.key === Qt.Key_PageUp)
            goTo(Math.max(0, pages.focusedRow - page))
        else if (event.key === Qt.Key_PageDown)
            goTo(pages.focusedRow + page)
        else if (event.key === Qt.Key_F10 && event.modifiers & Qt.ShiftModifier)
            act(() => menuWanted(pages.focusedDevice, list.currentItem))
        else
            event.accepted = false
    }

    LumoRectangle {
        parent: keys.list.currentItem
        anchors.fill: parent
        z: 1
        visible: keys.activeFocus
        radius: 4
        color: "transparent"
        border.width: 2
        border.color: Theme.colors.primary
    }

    // The view keeps its current row when that is out of sight, and with it a name that is being typed there.
    Connections {
        target: keys.pages
        function onRowsChanged() {
            const list = keys.list
            if (list.currentIndex === -1 && keys.pages.focusedRow === -1)
                return
            // It would scroll to see the row whole.
            list.forceLayout()
            const place = list.contentY
            list.currentIndex = keys.pages.focusedRow
            list.contentY = place
        }
        function onOpened() {
            keys.list.positionViewAtBeginning()
            // With the space above the first one.
            keys.list.contentY -= keys.list.topMargin
        }
    }

    PointHandler {
        onActiveChanged: keys.pages.setPressed(active)
    }
    Component.onCompleted: pages.focusDevice("")
    Component.onDestruction: pages.forgetPress()
}
