import QtQuick
import Ostrane.LumoTheme
import Ostrane.MainWindow

// The bar over the pages. The search field on its left is the SearchOverlay's, and what stands at its end is in
// AppBarEnd.qml.
Rectangle {
    implicitHeight: 65
    color: Theme.colors.surfaceContainerLowest

    LumoRectangle {
        anchors.bottom: parent.bottom
        width: parent.width
        height: 1
        color: Theme.dividerColor
    }

    Loader {
        anchors.right: parent.right
        anchors.rightMargin: 24
        anchors.verticalCenter: parent.verticalCenter
        active: ViewerScreenState.hasDrawn
        source: "AppBarEnd.qml"
    }
}
