import QtQuick
import Ostrane.Devices
import Ostrane.LumoTheme
import Ostrane.Widgets

// A folder of favourites, which takes devices that are dragged onto it.
GroupItemLayout {
    id: row

    // While somebody searches, a folder may have a second row.
    readonly property bool isNaming: FavoritesModel.currentlyEditingFavoriteId === key && FavoritesModel.folders.rowOf(key) === index

    objectName: isAll ? "favoritesSidebarAllDevices" : "groupItem_" + value.id
    leading: FavoritesModel.bulkSelectionMode && !isAll ? tick : null
    // A tick can be taken back at once.
    recorded: !FavoritesModel.bulkSelectionMode
    editor: isNaming ? nameField : null

    LumoRectangle {
        parent: row
        anchors.fill: parent
        visible: drop.containsDrag
        radius: 4
        color: Theme.alpha(Theme.colors.primaryContainer, 0x0A)
        border.width: 1
        border.color: Theme.colors.primaryContainer

        DropArea {
            id: drop
            parent: row
            anchors.fill: parent
            enabled: !row.isAll && !row.isNaming
            keys: ["device"]
            onDropped: drop => DeviceAccessModel.addToFavorites(drop.source.device, row.key)
        }
        // The way to the folders within.
        Timer {
            interval: 700
            running: drop.containsDrag && row.hasChildren && !row.isOpen
            onTriggered: row.list.toggle(row.key, true)
        }
    }

    Component {
        id: tick
        Item {
            implicitWidth: 24
            LumoCheckbox {
                objectName: row.objectName + "_tick"
                anchors.verticalCenter: parent.verticalCenter
                x: -6
                width: 24
                height: 24
                boxSize: 14
                text: row.name
                value: row.value.isTicked
                onChanged: value => FavoritesModel.updateBulkSelection(row.key, value)
            }
        }
    }
    Component {
        id: nameField
        ExtraSideItemTextField {
            name: row.name
            tree: row.list
            rowIndex: row.index
        }
    }
}
