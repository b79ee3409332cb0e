import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme
import Ostrane.Widgets

// Cards beside each other, as many as fit and three at most; what has no room scrolls. With one column they are flat.
ScrollArea {
    id: view

    default property alias cards: grid.data
    readonly property int columns: Math.max(1, Math.min(3, Math.floor(width / 275)))
    readonly property real cardWidth: Math.max(200, (width - 24 * (columns - 1)) / columns)
    readonly property real cardHeight: columns === 1 ? 69 : width / columns / 2.1

    contentWidth: width
    contentHeight: grid.height
    T.ScrollBar.vertical: LUMOScrollbar {
        // Beside the cards.
        parent: view.parent
        x: view.x + view.width + 4
        y: view.y
        height: view.height
    }

    Grid {
        id: grid
        columns: view.columns
        spacing: 24
    }
}
