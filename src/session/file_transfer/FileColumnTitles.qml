import QtQuick
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Widgets

// The titles over a list of files, whose rows take their columns from here. Each entry of `titles` has a key, a text, a
// width to begin with and, where the folder can be sorted by it, a `sortKey`.
ResizableTable {
    id: heading

    required property string prefix
    required property var titles
    // Of a list that isn't a folder there is none.
    property FileView view: null

    height: 20
    showHeaderDivider: false
    horizontalScrollEnabled: false
    notifyWhileDragging: true
    columns: titles
    rows: 0
    column: ColumnWidget {
        id: column
        dividerAlignment: Qt.AlignRight

        required property var modelData
        readonly property bool isSortable: !!heading.view && modelData.sortKey !== undefined
        readonly property bool isSorted: isSortable && heading.view.sortKey === modelData.sortKey

        initialWidth: modelData.width
        minWidth: 10
        maxWidth: heading.width

        Clickable {
            objectName: heading.prefix + "SortHeader" + column.modelData.key
            width: column.width
            implicitHeight: 20
            recorded: false
            enabled: column.isSortable
            text: column.modelData.text
            onTapped: FileManagerModel.sortBy(heading.view, column.modelData.sortKey)

            Item {
                anchors.fill: parent

                OverflowText {
                    x: 4
                    width: parent.width - 8 - (direction.visible ? 12 : 0)
                    height: parent.height
                    verticalAlignment: Text.AlignVCenter
                    text: column.modelData.text
                    textStyle: Theme.typography.labelSmall(9)
                    color: Theme.colors.outline
                }
                LumoIcon {
                    id: direction
                    x: parent.width - width - 4
                    anchors.verticalCenter: parent.verticalCenter
                    visible: column.isSorted
                    icon: column.isSorted && heading.view.sortFlag ? "menuDown" : "menuUp"
                    size: 10
                    color: Theme.colors.outline
                }
            }
        }
    }
}
