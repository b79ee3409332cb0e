import QtQuick
import QtQuick.Templates as T
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Widgets

// The files of a pane, as a list or as a grid, with the pane's menu. Files from the other pane can be dropped anywhere here.
FocusScope {
    id: files

    required property FileView view
    required property string prefix
    // The one that the keyboard is at.
    readonly property string currentName: entries && entries.currentItem ? entries.currentItem.name : ""
    readonly property var loaded: shown.item
    readonly property var entries: loaded ? loaded.entries : null

    function moveTo(index: int) {
        entries.currentIndex = Math.max(0, Math.min(index, entries.count - 1))
    }

    // A key that is held down opens one folder and not all those within it.
    function open(event: var) {
        if (!event.isAutoRepeat)
            FileManagerModel.navigateToFolder(view, currentName)
    }

    Keys.onSpacePressed: event => view.press(currentName, event.modifiers)
    Keys.onReturnPressed: event => open(event)
    Keys.onEnterPressed: event => open(event)
    Keys.onDeletePressed: view.askToDeleteAt(currentName)
    Keys.onEscapePressed: event => {
        event.accepted = FileManagerModel.drag.isActive
        FileManagerModel.drag.end()
    }
    Keys.onPressed: event => {
        event.accepted = true
        if (event.key === Qt.Key_F2 && view.isListView)
            FileManagerModel.startRename(view, currentName)
        else if (event.key === Qt.Key_Backspace && !event.isAutoRepeat)
            FileManagerModel.navigateFolderUp(view)
        else if (event.key === Qt.Key_Home)
            moveTo(0)
        else if (event.key === Qt.Key_End)
            moveTo(entries.count)
        else if (event.key === Qt.Key_PageUp)
            moveTo(entries.currentIndex - entries.pageSize)
        else if (event.key === Qt.Key_PageDown)
            moveTo(entries.currentIndex + entries.pageSize)
        else if (event.matches(StandardKey.SelectAll))
            view.selectAll()
        else
            event.accepted = false
    }
    // The list keeps the presses of its arrow keys to itself.
    Keys.onReleased: event => {
        if ([Qt.Key_Up, Qt.Key_Down, Qt.Key_Left, Qt.Key_Right, Qt.Key_Home, Qt.Key_End, Qt.Key_PageUp, Qt.Key_PageDown].includes(event.key))
            view.leadTo(currentName)
    }

    Loader {
        id: shown
        anchors.fill: parent
        focus: true
        sourceComponent: files.view.isListView ? list : grid
    }
    Component {
        id: list
        FileExplorerList {
            view: files.view
            prefix: files.prefix
        }
    }
    Component {
        id: grid
        FileExplorerGrid {
            view: files.view
            prefix: files.prefix
        }
    }

    Item {
        y: files.view.isListView ? 20 : 0
        width: parent.width
        height: parent.height - y

        Loader {
            anchors.fill: parent
            active: files.view.isListed && files.view.isEmpty
            sourceComponent: files.view.accessDenied ? accessDenied : empty
        }
        Component {
            id: accessDenied
            FileManagerAccessDenied {}
        }
        Component {
            id: empty
            FileManagerEmptyExplorer {}
        }

        DropArea {
            objectName: files.prefix + "DropTarget"
            anchors.fill: parent
            onDropped: FileManagerModel.drop(files.view)
        }
    }

    ContextMenu {
        onPointed: (x, y) => {
            const place = files.entries.mapFromItem(files, x, y)
            const index = files.entries.indexAt(place.x + files.entries.contentX, place.y + files.entries.contentY)
            if (index < 0)
                return
            files.entries.currentIndex = index
            files.entries.forceActiveFocus(Qt.MouseFocusReason)
            files.view.include(files.currentName)
        }
        onSummoned: files.view.include(files.currentName)

        FileMenuEntry {
            objectName: files.prefix + "fileManagerContextMenuRename"
            offered: files.view.selectedCount === 1 && files.view.isListView
            text: AppLocalizations.file_manager_explorer_context_menu_rename
            onTapped: FileManagerModel.startRename(files.view, files.view.firstSelected())
        }
        FileMenuEntry {
            objectName: files.prefix + "fileManagerContextMenuTransfer"
            offered: files.view.selectedCount > 0
            text: AppLocalizations.file_manager_explorer_context_menu_transfer
            onTapped: FileManagerModel.transferSelected(files.view)
        }
        FileMenuEntry {
            objectName: files.prefix + "fileManagerContextMenuRefresh"
            text: AppLocalizations.refresh_btn
            onTapped: FileManagerModel.refresh(files.view)
        }
    }
}
