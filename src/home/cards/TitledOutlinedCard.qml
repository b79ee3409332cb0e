import QtQuick
import Ostrane.LumoTheme

// A card of the home page: what it is for, and below that its content.
LumoOutlinedCard {
    id: card

    property string title
    property string subtitle
    property bool showDivider
    property Component leading
    property Component trailing
    // Stands in the place of the subtitle.
    property Component status
    default property alias content: body.data

    padding: 32
    borderRadius: 12

    contentItem: Column {
        spacing: 16

        Row {
            id: head

            width: parent.width
            spacing: 16

            Loader {
                anchors.verticalCenter: parent.verticalCenter
                sourceComponent: card.leading
            }
            Column {
                anchors.verticalCenter: parent.verticalCenter
                width: head.width - x - (trailing.width > 0 ? trailing.width + head.spacing : 0)
                spacing: card.status ? 8 : 0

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
                    color: Theme.colors.onSurfaceVariant
                }
                Loader { sourceComponent: card.status }
            }
            Loader {
                id: trailing
                anchors.verticalCenter: parent.verticalCenter
                sourceComponent: card.trailing
            }
        }
        LumoRectangle {
            objectName: card.objectName + "_Divider"
            width: parent.width
            height: 1
            visible: card.showDivider
            color: Theme.dividerColor
        }
        Column {
            id: body
            width: parent.width
            topPadding: card.showDivider ? 8 : 0
        }
    }
}
