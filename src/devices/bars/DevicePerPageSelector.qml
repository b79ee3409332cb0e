import QtQuick
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// How many devices a page of the table has: typed, or by the arrows.
LumoRectangle {
    id: selector

    implicitWidth: 48
    implicitHeight: 25
    radius: 2
    color: "transparent"
    border.color: Theme.colors.outline

    LUMOTextField {
        id: field

        // What the model makes of the text, and what it had when the text is gone.
        function refill() {
            text = DeviceAccessListViewModel.devicesPerPage
        }

        objectName: "devicesPerPage"
        x: 4
        width: 26
        boxHeight: selector.height
        horizontalContentPadding: 0
        outlineWidth: 0
        maximumLength: 9
        inputFilter: /\d*/
        textStyle: Theme.typography.displaySmall(10)
        color: Theme.colors.outline
        Accessible.name: AppLocalizations.da_menu_list_items
        onEdited: text => {
            if (text !== "") {
                DeviceAccessListViewModel.setDevicesPerPage(Number(text))
                refill()
            }
        }
        onFocusLost: refill()
        Keys.onUpPressed: DeviceAccessListViewModel.increaseDevicesPerPage()
        Keys.onDownPressed: DeviceAccessListViewModel.decreaseDevicesPerPage()
        Component.onCompleted: refill()

        Connections {
            target: DeviceAccessListViewModel
            function onChanged() { field.refill() }
        }
    }

    component Arrow: Clickable {
        id: arrow
        width: 14
        height: 12
        recorded: false
        focusPolicy: Qt.NoFocus
        // The field does the same by its arrow keys.
        Accessible.ignored: true
        LumoIcon {
            anchors.centerIn: parent
            icon: arrow.icon.name
            size: 11
            color: Theme.colors.outline
        }
    }

    Column {
        anchors.right: parent.right
        anchors.rightMargin: 2
        anchors.verticalCenter: parent.verticalCenter

        Arrow {
            objectName: "increaseDevicesPerPage"
            icon.name: "chevronUp"
            onTapped: DeviceAccessListViewModel.increaseDevicesPerPage()
        }
        Arrow {
            objectName: "decreaseDevicesPerPage"
            icon.name: "chevronDown"
            onTapped: DeviceAccessListViewModel.decreaseDevicesPerPage()
        }
    }
}
