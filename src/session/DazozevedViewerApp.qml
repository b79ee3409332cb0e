import QtQuick
import Ostrane.LumoTheme

// Everything that a viewer window shows.
Rectangle {
    anchors.fill: parent
    color: Theme.colors.surface
}
