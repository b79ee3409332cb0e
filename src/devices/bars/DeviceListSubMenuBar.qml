import QtQuick
import QtQuick.Templates as T
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// Over the devices: what they are narrowed by, and how they are shown.
Item {
    id: bar

    implicitHeight: 33

    DeviceListFilterSelector { id: filterSelector }

    ScrollArea {
        id: strip

        anchors {
            left: filterSelector.right
            leftMargin: 8
            right: view.left
            rightMargin: 8
        }
        height: parent.height
        flickableDirection: Flickable.HorizontalFlick
        contentWidth: chips.width
        T.ScrollBar.horizontal: LUMOScrollbar { }

        Row {
            id: chips
            spacing: 8

            Repeater {
                model: DeviceAccessModel.selectedFilters
                ActiveFilterButtonSelector { objectName: "daActiveFilter" + filter.name + "Button" }
            }
        }
    }

    Loader {
        id: view
        anchors.right: parent.right
        sourceComponent: DeviceAccessModel.isGridView ? gridControls : tableControls
    }

    Component {
        id: gridControls
        Row {
            spacing: 8

            GridDisplayOptions {}
            Row {
                BarButton {
                    objectName: "zoomOutButton"
                    enabled: DeviceAccessGridViewModel.canDecreaseZoom
                    icon.name: "magnifyMinus"
                    onTapped: DeviceAccessGridViewModel.decreaseZoom()
                }
                BarButton {
                    objectName: "zoomInButton"
                    enabled: DeviceAccessGridViewModel.canIncreaseZoom
                    icon.name: "magnifyPlus"
                    onTapped: DeviceAccessGridViewModel.increaseZoom()
                }
            }
            ViewOptionSelector {}
        }
    }

    Component {
        id: tableControls
        Row {
            spacing: 8

            LumoText {
                height: 25
                visible: bar.width > 480
                verticalAlignment: Text.AlignVCenter
                text: AppLocalizations.da_menu_list_items
                textStyle: Theme.typography.headlineSmall(10)
                color: Theme.colors.outline
            }
            DevicePerPageSelector {}
            ListSectionOptions {}
            ViewOptionSelector {}
        }
    }
}
