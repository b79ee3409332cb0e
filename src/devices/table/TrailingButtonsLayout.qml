import QtQuick
import Ostrane.Devices
import Ostrane.L10n

// The buttons at the end of a device's row.
Item {
    id: buttons

    // The pointer or the keyboard is in the row.
    property bool active
    // How much of the column's right end can't be seen: the buttons then stand before it, over other columns.
    property real overhang
    property color color

    signal dazozev()
    signal menuWanted(Item button)

    Rectangle {
        x: row.x - 8
        width: row.width + 28
        height: parent.height
        visible: buttons.overhang > 0
        color: buttons.color
    }

    Row {
        id: row
        x: parent.width - width - 20 - buttons.overhang
        anchors.verticalCenter: parent.verticalCenter
        spacing: 8

        TrailingButton {
            objectName: "dazozev"
            active: buttons.active
            icon: "lanConnect"
            text: AppLocalizations.da_device_options_dazozev
            padded: true
            highlighted: true
            onTapped: buttons.dazozev()
        }

        TrailingButton {
            id: more
            objectName: "menuButton"
            eventName: ""
            active: buttons.active
            icon: "dotsHorizontal"
            text: AppLocalizations.da_list_option_actions
            padded: true
            highlighted: true
            onTapped: buttons.menuWanted(more)
        }
    }
}
