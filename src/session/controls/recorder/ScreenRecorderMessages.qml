import QtQuick
import Ostrane.Session

// What the recorder has to say.
Item {
    ScreenRecorderInfoDialog {
        anchors.horizontalCenter: parent.horizontalCenter
        // Clear of what the toolbar's buttons are explained by.
        y: 50
        width: Math.min(400, parent.width - 40)
        visible: ScreenRecorderModel.showType !== ScreenRecorderModel.None
    }
    ScreenRecorderResultDialog {
        anchors.centerIn: parent
        width: Math.min(380, parent.width)
        height: Math.min(200, parent.height)
        visible: ScreenRecorderModel.showResult
    }
}
