import QtQuick
import Ostrane.LumoTheme

// What a button, a tab or a menu entry says: an icon, a text or both in a row, or a busy ring in their place.
// A text that has no room ends in an ellipsis.
Item {
    id: label

    property string text
    property string icon
    property string svgAsset
    property var textStyle: Theme.textStyles.labelLarge
    property color color: Theme.colors.onSurface
    property color iconColor: color
    property real iconSize: 24
    property real spacing: 8
    // Otherwise it begins at the left edge.
    property bool centred: true
    property bool busy
    property real spinnerSize: 40
    property real spinnerStroke: 4

    readonly property real iconRoom: icon || svgAsset ? iconSize : 0
    readonly property real textStart: iconRoom && text ? iconRoom + spacing : iconRoom
    readonly property real textRoom: text ? Math.ceil(words.implicitWidth) : 0
    readonly property real textWidth: Math.max(0, Math.min(textRoom, width - textStart))
    readonly property real start: centred ? Math.max(0, Math.floor((width - textStart - textWidth) / 2)) : 0

    implicitWidth: busy ? spinnerSize : textStart + textRoom
    implicitHeight: busy ? spinnerSize : Math.max(iconRoom, text ? words.implicitHeight : 0)

    LumoIcon {
        visible: !label.busy
        x: label.start
        y: Math.round((label.height - height) / 2)
        icon: label.icon
        svgAsset: label.svgAsset
        size: label.iconSize
        color: label.iconColor
    }

    LumoText {
        id: words
        visible: !label.busy && label.textWidth > 0
        x: label.start + label.textStart
        y: Math.round((label.height - height) / 2)
        // Qt doesn't measure a text that has no width.
        width: Math.max(1, label.textWidth)
        elide: Text.ElideRight
        text: label.text
        textStyle: label.textStyle
        color: label.color
    }

    Loader {
        anchors.centerIn: parent
        active: label.busy
        sourceComponent: LumoCircularProgressIndicator {
            size: label.spinnerSize
            strokeWidth: label.spinnerStroke
        }
    }
}
