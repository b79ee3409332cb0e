import QtQuick
import Ostrane.Shell

// The main window's own page, which is its content, and the open named pages over it.
Item {
    id: navigator

    default property alias content: home.data

    Item {
        id: home

        anchors.fill: parent
        visible: !DazozevAppNavigationService.covered
    }

    // Most windows never open one.
    Loader {
        anchors.fill: parent
        active: DazozevAppNavigationService.hasOpened
        source: Qt.resolvedUrl("OpenRoutes.qml")
    }
}
