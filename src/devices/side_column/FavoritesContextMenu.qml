import QtQuick
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.Widgets

// What can be done with a folder of favourites or, beside them, with all.
CustomMenu {
    id: menu

    // Empty beside the folders.
    property string folderId
    readonly property bool isOfFolder: folderId !== ""

    signal deletionWanted(string id)

    function openFor(row: GroupItemLayout, x: real, y: real) {
        folderId = row && !row.isAll ? row.key : ""
        openAt(x, y)
    }

    component Entry: DropDownMenuItem {
        minimumWidth: 83
        enabled: !FavoritesModel.bulkSelectionMode
    }

    objectName: "favoritesContextMenu"

    Entry {
        objectName: "favoritesAddFolder"
        offered: !menu.isOfFolder
        text: AppLocalizations.side_bar_context_menu_add
        onTapped: FavoritesModel.addNewEditableNode("")
    }
    Entry {
        objectName: "favoritesBulkDelete"
        offered: !menu.isOfFolder
        enabled: !FavoritesModel.isEmpty && !FavoritesModel.bulkSelectionMode
        text: AppLocalizations.side_bar_context_menu_bulk_delete
        onTapped: FavoritesModel.bulkSelectionMode = true
    }
    Entry {
        objectName: "favoritesAddNested"
        offered: menu.isOfFolder
        text: AppLocalizations.side_bar_context_menu_add_nested
        onTapped: FavoritesModel.addNewEditableNode(menu.folderId)
    }
    Entry {
        objectName: "favoritesRename"
        offered: menu.isOfFolder
        text: AppLocalizations.file_manager_explorer_context_menu_rename
        onTapped: FavoritesModel.beginRenaming(menu.folderId)
    }
    Entry {
        objectName: "favoritesDelete"
        offered: menu.isOfFolder
        text: AppLocalizations.side_bar_context_menu_delete
        onTapped: menu.deletionWanted(menu.folderId)
    }
}
