import QtQuick
import Ostrane.LumoTheme

// The bar over the pages. The search field on its left is the SearchOverlay's.
Rectangle {
    implicitHeight: 65
    color: Theme.colors.surfaceContainerLowest

    LumoRectangle {
        anchors.bottom: parent.bottom
        width: parent.width
        height: 1
        color: Theme.dividerColor
    }
}
