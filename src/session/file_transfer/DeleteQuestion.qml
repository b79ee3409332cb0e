import QtQuick
import Ostrane.L10n
import Ostrane.Session
import Ostrane.Widgets

// Asks before files are deleted. It goes by itself once there are none of them left to delete.
Loader {
    id: question

    required property FileView view
    readonly property bool isWanted: view.namesToDelete.length > 0
    // People go on reading these, whatever becomes of the files.
    property var names: []
    // Nobody reads on, and tens of thousands of names would keep the window busy for seconds.
    readonly property int mostNames: 500

    active: false
    onIsWantedChanged: {
        if (!isWanted)
            return
        names = Array.from(view.namesToDelete)
        active = true
    }
    sourceComponent: MessageDialog {
        objectName: "fileManagerDeleteConfirmDialog"
        type: MessageType.Question
        visible: question.isWanted
        message: AppLocalizations.file_manager_delete_file_or_folder(
            question.names.slice(0, question.mostNames).join(", ") + (question.names.length > question.mostNames ? ", …" : ""),
            question.names.length)
        onClosed: Qt.callLater(() => question.active = question.isWanted)
        onAnswered: result => {
            if (result === MessageResult.Yes)
                FileManagerModel.deleteAsked(question.view)
            else
                question.view.stopAsking()
        }
    }
}
