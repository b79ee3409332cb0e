import QtQuick
import Ostrane.Connection
import Ostrane.Session
import Ostrane.Widgets

// Everything that a viewer window shows.
Item {
    anchors.fill: parent

    DazozevedViewer { anchors.fill: parent }
    InteractiveText {}
    HostMessageBoxes {}
    FileDialogs {}
}
