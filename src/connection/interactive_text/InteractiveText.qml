import QtQuick
import Ostrane.Connection

// The questions of a server, over whatever the window shows. They are there only as long as they are open, so that no
// field keeps what was typed into it.
Loader {
    id: questions

    readonly property bool isOpen: InteractiveTextModel.isOpen

    anchors.fill: parent
    onIsOpenChanged: {
        if (isOpen && !item)
            setSource("InteractiveTextWindow.qml", {parent: questions})
    }

    Connections {
        target: questions.item
        function onClosed() {
            Qt.callLater(() => {
                if (!questions.isOpen)
                    questions.source = ""
            })
        }
    }
}
