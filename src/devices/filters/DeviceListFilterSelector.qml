import QtQuick
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// Chooses what the devices can be narrowed by. Each choice gets a chip of its own beside this button.
Clickable {
    id: selector

    readonly property alias isOpen: menu.isOpen

    objectName: "daFilterButton"
    implicitWidth: 45
    implicitHeight: 25
    recorded: false
    tooltip: AppLocalizations.da_filter_search
    onTapped: menu.toggle()

    background: LumoButtonBackground {
        radius: 4
        color: Theme.alpha(Theme.colors.onSurface, selector.hovered || selector.down ? 0x14 : 0)
        border.color: Theme.alpha(Theme.colors.outlineVariant, 0x3D)
    }

    Item {
        anchors.fill: parent
        Row {
            anchors.centerIn: parent
            LumoIcon { icon: "filter"; size: 12; color: Theme.colors.outline }
            LumoIcon { icon: "plus"; size: 12; color: Theme.colors.outline }
        }
    }

    LaterMenu {
        id: menu
        file: "qrc:/Ostrane/Devices/DeviceFilterMenu.qml"
    }
}
