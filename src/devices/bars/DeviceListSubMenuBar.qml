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
                Loader {
                    required property DeviceFilter filter
                    Component.onCompleted: setSource("ActiveFilterButtonSelector.qml", {objectName: "daActiveFilter" + filter.name + "Button", filter: filter})
                }
            }
        }
    }

    // Only those of the view that is shown are loaded.
    Loader {
        id: view
        anchors.right: parent.right
        source: DeviceAccessModel.isGridView ? "GridControls.qml" : "TableControls.qml"
        onLoaded: if (!DeviceAccessModel.isGridView) item.isNarrow = Qt.binding(() => bar.width <= 480)
    }
}
