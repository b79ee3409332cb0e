import Ostrane.LumoTheme

// The main action of a row or beside a field.
LumoIconButton {
    iconColor: Theme.colors.onPrimary
    backgroundColor: Theme.colors.primary
    disabledBackgroundColor: Theme.alpha(Theme.colors.onSurface, 0x1A)
    radius: 16
}
