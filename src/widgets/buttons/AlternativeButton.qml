import Ostrane.LumoTheme
import Ostrane.Widgets

// The other choice, often to cancel. Where it does nothing, disable it.
AppButton {
    property int fontSize: 14

    foregroundColor: Theme.colors.secondary
    textStyle: Theme.typography.labelLarge(fontSize)
    backgroundColor: Theme.alpha(Theme.colors.primaryContainer, 0x1A)
    disabledForegroundColor: Theme.colors.outlineVariant
    disabledBackgroundColor: Theme.alpha(Theme.colors.outlineVariant, 0x1A)
}
