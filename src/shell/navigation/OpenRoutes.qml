pragma ComponentBehavior: Bound

import QtQml
import QtQuick
import QtQuick.Templates as T
import Ostrane.Shell

// The main window's open named pages, over its own page.
Item {
    id: routes

    // Popups, so that they lie above the dialogs that were open before them, and below later ones.
    Instantiator {
        model: DazozevAppNavigationService
        delegate: T.Popup {
            id: route

            required property url page

            parent: routes
            width: routes.width
            height: routes.height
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
