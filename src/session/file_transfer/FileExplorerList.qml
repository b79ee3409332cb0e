import QtQuick
import QtQuick.Templates as T
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Shell
import Ostrane.Widgets

// A folder as a table.
FocusScope {
    id: explorer

    required property FileView view
    required property string prefix
    readonly property var folder: view
    readonly property alias entries: list

    focus: true

    FileColumnTitles {
        id: titles
        width: parent.width
        prefix: explorer.prefix
        view: explorer.view
        titles: [
            {key: "Name", text: AppLocalizations.file_manager_name, width: 95.875, sortKey: FileViewSortKeys.Name},
            {key: "Type", text: AppLocalizations.file_manager_type, width: 44.25},
            {key: "Size", text: AppLocalizations.file_manager_size, width: 51.625, sortKey: FileViewSortKeys.Size},
            {key: "Status", text: AppLocalizations.file_manager_modified, width: 103.25, sortKey: FileViewSortKeys.LastModified}
        ]
    }

    ScrollingList {
        id: list

        readonly property int pageSize: Math.floor(height / 30)

        objectName: explorer.prefix + "List"
        y: titles.height
        width: parent.width
        height: parent.height - y
        focus: true
        activeFocusOnTab: true
        highlightMoveDuration: 0
        model: explorer.view
        T.ScrollBar.vertical: LUMOScrollbar {}
        Accessible.role: Accessible.Table
        Accessible.name: explorer.view.machineName

        delegate: FileDetails {
            id: row

            required property int index
            required property string modified
            required property bool isRenaming

            objectName: explorer.prefix + "Row_" + index
            // The list would cut off the frame's right side on a screen with one and a half pixels to each logical one.
            width: ListView.view ? ListView.view.width - 1 : 0
            columns: titles.layout
            sizeText: isDirectory ? "" : Formats.formatBytesToString(size)
            border.width: ListView.isCurrentItem && list.activeFocus ? 1 : 0
            border.color: Theme.colors.primaryContainer

            // The list gives its current row the focus again when the files come in another order.
            onActiveFocusChanged: {
                if (activeFocus && isRenaming && renaming.item)
                    renaming.focus = true
            }

            FileCell { text: row.modified }

            FilePress {
                parent: row
                objectName: explorer.prefix + "DragSource_" + row.index
                anchors.fill: parent
                view: explorer.view
                name: row.name
                onPressed: {
                    list.currentIndex = row.index
                    list.forceActiveFocus(Qt.MouseFocusReason)
                }
            }
            Loader {
                id: renaming

                readonly property bool isWanted: row.isRenaming

                parent: row
                x: 20
                y: 2
                // Above what takes the row's presses.
                z: 1
                // Over the type, which is a part of the name.
                width: Math.max(90, titles.layout.widths.length > 1 ? titles.layout.widths[0] + titles.layout.widths[1] - x : 0)
                active: false
                onIsWantedChanged: {
                    // A field that went with the keyboard would leave it to the remote desktop.
                    if (!isWanted && activeFocus)
                        row.focus = true
                    active = isWanted
                }
                sourceComponent: FileRenameField { view: explorer.view }
                onLoaded: {
                    // The list gives its current row the focus, and keeps that row when it scrolls out of sight.
                    list.currentIndex = row.index
                    focus = true
                    const field = item as FileRenameField
                    // A row that comes back goes on where the typing was.
                    if (field.text === row.name)
                        field.input.selectAll()
                }
            }
        }

        Connections {
            target: explorer.folder
            function onReached(row) { list.currentIndex = row }
            function onFolderChanged() {
                list.currentIndex = 0
                list.positionViewAtBeginning()
            }
        }
    }
}
