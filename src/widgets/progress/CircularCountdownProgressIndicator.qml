import QtQuick
import Ostrane.LumoTheme

// What is left of a span of time: a ring that empties around the seconds. Its owner tells how many have passed.
LumoProgressRing {
    id: ring

    property int elapsedSeconds
    property int totalSeconds
    property var textStyle: Theme.typography.labelLarge(18)
    property color textColor: color

    implicitWidth: 48
    implicitHeight: 48
    mirrored: true
    strokeWidth: 3
    value: totalSeconds > 0 ? 1 - elapsedSeconds / totalSeconds : 0
    color: Theme.colors.primaryContainer
    trackColor: Theme.colors.surfaceContainerHigh
    Accessible.role: Accessible.ProgressBar
    Accessible.name: remaining.text

    LumoText {
        id: remaining
        anchors.centerIn: parent
        text: ring.totalSeconds - ring.elapsedSeconds
        textStyle: ring.textStyle
        color: ring.textColor
    }
}
