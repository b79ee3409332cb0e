import QtQuick
import Ostrane.Session

// What the recorder has to say.
Item {
    id: messages

    ScreenRecorderInfoDialog {
        anchors.horizontalCenter: parent.horizontalCenter
        // Clear of what the toolbar's buttons are explained by.
        y: 50
        width: Math.min(400, parent.width - 40)
        visible: ScreenRecorderModel.showType !== ScreenRecorderModel.None
    }
    ScreenRecorderResultDialog { parent: messages }
}
