import QtQml.Models
import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// Tables, cards and the large busy indicator.
Column {
    spacing: 24

    ResizableTable {
        width: 900
        height: 220
        hoveredColumn: 1
        columns: ListModel {
            ListElement { title: "Name"; first: 300 }
            ListElement { title: "Address"; first: 200 }
            ListElement { title: "Last seen"; first: 150 }
        }
        column: ColumnWidget {
            required property string title
            required property int first
            initialWidth: first
            minWidth: 80
            maxWidth: 600
            implicitHeight: 30
            LumoText {
                anchors.fill: parent
                leftPadding: 8
                verticalAlignment: Text.AlignVCenter
                text: title
                textStyle: Theme.typography.titleMedium(16)
            }
        }
        rows: 100
        row: TableRow {
            id: row
            cellHeight: 30
            Repeater {
                model: row.index === 2 ? ["A cell that is alone takes the whole width."]
                                       : ["reception-" + row.index, "192.168.0." + row.index, "3 hours ago"]
                OverflowText {
                    required property string modelData
                    leftPadding: 8
                    verticalAlignment: Text.AlignVCenter
                    text: modelData
                    textStyle: Theme.typography.bodySmall(12)
                }
            }
        }
    }

    Row {
        spacing: 16
        SettingsCardLayout { width: 260; height: 130; icon.name: "cogOutline"; title: "Connections"; description: "Choose how this computer is reached, and by whom." }
        SettingsCardLayout { width: 300; height: 64; icon.name: "lock"; accentColor: Theme.colorExt.purple; title: "Security"; description: "Passwords and keys" }
        EditableLabel { width: 140; text: "Reception" }
        EditableLabel { width: 140; text: "Reception"; editing: true }
    }

    DataTableLayout {
        width: 900
        columnTitles: ["User", "Address", "Since"]
        rowCount: 2
        cell: LumoText { elide: Text.ElideRight; text: ["anna", "10.0.0.7", "12 minutes"][column] }
    }
    DataTableLayout { width: 900; columnTitles: ["User", "Address", "Since"] }
}
