import QtQuick
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.Widgets

// A text to click: it opens its address, or without one emits `activated`.
Clickable {
    id: link

    property string url
    property var textStyle: Theme.emphasizedTextStyles.labelMedium
    property color color: Theme.colors.primaryContainer

    signal activated()

    topPadding: 4
    bottomPadding: 4
    accessibleRole: Accessible.Link
    onTapped: {
        if (url !== "")
            PortalModel.openUrl(url)
        else
            activated()
    }

    LumoText {
        width: Math.min(implicitWidth, link.availableWidth)
        wrapMode: Text.Wrap
        text: link.text
        textStyle: link.textStyle
        color: link.color
    }
}
