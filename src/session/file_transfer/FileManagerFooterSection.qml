import QtQuick
import QtQuick.Templates as T
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Shell
import Ostrane.Widgets

// The transfers: those that are under way, and those that have ended.
FocusScope {
    id: footer

    property bool isHistoryTab
    readonly property TransferView transfers: isHistoryTab ? FileManagerModel.transferHistory : FileManagerModel.transferQueue

    implicitHeight: box.y + box.height + 8

    Row {
        id: tabs
        x: 16

        FooterTab {
            objectName: "fileManagerQueueTab"
            text: AppLocalizations.file_manager_queue
            isActive: !footer.isHistoryTab
            onTapped: footer.isHistoryTab = false
        }
        FooterTab {
            objectName: "fileManagerHistoryTab"
            text: AppLocalizations.file_manager_history
            isActive: footer.isHistoryTab
            onTapped: footer.isHistoryTab = true
        }
    }
    SignedInMenuDivider {
        x: 16
        y: tabs.height - 1
        width: 308
    }

    LumoRectangle {
        id: box
        x: (parent.width - width) / 2
        y: tabs.height + 16
        width: 670
        height: 200
        radius: 4
        color: "transparent"
        border.width: 1
        border.color: Theme.alpha(Theme.colors.outlineVariant, 0x3D)

        TransferQueue {
            x: 5
            y: 5
            width: parent.width - 10
            height: total.y - y - 1
            visible: !footer.isHistoryTab
        }
        TransferHistory {
            x: 5
            y: 5
            width: parent.width - 10
            height: total.y - y - 1
            visible: footer.isHistoryTab
        }
        SignedInMenuDivider {
            x: 5
            y: total.y - 1
            width: parent.width - 10
        }

        Item {
            id: total
            x: 5
            y: parent.height - height - 5
            width: parent.width - 10
            height: 30

            LumoText {
                objectName: "fileManagerTotalSize"
                x: 8
                height: parent.height
                verticalAlignment: Text.AlignVCenter
                text: AppLocalizations.file_manager_total_size(Formats.formatBytesToString(footer.transfers.totalSize), footer.transfers.count)
                textStyle: Theme.typography.labelSmall(9)
                color: Theme.colors.outline
            }
            Row {
                anchors.right: parent.right
                anchors.verticalCenter: parent.verticalCenter

                FileManagerIconButton {
                    objectName: "fileManagerDeleteHistoryItemButton"
                    eventName: "fileManagerDeleteHistoryItem"
                    enabled: footer.isHistoryTab && footer.transfers.hasSelection
                    glyph: "trashCan"
                    text: AppLocalizations.file_manager_explorer_delete_btn
                    onTapped: FileManagerModel.transferHistory.removeSelected()
                }
                FileManagerIconButton {
                    objectName: "fileManagerStopTransferButton"
                    eventName: "fileManagerStopTransfer"
                    enabled: !footer.isHistoryTab && footer.transfers.hasSelection
                    glyph: "stopCircle"
                    text: AppLocalizations.file_manager_explorer_stop_btn
                    onTapped: FileManagerModel.stopSelectedTransfer()
                }
            }
        }
    }
}
