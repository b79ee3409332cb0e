import Ostrane.LumoTheme

LumoIconButton {
    iconColor: Theme.colors.onSurfaceVariant
    radius: 12
    border.width: 1
    border.color: Theme.colors.outlineVariant
}
