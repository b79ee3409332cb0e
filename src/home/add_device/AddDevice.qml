pragma ComponentBehavior: Bound

import QtQuick
import Ostrane.Home
import Ostrane.LumoTheme

// Brings another computer into the list. It begins with whose computer that is.
Rectangle {
    id: page

    enum Stage { WhoseDevice, MyDevice, InviteUsers, DirectDazozevion }

    property int stage: AddDevice.Stage.WhoseDevice

    color: Theme.colors.surface

    Loader {
        id: view
        anchors.fill: parent
        focus: true
        source: ["WhoseDevice.qml", "DazozevMyDevice.qml", "InviteUsers.qml", "DirectDazozevion.qml"][page.stage]
    }
    Connections {
        target: view.item
        function onWent(stage) { page.stage = stage }
    }
}
