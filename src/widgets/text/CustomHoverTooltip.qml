import QtQuick

// A dark note beside an item, there at once while the pointer is over it: put this into the item.
HoverHandler {
    id: tooltip

    property string message
    property QtObject popup
    readonly property bool isWanted: hovered && message !== ""

    onIsWantedChanged: {
        if (popup)
            popup.destroy()
        popup = isWanted ? Qt.createComponent("HoverTooltipPopup.qml").createObject(parent, {parent: parent, message: Qt.binding(() => tooltip.message)}) : null
    }
}
