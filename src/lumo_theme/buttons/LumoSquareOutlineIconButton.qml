import Ostrane.LumoTheme

LumoIconButton {
    iconColor: Theme.colors.onSurfaceVariant
    radius: 12
    outlineColor: Theme.colors.outlineVariant
}
