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

        // Most mice have only the one wheel.
        WheelHandler {
            onWheel: event => {
                strip.contentX = Math.max(0, Math.min(strip.contentWidth - strip.width, strip.contentX - event.angleDelta.y))
            }
        }

        // A filter chosen just now is seen, once it has its place.
        Connections {
            id: choice

            property Item chosen

            target: chosen ? bar.Window.window : null
            function onFrameSwapped() {
                strip.showItem(choice.chosen)
                choice.chosen = null
            }
        }

        Row {
            id: chips
            spacing: 8

            Repeater {
                model: DeviceAccessModel.selectedFilters
                onItemAdded: (index, item) => { if (filterSelector.isOpen) choice.chosen = item }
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
                    text: AppLocalizations.da_grid_zoom_out
                    onTapped: DeviceAccessGridViewModel.decreaseZoom()
                }
                BarButton {
                    objectName: "zoomInButton"
                    enabled: DeviceAccessGridViewModel.canIncreaseZoom
                    icon.name: "magnifyPlus"
                    text: AppLocalizations.da_grid_zoom_in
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
