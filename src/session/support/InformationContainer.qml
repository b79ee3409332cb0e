import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// A picture, what it's about, and a link to more.
LumoOutlinedCard {
    id: card

    property string image
    property string title
    property string description
    property string linkText

    signal linkTapped()

    implicitHeight: Math.max(320, picture.height + texts.height + link.height + 2 * 16 + 32)

    contentItem: Item {
        LumoPicture {
            id: picture
            anchors.horizontalCenter: parent.horizontalCenter
            name: card.image
            pictureWidth: Math.min(210, parent.width)
        }
        Column {
            id: texts
            y: picture.height + Math.max(16, (parent.height - picture.height - height - link.height) / 2)
            width: parent.width
            spacing: 8

            LumoText {
                width: parent.width
                wrapMode: Text.Wrap
                text: card.title
                textStyle: Theme.typography.labelLarge(14)
            }
            LumoText {
                width: parent.width
                wrapMode: Text.Wrap
                text: card.description
                textStyle: Theme.typography.headlineSmall()
            }
        }
        LinkedText {
            id: link
            objectName: "manageAccountLink"
            anchors.bottom: parent.bottom
            width: Math.min(implicitWidth, parent.width)
            parts: [{id: "", text: card.linkText}]
            textStyle: Theme.typography.headlineSmall()
            onActivated: card.linkTapped()
        }
    }
}
