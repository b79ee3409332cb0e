import QtQuick

// Loads the HoverPanel of the item that it stands in, a file of its own, when the pointer first comes there or something
// asks for it:
//
//     BellButton {
//         Keys.onDownPressed: feed.openByKey()
//         HoverPanelOpener { id: feed; panel: Qt.resolvedUrl("FeedPanel.qml") }
//     }
HoverHandler {
    id: opener

    required property url panel
    property var loaded

    function load() {
        if (!loaded)
            loaded = Qt.createComponent(panel).createObject(parent)
        return loaded
    }
    function openByKey() { load().openByKey() }
    function openByPress() { load().openByPress() }

    onHoveredChanged: if (hovered) load()
}
