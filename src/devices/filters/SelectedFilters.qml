import QtQuick
import QtQuick.Templates as T
import Ostrane.Devices
import Ostrane.LumoTheme
import Ostrane.Widgets

// The chips of the chosen filters, which scroll sideways.
ScrollArea {
    id: strip

    // Somebody is choosing: what comes now is seen.
    property bool showsNew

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

        // Once it has its place.
        property Item chosen

        spacing: 8
        onPositioningComplete: {
            if (chosen)
                strip.showItem(chosen)
            chosen = null
        }

        Repeater {
            model: DeviceFilters.selected
            onItemAdded: (index, item) => { if (strip.showsNew) chips.chosen = item }
            ActiveFilterButtonSelector { objectName: "daActiveFilter" + filter.name + "Button" }
        }
    }
}
