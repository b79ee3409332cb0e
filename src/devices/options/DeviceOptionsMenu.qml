import QtQuick
import Ostrane.Account
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// What can be done with a device. It holds the record that it was opened for, stands beside that one's row wherever the host
// moves it, and closes when the device goes.
CustomMenu {
    id: optionsMenu

    // That shows the devices: it outlives their rows.
    required property Item view
    required property DevicePages pages
    property deviceViewModel held
    property QtObject properties
    readonly property var row: parent
    readonly property string uuidBeside: row && row.device ? row.device.uuid : ""

    signal dazozev(deviceViewModel device)

    function openFor(device: deviceViewModel, row: Item, button: Item) {
        held = device
        // The view keeps the row that the keyboard is in.
        pages.focusDevice(device.uuid)
        parent = row
        openBy(button)
    }

    function closeIfGone() {
        if (visible && (uuidBeside !== held.uuid || !pages.isShown(held.uuid)))
            close()
    }

    objectName: "deviceOptionsMenu"
    minimumWidth: 150
    onVisibleChanged: pages.setMenuOpen(visible)
    onUuidBesideChanged: closeIfGone()

    component Entry: CustomMenuItemButton {
        minimumWidth: 150
        minimumHeight: 39
        hasDivider: true
        textStyle: Theme.typography.headlineSmall(11)
    }

    Entry {
        objectName: "contextMenuDazozev"
        text: AppLocalizations.da_device_options_dazozev
        onTapped: optionsMenu.dazozev(optionsMenu.held)
    }
    Entry {
        objectName: "contextMenuRename"
        offered: optionsMenu.held.canRename
        text: AppLocalizations.file_manager_explorer_context_menu_rename
        onTapped: DeviceAccessModel.beginRenaming(optionsMenu.held)
    }
    Entry {
        objectName: "contextMenuDelete"
        offered: optionsMenu.held.canDelete
        text: AppLocalizations.da_device_options_delete
        onTapped: {
            const device = optionsMenu.held
            MessageDialogs.show(optionsMenu.view, {
                type: MessageType.Question,
                title: device.name,
                message: AppLocalizations.remove_device_confirmation_title
            }, result => {
                if (result === MessageResult.Yes)
                    DeviceAccessModel.removeServer(device)
            })
        }
    }
    Entry {
        objectName: "contextMenuProperties"
        text: AppLocalizations.da_device_options_properties
        // What was changed there may be shown in the list.
        onTapped: optionsMenu.properties = Dialogs.open("qrc:/Ostrane/Settings/DeviceSettingsDialog.qml",
                                                        {uuid: optionsMenu.held.uuid, onClosed: () => DeviceAccessModel.listFilteredServers()})
    }
    CustomSubmenuButton {
        id: favorites
        objectName: "contextMenuAddToFavorites"
        offered: FavoritesModel.rootNode.folders.length > 0
        minimumWidth: 150
        minimumHeight: 39
        hasDivider: true
        text: AppLocalizations.da_device_options_add_to_favorites
        textStyle: Theme.typography.headlineSmall(11)

        Repeater {
            model: favorites.menu.wasOpened ? FavoritesModel.rootNode.folders : []
            delegate: folder
        }
    }
    Entry {
        objectName: "contextMenuRemoveFromFavorites"
        offered: DeviceAccessPageModel.isFolderSelected
        closesMenu: false
        text: AppLocalizations.da_device_options_remove_from_favorites
        onTapped: DeviceAccessModel.removeFromFavorites(optionsMenu.held)
    }

    Component {
        id: folder
        FavoriteFolderButton {
            folderButton: folder
            onChosen: folderId => DeviceAccessModel.addToFavorites(optionsMenu.held, folderId)
        }
    }

    // The next account mustn't find them.
    Connections {
        target: SignInModel
        function onSignedOut() { optionsMenu.properties?.close() }
    }
    Connections {
        target: optionsMenu.pages
        function onRowsChanged() { optionsMenu.closeIfGone() }
    }
    Connections {
        target: DeviceAccessModel
        function onFavoriteChanged(uuid: string) {
            if (uuid === optionsMenu.held.uuid)
                optionsMenu.close()
        }
    }
}
