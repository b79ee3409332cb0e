import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// An action beside the main one.
AppButton {
    property color color: Theme.colors.primary

    horizontalPadding: 32
    foregroundColor: color
    outlineColor: color
}
