import QtQuick
import Ostrane.LumoTheme

LumoRectangle {
    implicitHeight: 1
    color: Theme.alpha(Theme.colors.outlineVariant, 0x3D)
}
