import QtQuick
import Ostrane.Devices

// In the view around a list of devices: picks up the one that is held for half a second. Whatever takes devices is a
// DropArea with the key "device", and finds the record in `drop.source.device`.
Item {
    id: dragging

    // Its delegates have a `device`.
    required property Flickable list
    // What the pointer carries; it shows this `device`.
    property alias picture: carried.sourceComponent
    // As it was when it was picked up: its row may be gone by now.
    property deviceViewModel device

    TapHandler {
        parent: dragging.parent
        enabled: dragging.enabled
        longPressThreshold: 0.5
        onLongPressed: {
            const place = dragging.parent.mapToItem(dragging.list.contentItem, point.position)
            const row = dragging.list.itemAt(place.x, place.y)
            if (!row)
                return
            dragging.device = row.device
            carried.active = true
        }
    }

    PointHandler {
        id: pointer
        parent: dragging.parent
        onActiveChanged: {
            if (active || !carried.active)
                return
            carried.Drag.drop()
            carried.active = false
        }
    }

    Shortcut {
        sequence: "Escape"
        enabled: carried.active
        onActivated: carried.active = false
    }

    // A finger would scroll the list away from under it.
    Binding {
        target: dragging.list
        property: "interactive"
        value: false
        when: carried.active
    }

    Loader {
        id: carried

        objectName: "draggedDevice"
        parent: dragging.Window.contentItem
        z: 1
        // Beside the pointer, so that it covers nobody's name there.
        x: pointer.point.scenePosition.x + 12
        y: pointer.point.scenePosition.y + 20
        active: false
        visible: active
        Drag.active: active
        Drag.source: dragging
        Drag.keys: ["device"]
        Drag.hotSpot.x: -12
        Drag.hotSpot.y: -20
    }
}
