import Ostrane.LumoTheme

LumoIconButton {
    iconColor: Theme.colors.onPrimary
    backgroundColor: Theme.colors.primary
    disabledBackgroundColor: Theme.alpha(Theme.colors.onSurface, 0x1A)
    radius: 16
}
