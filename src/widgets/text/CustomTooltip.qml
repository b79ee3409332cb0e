import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// The application's tooltip: put it into the item that it explains. Without a message there is none.
HoverHandler {
    id: handler

    property string message
    property int direction: TooltipDirection.Up
    // The text wraps within it; without one, within the tooltip's own limit.
    property real maximumWidth

    onHoveredChanged: {
        if (hovered)
            LumoTooltips.show(parent, message, 24, direction === TooltipDirection.Down)
        else
            LumoTooltips.hide(parent)
    }
}
