import QtQuick
import Ostrane.Devices
import Ostrane.LumoTheme
import Ostrane.MainWindow

// The search field in the app bar and, while the user searches, the panel with what was found. The panel opens around
// the field, which stays where it is and keeps its focus.
Item {
    id: overlay

    // Where the app bar begins.
    property real barStart

    visible: ObConnsModel.enabled

    // A click beside the panel closes it and does nothing else.
    MouseArea {
        anchors.fill: parent
        visible: panel.active
        hoverEnabled: true
        acceptedButtons: Qt.AllButtons
        onPressed: SearchMenuModel.hideSearchMenu()
        onWheel: wheel => wheel.accepted = true
    }

    Loader {
        id: panel

        x: overlay.barStart - 1
        width: 403
        height: SearchMenuModel.showDazozevToAddressItem ? 301 : 257
        active: overlay.visible && SearchMenuModel.isMenuShown
        sourceComponent: Rectangle {
            objectName: "searchOverlay"
            radius: 8
            color: Theme.colors.surfaceContainerLowest
            border.color: Theme.colors.outlineVariant

            // Presses between the results are none beside the panel.
            MouseArea {
                anchors.fill: parent
                hoverEnabled: true
                acceptedButtons: Qt.AllButtons
                onWheel: wheel => wheel.accepted = true
            }

            Item {
                anchors {
                    fill: parent
                    margins: 12
                    topMargin: 68
                    leftMargin: 24
                    rightMargin: 24
                }

                SearchMenuDevicesPage {
                    anchors.fill: parent
                    visible: !SearchMenuModel.isNothingFound
                }
                Loader {
                    anchors.centerIn: parent
                    active: SearchMenuModel.isNothingFound
                    sourceComponent: NothingFound {}
                }
            }
        }
    }

    DevicesSearchBar {
        x: overlay.barStart + 24
        y: 12
    }
}
