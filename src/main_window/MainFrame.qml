import QtQuick
import Ostrane.MainWindow

// The side bar, the app bar and the page. They come with the window's first picture; the page follows.
Item {
    CustomSideBar {
        id: sideBar
        height: parent.height
    }

    SideBarDivider {
        z: 1
        height: parent.height
    }

    Loader {
        z: 2
        anchors.fill: parent
        active: ViewerScreenState.hasDrawn
        source: "SearchOverlay.qml"
    }

    CustomAppBar {
        id: appBar
        x: sideBar.width
        width: parent.width - x
    }

    Loader {
        anchors {
            fill: parent
            leftMargin: sideBar.width
            topMargin: appBar.height
        }
        clip: true
        source: ViewerScreenState.page
    }
}
