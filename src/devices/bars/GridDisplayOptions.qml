import QtQuick
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// Whether the cards scroll or come in pages.
LumoRectangle {
    id: options

    implicitWidth: buttons.width
    implicitHeight: 25
    radius: 4
    color: "transparent"
    border.color: Theme.alpha(Theme.colors.outlineVariant, 0x3D)

    component Option: Clickable {
        id: option

        property bool isSelected

        recorded: false
        width: isSelected ? 52 : 32
        height: options.height
        Accessible.role: Accessible.RadioButton
        Accessible.checkable: true
        Accessible.checked: isSelected
        Accessible.name: text

        Item {
            anchors.fill: parent

            LumoIcon {
                x: 8
                anchors.verticalCenter: parent.verticalCenter
                icon: option.icon.name
                size: 16
                color: Theme.colors.outline
            }
            LumoIcon {
                x: 32
                anchors.verticalCenter: parent.verticalCenter
                visible: option.isSelected
                icon: "check"
                size: 12
                color: Theme.colors.primaryContainer
            }
            CustomTooltip {
                message: option.text
                direction: TooltipDirection.Down
            }
        }
    }

    Row {
        id: buttons

        Option {
            objectName: "scrollViewButton"
            isSelected: DeviceAccessGridViewModel.isScrollable
            icon.name: "mouseMoveVertical"
            text: AppLocalizations.da_grid_list_view
            onTapped: DeviceAccessGridViewModel.setGridScrollable(true)
        }
        LumoRectangle {
            width: 1
            height: options.height
            color: options.border.color
        }
        Option {
            objectName: "pageViewButton"
            isSelected: !DeviceAccessGridViewModel.isScrollable
            icon.name: "bookOpenPageVariantOutline"
            text: AppLocalizations.da_grid_page_view
            onTapped: DeviceAccessGridViewModel.setGridScrollable(false)
        }
    }
}
