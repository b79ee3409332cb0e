import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme

// The one plain tooltip. It keeps inside the window, and above the item when there is no room below.
T.ToolTip {
    id: control
    objectName: "lumoTooltip"

    property real verticalOffset
    property bool preferBelow
    property real maximumWidth
    readonly property real middle: parent ? parent.height / 2 : 0
    readonly property real below: middle + verticalOffset
    readonly property real above: middle - verticalOffset - height
    readonly property real bottom: parent && visible ? parent.mapToItem(null, 0, below + height).y + margins : 0
    readonly property real top: parent && visible ? parent.mapToItem(null, 0, above).y - margins : 0
    readonly property bool fitsBelow: parent && parent.Window.window && bottom <= parent.Window.height

    x: parent ? Math.round((parent.width - width) / 2) : 0
    y: Math.round((preferBelow ? fitsBelow || top < 0 : top < 0) ? below : above)
    implicitWidth: Math.min(maximumWidth, implicitContentWidth + leftPadding + rightPadding)
    implicitHeight: implicitContentHeight + topPadding + bottomPadding
    horizontalPadding: 8
    verticalPadding: 4
    margins: 8
    closePolicy: T.Popup.CloseOnEscape | T.Popup.CloseOnPressOutside

    contentItem: LumoText {
        text: control.text
        textStyle: Theme.tooltip.textStyle
        color: Theme.tooltip.foreground
        wrapMode: Text.Wrap
    }

    background: Rectangle {
        color: Theme.tooltip.background
        radius: Theme.tooltip.radius
    }
}
