import QtQuick
import Ostrane.LumoTheme

LumoRectangle {
    anchors.verticalCenter: parent?.verticalCenter
    width: 1
    height: 36
    color: Theme.alpha(Theme.colors.outlineVariant, 61)
}
