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

    SearchOverlay {
        z: 2
        anchors.fill: parent
        barStart: sideBar.width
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
