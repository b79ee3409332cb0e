import QtQuick
import Ostrane.LumoTheme

// The main window's own page.
Rectangle {
    color: Theme.colors.surfaceContainerHighest
}
