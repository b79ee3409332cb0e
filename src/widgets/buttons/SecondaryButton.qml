import Ostrane.LumoTheme
import Ostrane.Widgets

// A way back, or a side road.
AppButton {
    property int fontSize: 14

    textStyle: Theme.typography.labelLarge(fontSize)
}
