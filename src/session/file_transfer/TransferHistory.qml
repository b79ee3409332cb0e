import QtQuick
import Ostrane.L10n
import Ostrane.Session

// What became of the transfers.
TransferList {
    id: history

    readonly property var outcomes: [
        AppLocalizations.file_manager_status_is_pending, AppLocalizations.file_manager_status_in_progress,
        AppLocalizations.file_manager_status_complete, AppLocalizations.file_manager_status_cancelled,
        AppLocalizations.file_manager_status_failed
    ]

    transfers: FileManagerModel.transferHistory
    emptyText: AppLocalizations.file_manager_history_empty
    titles: [
        {key: "Name", text: AppLocalizations.file_manager_name, width: 132},
        {key: "Type", text: AppLocalizations.file_manager_type, width: 132},
        {key: "Size", text: AppLocalizations.file_manager_size, width: 132},
        {key: "Timestamp", text: AppLocalizations.file_manager_timestamp, width: 132},
        {key: "Status", text: AppLocalizations.file_manager_status, width: 132}
    ]
    row: TransferRow {
        id: row

        required property string time
        required property int status

        objectName: "fileManagerHistoryRow_" + index
        transfers: history.transfers
        columns: history.layout
        Accessible.description: sizeText + ", " + history.outcomes[status]

        FileCell { text: row.time }
        FileCell { text: history.outcomes[row.status] }
    }
}
