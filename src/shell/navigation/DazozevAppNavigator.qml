pragma ComponentBehavior: Bound

import QtQml
import QtQuick
import QtQuick.Templates as T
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

    // Popups, so that they lie above the dialogs that were open before them, and below later ones.
    Instantiator {
        model: DazozevAppNavigationService
        delegate: T.Popup {
            id: route

            required property url page

            parent: navigator
            width: navigator.width
            height: navigator.height
            visible: true
            modal: true
            focus: true
            closePolicy: T.Popup.NoAutoClose

            Loader {
                anchors.fill: parent
                focus: true
                source: route.page
            }
        }
        onObjectRemoved: (index, popup) => popup.close()
    }
}
