import QtQuick
import Ostrane.LumoTheme

// A tinted region with an icon and a title above what it holds. It is as wide as there is room, up to `maxWidth`.
Rectangle {
    id: region

    property real maxWidth: Infinity
    property string title
    property Item icon
    property color backgroundColor: Theme.colors.surfaceContainerLow
    default property alias content: body.data

    width: Math.min(parent ? parent.width : implicitWidth, maxWidth)
    implicitWidth: 320
    implicitHeight: 32 + column.implicitHeight
    radius: 4
    color: backgroundColor

    Column {
        id: column
        x: 16
        y: 16
        width: region.width - 32
        spacing: 8

        Row {
            id: heading
            width: parent.width
            spacing: 8
            visible: region.title !== ""
            children: region.icon ? [region.icon, label] : [label]

            LumoText {
                id: label
                width: Math.min(implicitWidth, heading.width - (region.icon ? region.icon.width + 8 : 0))
                anchors.verticalCenter: parent ? parent.verticalCenter : undefined
                wrapMode: Text.Wrap
                text: region.title
                textStyle: Theme.typography.labelSmall(14)
            }
        }

        Item {
            id: body
            width: parent.width
            implicitHeight: childrenRect.height
        }
    }
}
