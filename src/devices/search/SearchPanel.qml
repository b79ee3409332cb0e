import QtQuick
import Ostrane.Devices
import Ostrane.LumoTheme

// What the search has found. The search field lies over its upper part.
LumoRectangle {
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
