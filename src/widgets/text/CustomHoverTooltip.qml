import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme

// A dark note beside an item, there at once while the pointer is over it: put this into the item.
Item {
    id: tooltip

    property string message
    property alias cursorShape: pointer.cursorShape

    anchors.fill: parent

    HoverHandler { id: pointer }

    Loader {
        active: pointer.hovered && tooltip.message !== ""
        sourceComponent: T.Popup {
            id: popup
            objectName: "hoverTooltip"

            readonly property real windowHeight: tooltip.Window.window ? tooltip.Window.window.height : 0
            readonly property bool fitsBelow: tooltip.mapToItem(null, 0, tooltip.height + 8 + height).y <= windowHeight

            parent: tooltip
            x: 8
            y: fitsBelow ? tooltip.height + 8 : -height - 8
            implicitWidth: Math.min(300, implicitContentWidth + leftPadding + rightPadding)
            implicitHeight: implicitContentHeight + topPadding + bottomPadding
            padding: 8
            margins: 4
            visible: true
            closePolicy: T.Popup.NoAutoClose

            contentItem: LumoText {
                wrapMode: Text.Wrap
                text: tooltip.message
                textStyle: Theme.typography.bodySmall(12)
                color: Theme.colorExt.white
            }

            background: Rectangle {
                radius: 4
                color: Theme.alpha(Theme.colors.shadow, 0xCC)
            }
        }
    }
}
