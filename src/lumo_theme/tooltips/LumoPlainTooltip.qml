import QtQuick
import Ostrane.LumoTheme

// A tooltip for an item that has none of its own: put this into the item.
HoverHandler {
    property string message
    property bool preferBelow: true
    property real maximumWidth: 400
    property real verticalOffset: 24

    onHoveredChanged: LumoTooltips.toggle(parent, message, hovered, preferBelow, maximumWidth, verticalOffset)
}
