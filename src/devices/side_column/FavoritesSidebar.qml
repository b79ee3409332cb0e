import QtQuick
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// The person's own folders. Devices are put into them by dragging, or by their menu.
DAExtraSideLayout {
    id: column

    readonly property bool hasFolders: tree.count > 1

    // What is deleted is what the question named, whatever changes meanwhile.
    function askToDelete(ids: list<string>) {
        if (ids.length === 0)
            return
        MessageDialogs.show(column, {
            type: MessageType.Question,
            title: FavoritesModel.titlesOf(ids),
            message: AppLocalizations.remove_favorite_confirmation_title
        }, result => {
            if (result !== MessageResult.Yes)
                return
            FavoritesModel.deleteFavorites(ids)
            FavoritesModel.bulkSelectionMode = false
        })
    }

    page: "favorites"
    title: AppLocalizations.side_bar_favorites
    searchText: FavoritesModel.searchText
    footer: FavoritesModel.bulkSelectionMode ? bulkFooter : instruction
    onSearched: text => FavoritesModel.searchText = text
    onMenuWanted: (x, y) => {
        const place = mapToItem(tree.contentItem, x, y)
        menu.openFor(tree.itemAt(place.x, place.y) as GroupItemLayout, x, y)
    }
    Component.onDestruction: FavoritesModel.cancelNaming()

    TreeList {
        id: tree

        readonly property GroupItemLayout current: currentItem as GroupItemLayout

        objectName: "favoritesTree"
        Accessible.name: AppLocalizations.side_bar_favorites
        // The bar stands beside the column's handle.
        width: parent.width - (contentHeight > parent.height ? 7 : 0)
        height: Math.min(contentHeight, parent.height)
        model: FavoritesModel.folders
        selectedKey: FavoritesModel.selectedKey
        onChosen: key => {
            if (FavoritesModel.bulkSelectionMode)
                FavoritesModel.updateBulkSelection(key, !FavoritesModel.isTicked(key))
            else
                ShownDevices.chooseFolder(key)
        }
        delegate: FavoriteItem {}

        Keys.onMenuPressed: if (current) menu.openFor(current, 40, tree.mapToItem(column, 0, current.y + current.height - contentY).y)
        Keys.onDeletePressed: if (current && !current.isAll) column.askToDelete([current.key])
        Keys.onPressed: event => {
            event.accepted = event.key === Qt.Key_F2
            if (event.accepted)
                FavoritesModel.beginRenaming(current?.key ?? "")
        }
    }

    Item {
        anchors {
            fill: parent
            topMargin: tree.height
        }

        DAExtraSideBarNoResults { visible: !column.hasFolders && FavoritesModel.searchText !== "" }

        Clickable {
            objectName: "favoritesAddFirst"
            anchors.centerIn: parent
            visible: !column.hasFolders && FavoritesModel.searchText === ""
            text: AppLocalizations.side_bar_favorites_empty
            onTapped: FavoritesModel.addNewEditableNode("")

            Column {
                spacing: 8
                LumoPicture {
                    anchors.horizontalCenter: parent.horizontalCenter
                    name: "da_label_add"
                }
                LumoText {
                    anchors.horizontalCenter: parent.horizontalCenter
                    text: AppLocalizations.side_bar_favorites_empty
                    textStyle: Theme.typography.labelSmall(12)
                    color: Theme.colors.outline
                }
            }
        }
    }

    FavoritesContextMenu {
        id: menu
        parent: column
        onDeletionWanted: id => column.askToDelete([id])
    }

    Connections {
        target: FavoritesModel
        function onFavoriteCreated(id: string) {
            tree.currentIndex = FavoritesModel.folders.rowOf(id)
        }
    }

    Component {
        id: instruction
        LumoText {
            padding: 8
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
            text: AppLocalizations.side_bar_context_menu_instruction
            textStyle: Theme.typography.labelSmall(10)
            color: Theme.colors.outline
        }
    }

    Component {
        id: bulkFooter
        Item {
            implicitHeight: 36

            Clickable {
                objectName: "favoritesDeleteTicked"
                x: 8
                anchors.verticalCenter: parent.verticalCenter
                text: AppLocalizations.side_bar_context_menu_bulk_delete_folders
                padding: 4
                onTapped: column.askToDelete(FavoritesModel.tickedFolders())

                Row {
                    spacing: 4
                    LumoIcon {
                        icon: "deleteOutline"
                        size: 13
                        color: Theme.colors.error
                    }
                    LumoText {
                        text: AppLocalizations.side_bar_context_menu_bulk_delete_folders
                        textStyle: Theme.typography.labelSmall(10)
                        color: Theme.colors.error
                    }
                }
            }
            Clickable {
                objectName: "favoritesLeaveBulk"
                anchors.right: parent.right
                anchors.rightMargin: 12
                anchors.verticalCenter: parent.verticalCenter
                padding: 4
                tooltip: AppLocalizations.btn_close
                onTapped: FavoritesModel.bulkSelectionMode = false

                LumoIcon {
                    icon: "close"
                    size: 16
                    color: Theme.colors.outline
                }
            }
        }
    }
}
