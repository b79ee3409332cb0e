import Ostrane.LumoTheme
import Ostrane.Widgets

// A button of a message dialog.
AppButton {
    minimumWidth: 80
    textStyle: Theme.typography.labelLarge(12)
}
