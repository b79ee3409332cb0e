import QtQuick
import Ostrane.LumoTheme
import Ostrane.MainWindow

// The side bar, the app bar and the page.
Item {
    id: frame

    CustomSideBar {
        id: sideBar
        z: 1
        height: parent.height
    }

    Rectangle {
        id: appBar
        x: sideBar.width
        width: parent.width - x
        height: 65
        color: Theme.colors.surfaceContainerLowest

        LumoRectangle {
            y: 64
            width: parent.width
            height: 1
            color: Theme.dividerColor
        }
    }

    // Lies over the page too: it covers everything while somebody searches.
    AppBarContent {
        z: 2
        anchors.fill: parent
        focus: true
    }

    Loader {
        id: sideColumn
        x: sideBar.width
        y: appBar.height
        width: (item as Item)?.width ?? 0
        height: parent.height - y
        source: ViewerScreenState.sideColumn
        onLoaded: item.maxWidth = Qt.binding(() => Math.max(200, frame.width - sideBar.width - 500))
    }

    Loader {
        anchors {
            fill: parent
            leftMargin: sideBar.width + sideColumn.width
            topMargin: appBar.height
        }
        clip: true
        source: ViewerScreenState.page
    }
}
