import QtQuick
import Ostrane.L10n
import Ostrane.Session
import Ostrane.Widgets

// Asks before files are deleted. It names them all, and goes by itself once there are none of them left to delete.
Loader {
    id: question

    required property FileView view
    readonly property bool isWanted: view.namesToDelete.length > 0

    active: false
    onIsWantedChanged: if (isWanted) active = true
    sourceComponent: MessageDialog {
        objectName: "fileManagerDeleteConfirmDialog"
        type: MessageType.Question
        visible: question.isWanted
        message: AppLocalizations.file_manager_delete_file_or_folder(
            MessageDialogs.escaped(question.view.namesToDelete.join(", ")), question.view.namesToDelete.length)
        onClosed: Qt.callLater(() => question.active = question.isWanted)
        onAnswered: result => {
            if (result === MessageResult.Yes)
                FileManagerModel.deleteAsked(question.view)
            else
                question.view.stopAsking()
        }
    }
}
