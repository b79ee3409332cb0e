import QtQuick
import Ostrane.LumoTheme

// What a dialog stands on. In the dark theme the shade around it is as dark, so a line shows where it ends.
LumoRectangle {
    radius: Theme.dialog.radius
    color: Theme.dialog.background
    border.width: Theme.dark ? 1 : 0
    border.color: Theme.colors.outlineVariant
}
