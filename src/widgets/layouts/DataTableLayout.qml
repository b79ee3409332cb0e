import QtQuick
import Ostrane.LumoTheme

// A table of three columns of the same width. `cell` makes what stands in the given `row` and `column`.
Column {
    id: table

    property var columnTitles: []
    property int rowCount
    property Component cell
    readonly property real cellWidth: width * 0.33 - 24

    component Line: LumoRectangle {
        width: table.width
        height: 1
        color: Theme.dividerColor
    }

    Row {
        leftPadding: 24
        spacing: 24

        Repeater {
            model: table.columnTitles
            LumoText {
                required property string modelData
                width: table.cellWidth
                height: 56
                verticalAlignment: Text.AlignVCenter
                elide: Text.ElideRight
                text: modelData
                textStyle: Theme.typography.labelSmall(11)
                color: table.rowCount === 0 ? Theme.colors.outline : Theme.colors.onSurface
            }
        }
    }
    Line {}

    Repeater {
        model: table.rowCount
        Column {
            id: line
            required property int index

            Row {
                leftPadding: 24
                spacing: 24

                Repeater {
                    model: table.columnTitles.length
                    Item {
                        id: place
                        required property int index
                        width: table.cellWidth
                        height: 48

                        Loader {
                            readonly property int row: line.index
                            readonly property int column: place.index
                            anchors.verticalCenter: parent.verticalCenter
                            width: parent.width
                            sourceComponent: table.cell
                        }
                    }
                }
            }
            Line { visible: line.index < table.rowCount - 1 }
        }
    }
}
