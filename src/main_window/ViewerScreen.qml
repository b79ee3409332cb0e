import QtQuick
import Ostrane.LumoTheme
import Ostrane.MainWindow

// The main window's own page. Until it's known whether somebody is signed in, it's empty.
Rectangle {
    color: ViewerScreenState.hasFrame ? Theme.colors.surface : Theme.colors.surfaceContainerHighest

    Loader {
        anchors.fill: parent
        active: ViewerScreenState.hasFrame
        sourceComponent: MainFrame {}
    }

    Loader {
        active: ViewerScreenState.hasDrawn
        source: "Notices.qml"
    }
}
