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

        Row {
            id: chips

            // A filter chosen just now is seen, once it has its place.
            property Item chosen

            spacing: 8
            onPositioningComplete: {
                if (chosen)
                    strip.showItem(chosen)
                chosen = null
            }

            Repeater {
                model: DeviceFilters.selected
                onItemAdded: (index, item) => { if (filterSelector.isOpen) chips.chosen = item }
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
