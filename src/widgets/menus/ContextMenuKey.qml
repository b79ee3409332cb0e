import QtQuick

// Tells when the keyboard asks for a context menu in an item, and where its focus is: `below`, in that item.
Connections {
    required property Item area

    signal pressed(point below)

    target: area ? area.Keys : null
    function onMenuPressed() {
        const focused = area.Window.activeFocusItem
        pressed(area.mapFromItem(focused, 0, focused.height))
    }
}
