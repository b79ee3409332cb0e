import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme
import Ostrane.Widgets

// A table whose columns people make wider or narrower by the edges of their titles. `columns` and `rows` are models;
// their delegates are a ColumnWidget with its title in it, and a TableRow with its cells in it.
//
// Only the rows in sight exist. A menu for a row belongs beside the table, then it outlives the row.
Rectangle {
    id: table

    property alias columns: titles.model
    property alias column: titles.delegate
    property alias rows: list.model
    property alias row: list.delegate
    readonly property alias availableWidth: table.width
    readonly property alias columnWidths: widths.widths
    property alias notifyWhileDragging: widths.notifyWhileDragging
    property bool showHeaderDivider: true
    property bool horizontalScrollEnabled: true
    readonly property alias isScrollable: upright.visible
    // How far the columns have scrolled.
    readonly property alias contentX: sideways.contentX
    // The column whose title the pointer is over.
    property int hoveredColumn: -1
    readonly property alias layout: widths
    readonly property alias rowList: list

    // Work out each column's `initialWidth` now.
    signal initialWidthsWanted()
    signal columnWidthsReported(var widths)

    implicitHeight: list.contentHeight
    Accessible.role: Accessible.Table
    // Opaque, so nothing beneath has to be drawn again while the rows scroll.
    color: Theme.colors.surfaceContainerLowest

    ColumnWidths {
        id: widths
        titles: titleCells
        availableWidth: table.width
        scrollX: sideways.contentX
        onInitialWidthsWanted: table.initialWidthsWanted()
        onReported: widths => table.columnWidthsReported(widths)
    }

    Item {
        id: heading
        width: widths.tableWidth
        implicitHeight: titleCells.implicitHeight + (table.showHeaderDivider ? 1 : 0)

        TableCells {
            id: titleCells
            readonly property var table: table
            columns: widths

            Repeater { id: titles }
        }
        SignedInMenuDivider {
            y: titleCells.implicitHeight
            width: parent.width
            visible: table.showHeaderDivider
        }
    }

    ScrollArea {
        id: sideways
        anchors.fill: parent
        interactive: table.horizontalScrollEnabled
        flickableDirection: Flickable.HorizontalFlick
        contentWidth: widths.tableWidth
        contentHeight: height
        T.ScrollBar.horizontal: LUMOScrollbar {
            id: level
            height: 5 + topPadding + bottomPadding
            visible: table.horizontalScrollEnabled && size > 0 && size < 1
        }

        TableList {
            id: list

            // The titles get their height only later, and belong into sight then.
            property bool isAtTop: true

            columns: widths
            width: widths.tableWidth
            // The scroll bar covers no row.
            height: sideways.height - (level.visible ? level.height : 0)
            T.ScrollBar.vertical: upright
            onContentYChanged: isAtTop = contentY <= originY
            header: Item {
                width: heading.width
                height: heading.implicitHeight
                onHeightChanged: if (heading.parent === this && list.isAtTop) list.positionViewAtBeginning()
                Component.onCompleted: heading.parent = this
            }
        }
    }

    LUMOScrollbar {
        id: upright
        anchors.right: parent.right
        height: parent.height
    }
}
