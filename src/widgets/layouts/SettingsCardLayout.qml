import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// A card to click: an icon, a title and what is behind it. Where there is little height, all of it stands in one row.
Clickable {
    id: card

    property string title
    property string description
    property color accentColor: Theme.colors.primary
    readonly property bool compact: height <= 69
    readonly property real sidePadding: 16

    implicitWidth: 260
    implicitHeight: 120
    text: title
    eventName: title
    Accessible.description: description

    LumoOutlinedCard {
        enabled: false // or it would take the presses
        anchors.fill: parent
        borderRadius: 8
        padding: 0

        Rectangle {
            id: square
            x: card.sidePadding
            y: card.compact ? Math.round((card.height - height) / 2) : card.sidePadding
            width: card.compact ? 37 : 32
            height: width
            radius: 4
            color: Theme.alpha(card.accentColor, 0x1A)

            LumoIcon {
                anchors.centerIn: parent
                icon: card.icon.name
                size: 18
                color: card.accentColor
            }
        }
        LumoText {
            id: titleText
            x: square.x + square.width + (card.compact ? 18 : 16)
            y: card.compact ? Math.round((card.height - height - descriptionText.height) / 2) : square.y + Math.round((square.height - height) / 2)
            width: card.width - x - card.sidePadding
            elide: Text.ElideRight
            text: card.title
            textStyle: Theme.textStyles.labelLarge
        }
        LumoText {
            id: descriptionText
            x: card.compact ? titleText.x : card.sidePadding
            y: card.compact ? titleText.y + titleText.height : square.y + square.height + 16
            width: card.width - x - card.sidePadding
            height: Math.min(implicitHeight, card.height - (card.compact ? titleText.height : y + 8))
            wrapMode: Text.Wrap
            elide: Text.ElideRight
            text: card.description
            textStyle: Theme.typography.headlineSmall()
        }
    }
}
