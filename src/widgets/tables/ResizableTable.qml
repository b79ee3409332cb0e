
import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme
import Ostrane.Widgets

// A table whose columns people make wider or narrower by the edges of their titles. Each of `columns` has its first
// `width`, its `minWidth` and `maxWidth`, and what `header` shows of it.
//
// The rows are a model and its delegate: a TableRow with one cell for each column, or any item of its own.
Item {
    id: table

    property alias columns: widths.columns
    property Component header
    property alias model: list.model
    property alias delegate: list.delegate
    readonly property alias columnWidths: widths
    readonly property alias list: list
    property bool notifyWhileDragging
    property bool showHeaderDivider: true
    property bool horizontalScrollEnabled: true
    property int dividerAlignment: Qt.AlignHCenter
    // The column that the pointer is over.
    property int hoveredColumn: -1

    signal columnWidthsReported(var widths)

    implicitHeight: list.contentHeight

    ColumnWidths {
        id: widths
        availableWidth: table.width
        onAdapted: table.columnWidthsReported(widths.widths)
    }

    ScrollArea {
        id: sideways
        anchors.fill: parent
        interactive: table.horizontalScrollEnabled
        flickableDirection: Flickable.HorizontalFlick
        contentWidth: widths.tableWidth
        contentHeight: height
        T.ScrollBar.horizontal: LUMOScrollbar { visible: table.horizontalScrollEnabled && size > 0 && size < 1 }

        ScrollingList {
            id: list

            property ColumnWidths columns: widths

            width: widths.tableWidth
            height: sideways.height
            T.ScrollBar.vertical: upright

            header: Column {
                width: widths.tableWidth

                TableRow {
                    columns: widths
                    width: parent.width

                    Repeater {
                        model: table.columns
                        ResizableColumn {
                            id: cell
                            required property int index
                            required property var modelData

                            wantedWidth: widths.widths[index] || 0
                            minimumWidth: modelData.minWidth
                            maximumWidth: modelData.maxWidth
                            showDivider: table.hoveredColumn === index || table.hoveredColumn === index + 1
                            dividerAlignment: table.dividerAlignment
                            implicitHeight: title.implicitHeight
                            onResized: width => {
                                widths.resize(index, width)
                                if (table.notifyWhileDragging)
                                    table.columnWidthsReported(widths.widths)
                            }
                            onDragEnded: table.columnWidthsReported(widths.widths)

                            HoverHandler { onHoveredChanged: table.hoveredColumn = hovered ? cell.index : -1 }

                            Loader {
                                id: title
                                property var column: cell.modelData
                                property int index: cell.index
                                width: parent.width
                                sourceComponent: table.header
                            }
                        }
                    }
                }
                Rectangle {
                    width: parent.width
                    height: 1
                    visible: table.showHeaderDivider
                    color: Theme.alpha(Theme.colors.outlineVariant, 0x3D)
                }
            }
        }
    }

    LUMOScrollbar {
        id: upright
        anchors.right: parent.right
        height: parent.height
        orientation: Qt.Vertical
    }
}
