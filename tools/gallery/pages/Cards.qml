import QtQuick
import Ostrane.LumoTheme

Row {
    spacing: 24

    LumoOutlinedCard {
        width: 360

        Column {
            width: parent.width
            spacing: 16
            LumoText { text: "A card"; textStyle: Theme.typography.titleMedium(16) }
            LumoText {
                width: parent.width
                wrapMode: Text.Wrap
                text: "It holds what belongs together, and another card where a part of it stands apart."
                color: Theme.colors.onSurfaceVariant
            }
            LumoOutlinedCard {
                raised: true
                width: parent.width
                LumoText { text: "A raised card" }
            }
        }
    }

    LumoOutlinedCard {
        padding: 0
        width: 320

        Column {
            width: parent.width
            LumoListTile { width: parent.width; text: "Office computer"; subtitle: "Berlin"; leading: LumoIcon { icon: "monitor" } trailing: LumoIcon { icon: "chevronRight" } }
            LumoListTile { width: parent.width; objectName: "hovered"; text: "Hovered"; leading: LumoIcon { icon: "monitor" } }
            LumoListTile { width: parent.width; size: ListTileSize.Md; text: "A long name that doesn't fit into the row of a list"; trailing: LumoIcon { icon: "close" } }
            LumoListTile { width: parent.width; size: ListTileSize.Sm; text: "Small, not tappable"; tappable: false }
        }
    }
}
