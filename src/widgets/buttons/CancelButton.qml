import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// Leaves something as it was. Every press counts, and none is recorded.
AppButton {
    recorded: false
    foregroundColor: Theme.colors.onSurfaceVariant
    disabledForegroundColor: Theme.alpha(foregroundColor, 0x61)
}
