import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme

// A dark note beside an item, there at once while the pointer is over it. The item knows when that is, and makes this then.
T.Popup {
    id: popup
    objectName: "hoverTooltip"

    property string message
    readonly property real windowHeight: parent && parent.Window.window ? parent.Window.window.height : 0
    readonly property bool fitsBelow: parent && parent.mapToItem(null, 0, parent.height + 8 + height).y <= windowHeight

    x: 8
    y: fitsBelow ? parent.height + 8 : -height - 8
    implicitWidth: Math.min(300, implicitContentWidth + leftPadding + rightPadding)
    implicitHeight: implicitContentHeight + topPadding + bottomPadding
    padding: 8
    margins: 4
    visible: true
    closePolicy: T.Popup.NoAutoClose

    contentItem: LumoText {
        wrapMode: Text.Wrap
        text: popup.message
        textStyle: Theme.typography.bodySmall(12)
        color: Theme.colorExt.white
    }

    background: Rectangle {
        radius: 4
        color: Theme.alpha(Theme.colors.shadow, 0xCC)
    }
}
