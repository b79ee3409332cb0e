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
    readonly property var view: ListView.view
    // The pointer or the keyboard is here: whatever a row needs only then can be made now.
    readonly property bool isActive: pointer.hovered || activeFocus

    width: ListView.view ? ListView.view.width : 0
    implicitHeight: cells.height + divider.height
    Accessible.role: Accessible.Row
    Keys.onDownPressed: row.view.moveFocus(1)
    Keys.onUpPressed: row.view.moveFocus(-1)
    // The view keeps its current row when it scrolls away, or is sorted away, and with it what is being typed there.
    onActiveFocusChanged: {
        // When a menu or another window gives the focus back, people may have scrolled on.
        if (!activeFocus || ListView.view.currentIndex === index)
            return
        ListView.view.currentIndex = index
        ListView.view.positionViewAtIndex(index, ListView.Contain)
    }

    HoverHandler { id: pointer }

    TableCells {
        id: cells
        width: parent.width
        height: row.cellHeight
        columns: row.view ? row.view.columns : null
    }

    SignedInMenuDivider {
        id: divider
        y: cells.height
        width: parent.width
    }
}
