import QtQuick
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.Widgets

// A file as a row of a table. What else the row tells is put into it, a cell for each further column.
LumoRectangle {
    id: details

    required property string name
    required property string extension
    required property bool isDirectory
    required property double size
    required property bool isSelected
    property string sizeText: Formats.formatBytesToString(size)
    property alias columns: cells.columns
    default property alias furtherCells: cells.data

    height: 30
    radius: 4
    color: isSelected ? Theme.alpha(Theme.colors.primaryContainer, 0x1A) : "transparent"
    Accessible.role: Accessible.Row
    Accessible.name: name
    Accessible.selectable: true
    Accessible.selected: isSelected

    TableCells {
        id: cells
        width: parent.width
        height: parent.height

        FileCell {
            text: details.name
            icon: details.isDirectory ? "folder" : "file"
            iconColor: details.isSelected ? Theme.colors.primaryContainer : Theme.colors.outlineVariant
        }
        FileCell { text: details.extension }
        FileCell { text: details.sizeText }
    }
}
