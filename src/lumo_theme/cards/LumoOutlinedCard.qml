import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme

// The outlined panel that the whole interface is made of. Its outline lies over what it holds.
T.Pane {
    id: card

    property real borderRadius: 8
    property bool raised

    implicitWidth: implicitContentWidth + leftPadding + rightPadding
    implicitHeight: implicitContentHeight + topPadding + bottomPadding
    padding: 16

    background: LumoRectangle {
        radius: card.borderRadius
        color: card.raised ? Theme.colors.surfaceContainerLow : Theme.colors.surfaceContainerLowest

        LumoRectangle {
            parent: card
            anchors.fill: parent
            z: 1
            radius: card.borderRadius
            color: "transparent"
            border.width: 1
            border.color: Theme.alpha(Theme.colors.outline, 0x29)
        }
    }
}
