import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme

// The native window. It is made hidden and empty, since the host decides when there is something to show.
T.ApplicationWindow {
    title: "Ostrane Rarirev"
    color: Theme.colors.surface
}
