import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme
import Ostrane.Shell

// A card whose content opens and closes under its title. It starts closed.
LumoOutlinedCard {
    id: card

    property string title
    property bool collapsed: true
    default property alias content: body.data

    contentItem: Column {
        spacing: 8

        T.Button {
            id: header

            objectName: card.title + (card.collapsed ? " expand" : " collapse")
            width: parent.width
            implicitHeight: 24
            text: card.title
            focusPolicy: Qt.TabFocus
            Accessible.checkable: true
            Accessible.checked: !card.collapsed

            contentItem: Item {
                LumoText {
                    anchors.verticalCenter: parent.verticalCenter
                    width: parent.width - 28
                    elide: Text.ElideRight
                    text: card.title
                    textStyle: Theme.typography.labelSmall(13)
                }

                LumoIcon {
                    anchors.right: parent.right
                    icon: card.collapsed ? "triangleSmallDown" : "triangleSmallUp"
                    color: Theme.colors.outline
                }
            }

            background: LumoButtonBackground { color: "transparent" }

            onClicked: Analytics.press(header, "", header.objectName, () => card.collapsed = !card.collapsed)
        }

        Column {
            id: body
            width: parent.width
            spacing: 8
            visible: !card.collapsed
        }
    }
}
