import QtQuick
import Ostrane.Home
import Ostrane.LumoTheme

// A card of the home page: what it is for, and below that its content.
LumoOutlinedCard {
    id: card

    property string title
    property string subtitle
    property bool showDivider
    property Item leading
    property Item trailing
    // Stands in the place of the subtitle.
    property Item status
    default property alias content: body.data

    padding: 32
    borderRadius: 12

    contentItem: Column {
        CardHeader {
            width: parent.width
            key: card.objectName
            title: card.title
            subtitle: card.subtitle
            showDivider: card.showDivider
            leading: card.leading
            status: card.status
            trailing: card.trailing
        }
        Column {
            id: body
            width: parent.width
        }
    }
}
