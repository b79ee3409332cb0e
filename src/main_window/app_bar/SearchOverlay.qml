import QtQuick
import Ostrane.Devices
import Ostrane.MainWindow

// The search field in the app bar and, while the user searches, the panel with what was found. The panel opens around
// the field, which stays where it is and keeps its focus.
Item {
    id: overlay

    // Where the app bar begins.
    readonly property real barStart: SideBarViewModel.width

    visible: ObConnsModel.enabled
    // The field is as new as the account. What the last one looked for goes with it.
    Component.onCompleted: SearchMenuModel.searchText = ""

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
        source: "qrc:/Ostrane/Devices/SearchPanel.qml"
    }

    DevicesSearchBar {
        x: overlay.barStart + 24
        y: 12
        typingArea: panel.item as Item
    }
}
