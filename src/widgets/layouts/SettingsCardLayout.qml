import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// A card to click: an icon, a title and what is behind it. Where there is little height, all of it stands in one row.
Clickable {
    id: card

    property string title
    property string description
    // In the place of a glyph.
    property string svgAsset
    property color accentColor: Theme.colors.primary
    readonly property bool isCompact: height <= 69
    readonly property real focusRadius: 8

    implicitWidth: 260
    implicitHeight: 32 + 48 + descriptionText.implicitHeight
    text: title
    eventName: title
    Accessible.description: description

    LumoOutlinedCard {
        enabled: false // or it would take the presses
        anchors.fill: parent
        borderRadius: 8
        padding: 0

        IconWithBackground {
            id: square
            x: 16
            y: card.isCompact ? Math.round((card.height - height) / 2) : 16
            size: card.isCompact ? 37 : 32
            iconSize: 20
            icon: card.icon.name
            svgAsset: card.svgAsset
            tint: card.accentColor
        }
        LumoText {
            id: titleText
            x: square.x + square.width + (card.isCompact ? 18 : 16)
            y: card.isCompact ? Math.round((card.height - height - descriptionText.lineCount * descriptionText.lineHeight) / 2)
                              : square.y + Math.round((square.height - height) / 2)
            width: card.width - x - 16
            elide: Text.ElideRight
            text: card.title
            textStyle: Theme.typography.labelLarge(14)
        }
        LumoText {
            id: descriptionText
            x: card.isCompact ? titleText.x : 16
            readonly property real placeBelowIcon: square.height + 32
            y: card.isCompact ? titleText.y + titleText.height : placeBelowIcon
            width: card.width - x - 16
            height: card.height - (card.isCompact ? titleText.height : placeBelowIcon)
            wrapMode: Text.Wrap
            elide: Text.ElideRight
            text: card.description
            textStyle: Theme.typography.headlineSmall()
        }
    }
}
