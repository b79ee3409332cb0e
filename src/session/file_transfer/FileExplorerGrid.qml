import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Widgets

// A folder as tiles.
FocusScope {
    id: explorer

    required property FileView view
    required property string prefix
    readonly property var folder: view
    readonly property alias entries: grid

    focus: true

    ScrollingGrid {
        id: grid

        readonly property int pageSize: 4 * Math.floor(height / cellHeight)

        objectName: explorer.prefix + "Grid"
        anchors.fill: parent
        focus: true
        activeFocusOnTab: true
        currentIndex: 0
        highlightFollowsCurrentItem: true
        highlightMoveDuration: 0
        cellWidth: Math.floor(width / 4)
        cellHeight: cellWidth
        model: explorer.view
        T.ScrollBar.vertical: LUMOScrollbar {}
        Accessible.role: Accessible.List
        Accessible.name: explorer.view.machineName

        delegate: FileDetailsGrid {
            id: tile

            required property int index

            objectName: explorer.prefix + "GridTile_" + index
            width: grid.cellWidth
            height: grid.cellHeight
            border.width: GridView.isCurrentItem && grid.activeFocus ? 1 : 0
            border.color: Theme.colors.primaryContainer

            FilePress {
                objectName: explorer.prefix + "DragSource_" + tile.index
                anchors.fill: parent
                view: explorer.view
                name: tile.name
                onPressed: {
                    grid.currentIndex = tile.index
                    grid.forceActiveFocus(Qt.MouseFocusReason)
                }
            }
        }

        Connections {
            target: explorer.folder
            function onReached(row) { grid.currentIndex = row }
            function onFolderChanged() {
                grid.currentIndex = 0
                grid.positionViewAtBeginning()
            }
        }
    }
}
