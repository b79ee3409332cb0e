import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// A row of a ResizableTable: one item for each column, or a single one across all of them.
FocusScope {
    id: row

    required property int index
    default property alias cells: cells.data
    // By itself as high as the highest cell.
    property real cellHeight: cells.implicitHeight
    // The pointer or the keyboard is here.
    readonly property bool isActive: pointer.hovered || activeFocus
    readonly property TableList list: ListView.view as TableList

    width: list ? list.width : 0
    implicitHeight: cells.height + divider.height
    Accessible.role: Accessible.Row
    Keys.onDownPressed: list.moveFocus(1)
    Keys.onUpPressed: list.moveFocus(-1)
    // The view keeps its current row when it scrolls away, or is sorted away, and with it what is being typed there.
    onActiveFocusChanged: {
        // When a menu or another window gives the focus back, people may have scrolled on.
        if (!activeFocus || list.currentIndex === index)
            return
        list.currentIndex = index
        list.positionViewAtIndex(index, ListView.Contain)
    }

    HoverHandler { id: pointer }

    TableCells {
        id: cells
        width: parent.width
        height: row.cellHeight
        columns: row.list ? row.list.columns : null
    }

    SignedInMenuDivider {
        id: divider
        y: cells.height
        width: parent.width
    }
}
