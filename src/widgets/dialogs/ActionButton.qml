import Ostrane.LumoTheme
import Ostrane.Widgets

// A button of a message dialog.
AppButton {
    implicitWidth: Math.max(80, implicitContentWidth + leftPadding + rightPadding)
    textStyle: Theme.typography.labelLarge(12)
}
