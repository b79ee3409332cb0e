import Ostrane.LumoTheme
import Ostrane.Widgets

// The application's tooltip: put it into the item that it explains. Without a message there is none.
LumoPlainTooltip {
    property int direction: TooltipDirection.Up

    preferBelow: direction === TooltipDirection.Down
}
