import QtQuick
import Ostrane.MainWindow
import Ostrane.Shell

// Everything that the main window shows.
DazozevAppNavigator {
    anchors.fill: parent

    ViewerScreen {
        anchors.fill: parent
    }
}
