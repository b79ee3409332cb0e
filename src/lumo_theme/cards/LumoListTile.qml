import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme

// A row of a list: something in front, a title over a subtitle, something behind. Rows that nobody can press are not
// `tappable`.
T.ItemDelegate {
    id: tile

    property int size: ListTileSize.Lg
    property string subtitle
    property Item leading
    property Item trailing
    property bool tappable: true
    readonly property bool focusInside: true
    property string eventName
    property color tileColor: "transparent"
    property color textColor: Theme.colors.onSurface
    property var titleTextStyle: Theme.textStyles.bodyLarge
    property real horizontalTitleGap: 16
    property real minVerticalPadding: 8
    property real radius
    readonly property real minimumHeight: size === ListTileSize.Sm ? 40 : size === ListTileSize.Md ? 48 : 56

    implicitWidth: implicitContentWidth + leftPadding + rightPadding
    implicitHeight: Math.max(minimumHeight, implicitContentHeight + topPadding + bottomPadding,
                             leading ? leading.height + 2 * minVerticalPadding : 0, trailing ? trailing.height + 2 * minVerticalPadding : 0)
    leftPadding: 16 + (leading ? leading.width + horizontalTitleGap : 0)
    rightPadding: 24 + (trailing ? trailing.width + horizontalTitleGap : 0)
    verticalPadding: minVerticalPadding
    focusPolicy: tappable ? Qt.TabFocus : Qt.NoFocus
    hoverEnabled: tappable
    Accessible.description: subtitle

    contentItem: Item {
        implicitWidth: Math.max(title.implicitWidth, subtitleText.visible ? subtitleText.implicitWidth : 0)
        implicitHeight: title.implicitHeight + (subtitleText.visible ? subtitleText.implicitHeight : 0)

        LumoText {
            id: title
            y: Math.round((parent.height - parent.implicitHeight) / 2)
            width: parent.width
            elide: Text.ElideRight
            text: tile.text
            textStyle: tile.titleTextStyle
            color: tile.textColor
        }

        LumoText {
            id: subtitleText
            anchors.top: title.bottom
            width: parent.width
            visible: text !== ""
            elide: Text.ElideRight
            text: tile.subtitle
            textStyle: Theme.textStyles.bodyMedium
            color: Theme.colors.onSurfaceVariant
        }
    }

    background: Rectangle {
        radius: tile.radius
        color: Theme.blend(Theme.alpha(Theme.colors.onSurface, !tile.tappable ? 0 : tile.visualFocus || tile.down ? 0x1A : tile.hovered ? 0x14 : 0), tile.tileColor)
    }

    onLeadingChanged: {
        if (leading) {
            leading.parent = tile
            leading.x = 16
            leading.anchors.verticalCenter = tile.verticalCenter
        }
    }
    onTrailingChanged: {
        if (trailing) {
            trailing.parent = tile
            trailing.anchors.right = tile.right
            trailing.anchors.rightMargin = 24
            trailing.anchors.verticalCenter = tile.verticalCenter
        }
    }
    onClicked: {
        if (tappable)
            Theme.trackPress(eventName, objectName)
    }
}
