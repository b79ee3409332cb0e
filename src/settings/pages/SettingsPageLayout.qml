import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme
import Ostrane.Widgets

// The frame of a category's page: a card with its controls under each other, which scrolls what has no room.
Item {
    id: layout

    default property alias content: view.content
    property alias spacing: view.spacing
    property real maxWidth: Infinity

    LumoOutlinedCard {
        id: card
        width: Math.min(parent.width, layout.maxWidth)
        height: Math.min(parent.height, view.implicitHeight + 48)
        borderRadius: 12
        padding: 24

        contentItem: VerticalScrollView {
            id: view
            spacing: 16
            T.ScrollBar.vertical: bar
        }
    }
    // In the card's padding.
    LUMOScrollbar {
        id: bar
        x: card.width - 16
        y: 24
        height: view.height
        orientation: Qt.Vertical
    }
}
