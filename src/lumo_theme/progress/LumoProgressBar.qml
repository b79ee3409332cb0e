import QtQuick
import Ostrane.LumoTheme

// How far something has come:
//
//     LumoProgressBar { value: transfer.bytesDone / transfer.bytesTotal }
//     LumoProgressBar { indeterminate: true }  // nobody knows how far
Item {
    id: bar

    // Between 0 and 1. What lies beyond, or is no number, shows an empty or a full bar.
    property real value
    property bool indeterminate
    property color color: Theme.colors.primary
    property color trackColor: Theme.colors.surfaceContainerHighest
    property real radius: height / 2
    readonly property real share: value > 0 ? Math.min(1, value) : 0

    implicitWidth: 160
    implicitHeight: 4
    Accessible.role: Accessible.ProgressBar
    Accessible.name: indeterminate ? "" : Math.round(share * 100) + "%"

    Rectangle {
        anchors.fill: parent
        radius: bar.radius
        color: bar.trackColor
    }
    Rectangle {
        id: part

        // Of the way from before the bar's start to behind its end.
        property real step

        readonly property real start: bar.indeterminate ? Math.max(0, step * 1.4 - 0.4) : 0
        readonly property real end: bar.indeterminate ? Math.min(1, step * 1.4) : bar.share

        x: start * bar.width
        width: Math.max(0, end - start) * bar.width
        height: bar.height
        radius: Math.min(bar.radius, width / 2)
        color: bar.color

        NumberAnimation on step {
            running: bar.indeterminate && bar.visible
            loops: Animation.Infinite
            from: 0
            to: 1
            duration: 1500
        }
    }
}
