import QtQuick
import Ostrane.LumoTheme

Rectangle {
    implicitHeight: 1
    color: Theme.alpha(Theme.colors.outlineVariant, 0x3D)
}
