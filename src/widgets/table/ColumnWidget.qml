import QtQuick
import Ostrane.Widgets

// A column of a ResizableTable: its title, and how wide it may be.
ResizableColumn {
    id: column

    required property int index
    // It counts when the table first shows the column.
    property real initialWidth
    // Always in sight, at the table's end where the columns don't fit.
    property bool pinned
    readonly property var holder: parent
    readonly property ResizableTable table: holder ? holder.table : null

    Accessible.role: Accessible.ColumnHeader
    showDivider: isDragged || !!table && (table.hoveredColumn === index || table.hoveredColumn === index + 1)
    onResized: width => table.layout.resize(index, width)
    onDragEnded: table.layout.endResizing()

    HoverHandler {
        onHoveredChanged: {
            if (hovered)
                column.table.hoveredColumn = column.index
            else if (column.table.hoveredColumn === column.index)
                column.table.hoveredColumn = -1
        }
    }
}
