import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// The application's tooltip: put it into the item that it explains. Without a message there is none.
HoverHandler {
    id: handler

    property string message
    property int direction: TooltipDirection.Up
    property real maximumWidth: 400

    onHoveredChanged: {
        if (hovered)
            LumoTooltips.show(parent, message, 24, direction === TooltipDirection.Down, maximumWidth)
        else
            LumoTooltips.hide(parent)
    }
}
