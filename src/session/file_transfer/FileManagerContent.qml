import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Widgets

// The panes with the way from one to the other between them, and the transfers below.
FocusScope {
    id: content

    focus: true
    implicitHeight: column.height

    Column {
        id: column
        width: parent.width
        spacing: 16

        Row {
            anchors.horizontalCenter: parent.horizontalCenter

            FileExplorer {
                objectName: "localExplorer"
                view: FileManagerModel.localView
                focus: true
            }

            Column {
                anchors.bottom: parent.bottom
                leftPadding: 8
                rightPadding: 8
                bottomPadding: 60
                spacing: 8

                TransferButton {
                    objectName: "fileManagerTransferToRemote"
                    source: FileManagerModel.localView
                    target: FileManagerModel.remoteView
                    eventName: "transferToRemote"
                    glyph: "arrowRightCircle"
                    text: AppLocalizations.file_manager_explorer_to_remote
                }
                TransferButton {
                    objectName: "fileManagerTransferToLocal"
                    source: FileManagerModel.remoteView
                    target: FileManagerModel.localView
                    eventName: "transferToLocal"
                    glyph: "arrowLeftCircle"
                    text: AppLocalizations.file_manager_explorer_to_local
                    tooltipDirection: TooltipDirection.Down
                }
            }

            FileExplorer {
                objectName: "remoteExplorer"
                view: FileManagerModel.remoteView
            }
        }

        FileManagerFooterSection { width: parent.width }
    }
}
