import QtQuick
import Ostrane.Session
import Ostrane.Widgets

// Tells of the operations that failed, one after the other.
Item {
    id: errors

    property bool isTelling

    function tellNext() {
        if (isTelling || !FileManagerModel.hasErrors)
            return
        isTelling = true
        MessageDialogs.show(errors, {
            objectName: "fileManagerErrorDialog",
            type: MessageType.Error,
            message: MessageDialogs.escaped(FileManagerModel.takeError()).replace(/\n/g, "<br>")
        }, () => {
            isTelling = false
            tellNext()
        })
    }

    Component.onCompleted: tellNext()

    Connections {
        target: FileManagerModel
        function onErrorsChanged() { errors.tellNext() }
    }
}
