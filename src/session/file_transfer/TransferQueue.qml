import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Session

// What is under way, and how far.
TransferList {
    id: queue

    transfers: FileManagerModel.transferQueue
    emptyText: AppLocalizations.file_manager_queue_empty
    titles: [
        {key: "Name", text: AppLocalizations.file_manager_name, width: 165},
        {key: "Type", text: AppLocalizations.file_manager_type, width: 165},
        {key: "Size", text: AppLocalizations.file_manager_size, width: 165},
        {key: "Status", text: AppLocalizations.file_manager_status, width: 165}
    ]
    row: TransferRow {
        id: row

        required property double bytesDone
        required property int percent

        objectName: "fileManagerQueueRow_" + index
        transfers: queue.transfers
        columns: queue.layout

        Item {
            id: progress
            implicitHeight: 30

            Rectangle {
                objectName: "fileManagerQueueProgress"
                anchors.verticalCenter: parent.verticalCenter
                width: parent.width * 0.7
                height: 4
                radius: 2
                color: Theme.colors.outlineVariant
                Accessible.role: Accessible.ProgressBar
                Accessible.name: row.percent

                Rectangle {
                    width: parent.width * (row.size > 0 ? Math.min(1, row.bytesDone / row.size) : 0)
                    height: parent.height
                    radius: 2
                    color: Theme.colors.primaryContainer
                }
            }
            FileCell {
                x: parent.width * 0.7 + 8
                width: parent.width - x
                height: parent.height
                text: AppLocalizations.file_transferring(row.percent)
            }
        }
    }
}
