import QtQuick
import QtQuick.Templates as T
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Widgets

// Both computers' files side by side, and below them what is being carried across. Where the session's window is small,
// the content scrolls and the title stays.
Item {
    id: page

    visible: DesktopWindowModel.showsPanels
    // The toolbar beside it stays free.
    clip: true

    Connections {
        target: FileManagerModel
        // It can have been dragged out of sight.
        function onLookedFor() {
            dialog.x = dialog.frame
            dialog.y = dialog.frame
        }
    }

    DraggableDialog {
        id: dialog

        readonly property real frame: 16

        objectName: "fileManagerDialogKey"
        width: box.width + 2 * frame
        height: box.height + 2 * frame
        Accessible.role: Accessible.Dialog
        Accessible.name: AppLocalizations.session_toolbar_file_transfer

        LumoRectangle {
            id: box
            x: dialog.frame
            y: dialog.frame
            width: Math.min(700, page.width - 3 * dialog.frame)
            height: Math.min(700, page.height - 3 * dialog.frame)
            radius: 8
            color: Theme.colors.surfaceContainerLowest
            border.width: 1
            border.color: Theme.blend(Theme.alpha(Theme.colors.outline, 0x29), color)

            LumoText {
                id: title
                x: 16
                height: 36
                verticalAlignment: Text.AlignVCenter
                text: AppLocalizations.session_toolbar_file_transfer
                textStyle: Theme.typography.titleSmall(14)
            }

            Clickable {
                readonly property bool focusInside: true

                objectName: "fileManagerCloseButton"
                x: parent.width - width - 8
                y: 2
                width: 32
                height: 32
                tooltip: AppLocalizations.btn_close
                onTapped: FileManagerModel.startFileManager(false)

                LumoIcon {
                    anchors.centerIn: parent
                    icon: "close"
                    color: Theme.colors.outline
                }
            }

            ScrollArea {
                id: area
                y: title.height
                width: parent.width
                height: parent.height - y - 1
                contentWidth: 700
                contentHeight: Math.max(height, content.implicitHeight)
                T.ScrollBar.vertical: LUMOScrollbar {}
                T.ScrollBar.horizontal: LUMOScrollbar {}

                Loader {
                    id: content
                    width: area.contentWidth
                    active: FileManagerModel.ready
                    focus: active
                    source: "FileManagerContent.qml"
                }
            }

            LumoCircularProgressIndicator {
                objectName: "fileManagerLoadingIndicator"
                anchors.centerIn: parent
                visible: !FileManagerModel.ready
                color: Theme.colors.primaryContainer
            }
        }

        FileErrors {}
        FileDragPreview { parent: dialog }
    }
}
