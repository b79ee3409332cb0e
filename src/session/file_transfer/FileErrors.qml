import QtQuick
import Ostrane.Session
import Ostrane.Widgets

// Tells of the operations that failed, one after the other. While the window isn't in front they wait.
Item {
    id: errors

    property bool isTelling
    readonly property bool isNextDue: visible && !isTelling && FileManagerModel.hasErrorToTell

    onIsNextDueChanged: Qt.callLater(tellNext)

    function tellNext() {
        if (!isNextDue)
            return
        isTelling = true
        MessageDialogs.show(errors, {
            objectName: "fileManagerErrorDialog",
            type: MessageType.Error,
            message: FileManagerModel.takeError()
        }, () => isTelling = false)
    }
}
