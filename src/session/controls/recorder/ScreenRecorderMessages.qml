import QtQuick
import Ostrane.Session

// What the recorder has to say.
Item {
    id: messages

    ScreenRecorderInfoDialog {
        anchors.horizontalCenter: parent.horizontalCenter
        y: 20
        width: Math.min(400, parent.width - 40)
        visible: ScreenRecorderModel.showType !== ScreenRecorderModel.None
    }
    ScreenRecorderResultDialog { parent: messages }
}
