import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Session

// What can be done in a pane. Everything is always there; what makes no sense now is greyed.
Item {
    id: buttons

    required property FileView view
    required property string prefix

    implicitHeight: 30

    FileManagerIconButton {
        objectName: buttons.prefix + "RefreshButton"
        eventName: buttons.prefix + "Refresh"
        anchors.verticalCenter: parent.verticalCenter
        glyph: "sync"
        text: AppLocalizations.file_manager_explorer_refresh_btn
        onTapped: FileManagerModel.refresh(buttons.view)
    }

    Row {
        anchors.centerIn: parent
        // Between those at the ends, one and two.
        anchors.horizontalCenterOffset: -12.5

        FileManagerIconButton {
            objectName: buttons.prefix + "HomeButton"
            eventName: buttons.prefix + "Home"
            glyph: "home"
            text: AppLocalizations.file_manager_explorer_home_btn
            onTapped: FileManagerModel.navigateHome(buttons.view)
        }
        FileManagerIconButton {
            objectName: buttons.prefix + "DirUpButton"
            eventName: buttons.prefix + "DirUp"
            glyph: "folderUpload"
            text: AppLocalizations.file_manager_explorer_dir_up_btn
            onTapped: FileManagerModel.navigateFolderUp(buttons.view)
        }
        FileManagerIconButton {
            objectName: buttons.prefix + "ToggleHiddenFilesButton"
            eventName: buttons.prefix + "ToggleHiddenFiles"
            glyph: buttons.view.showHiddenFiles ? "folderEye" : "folder"
            text: buttons.view.showHiddenFiles ? AppLocalizations.file_manager_explorer_do_not_show_hidden_files_btn
                                               : AppLocalizations.file_manager_explorer_show_hidden_files_btn
            onTapped: FileManagerModel.toggleHiddenFiles(buttons.view)
        }
        FileManagerIconButton {
            objectName: buttons.prefix + "AddDirButton"
            eventName: buttons.prefix + "AddDir"
            enabled: buttons.view.isListed
            glyph: "folderPlus"
            text: AppLocalizations.file_manager_base_folder_name
            onTapped: FileManagerModel.createFolder(buttons.view, AppLocalizations.file_manager_base_folder_name)
        }
        FileManagerIconButton {
            objectName: buttons.prefix + "DeleteFileButton"
            eventName: buttons.prefix + "DeleteFile"
            enabled: buttons.view.selectedCount > 0
            glyph: "trashCan"
            text: AppLocalizations.file_manager_explorer_delete_btn
            onTapped: buttons.view.askToDelete()
        }
    }

    Row {
        anchors.right: parent.right
        anchors.verticalCenter: parent.verticalCenter

        FileManagerIconButton {
            objectName: buttons.prefix + "ToggleMultiSelectButton"
            eventName: buttons.prefix + "ToggleMultiSelect"
            glyph: buttons.view.multiSelectMode ? "select" : "selectMultiple"
            text: buttons.view.multiSelectMode ? AppLocalizations.file_manager_explorer_single_select_btn
                                               : AppLocalizations.file_manager_explorer_multi_select_btn
            onTapped: buttons.view.toggleMultiSelectMode()
        }
        FileManagerIconButton {
            objectName: buttons.prefix + "ToggleViewTypeButton"
            eventName: buttons.prefix + "ToggleViewType"
            glyph: buttons.view.isListView ? "windowMaximize" : "formatListBulleted"
            text: buttons.view.isListView ? AppLocalizations.file_manager_explorer_grid_view_btn
                                          : AppLocalizations.file_manager_explorer_list_view_btn
            onTapped: buttons.view.toggleViewType()
        }
    }
}
