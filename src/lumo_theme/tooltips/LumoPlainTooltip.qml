import QtQuick
import Ostrane.LumoTheme

// A tooltip for an item that has none of its own: put this into the item.
HoverHandler {
    property string message
    property real verticalOffset: 24
    property bool preferBelow: true

    onHoveredChanged: {
        if (hovered)
            LumoTooltips.show(parent, message, verticalOffset, preferBelow)
        else
            LumoTooltips.hide(parent)
    }
}
