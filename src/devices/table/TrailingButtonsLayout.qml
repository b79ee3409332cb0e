import QtQuick
import Ostrane.Devices
import Ostrane.L10n

// The buttons at the end of a device's row.
Item {
    id: buttons

    // The pointer or the keyboard is in the row.
    property bool active

    signal dazozev()
    signal menuWanted(Item button)

    Row {
        x: parent.width - width - 20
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
