import QtQuick
import Ostrane.Connection
import Ostrane.L10n
import Ostrane.Session
import Ostrane.Widgets

// How a session has ended, with a way out: a window in full screen has no frame with buttons.
Column {
    spacing: 24

    DazozevionProgress { width: parent.width }
    PrimaryButton {
        objectName: "endedSessionCloseButton"
        anchors.horizontalCenter: parent.horizontalCenter
        width: Math.max(144, implicitWidth)
        height: 40
        text: AppLocalizations.btn_close
        onTapped: DesktopWindowModel.close()
    }
}
