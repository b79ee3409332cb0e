import QtQuick
import Ostrane.Devices
import Ostrane.LumoTheme
import Ostrane.Widgets

// A folder of favourites, and beside it the menu of those in it.
CustomSubmenuButton {
    id: entry

    required property treeNode modelData
    // For the folders within.
    property Component folderButton

    signal chosen(string folderId)

    objectName: "favoriteFolder_" + modelData.id
    opensMenu: modelData.folders.length > 0
    minimumWidth: 150
    minimumHeight: 39
    hasDivider: true
    text: opensMenu ? modelData.title + "..." : modelData.title
    textStyle: Theme.typography.headlineSmall(11)
    onTapped: chosen(modelData.id)

    Repeater {
        model: entry.menu.wasOpened ? entry.modelData.folders : []
        delegate: entry.folderButton
    }
}
