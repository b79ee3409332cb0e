import QtQuick
import Ostrane.LumoTheme
import Ostrane.MainWindow
import Ostrane.Shell

// Everything that the main window shows. Until it's known whether somebody is signed in, its own page is empty.
DazozevAppNavigator {
    anchors.fill: parent

    Rectangle {
        anchors.fill: parent
        color: ViewerScreenState.hasFrame ? Theme.colors.surface : Theme.colors.surfaceContainerHighest

        Loader {
            anchors.fill: parent
            focus: true
            active: ViewerScreenState.hasFrame
            sourceComponent: MainFrame {}
        }

        // Nothing of it can be seen by itself, so the page doesn't wait for it.
        Loader {
            asynchronous: true
            source: "Notices.qml"
        }
    }
}
