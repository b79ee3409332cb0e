import QtQuick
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
        Item {
            width: parent.width
            height: Math.max(start.height, titles.height, end.height)

            Item {
                id: start
                width: childrenRect.width
                height: childrenRect.height
                anchors.verticalCenter: parent.verticalCenter
                children: card.leading ? [card.leading] : []
            }
            Column {
                id: titles

                x: start.width > 0 ? start.width + 16 : 0
                width: parent.width - x - (end.width > 0 ? end.width + 16 : 0)
                anchors.verticalCenter: parent.verticalCenter

                LumoText {
                    objectName: card.objectName + "_TitleText"
                    width: parent.width
                    wrapMode: Text.Wrap
                    text: card.title
                    textStyle: Theme.emphasizedTypography.titleMedium(16)
                }
                LumoText {
                    objectName: card.objectName + "_SubTitleText"
                    width: parent.width
                    visible: text !== ""
                    wrapMode: Text.Wrap
                    text: card.subtitle
                    textStyle: Theme.typography.bodyMedium(14)
                    color: Theme.colors.onSurfaceVariant
                }
                Item {
                    width: parent.width
                    height: childrenRect.height + childrenRect.y
                    children: card.status ? [card.status] : []
                }
            }
            Item {
                id: end
                anchors.right: parent.right
                anchors.verticalCenter: parent.verticalCenter
                width: childrenRect.width
                height: childrenRect.height
                children: card.trailing ? [card.trailing] : []
            }
        }
        Item { width: 1; height: 16 }
        LumoRectangle {
            objectName: card.objectName + "_Divider"
            width: parent.width
            height: 1
            visible: card.showDivider
            color: Theme.dividerColor
        }
        Item { width: 1; height: 24; visible: card.showDivider }
        Column {
            id: body
            width: parent.width
        }
    }
}
