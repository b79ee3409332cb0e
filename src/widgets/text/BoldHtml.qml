import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// A short text with bold parts, from the catalogue. Escape what else goes into it.
HtmlText {
    property int fontSize: 14
    property var boldStyle: Theme.typography.labelLarge()

    textStyle: Theme.typography.bodySmall(fontSize)
    boldWeight: boldStyle.font.weight
}
