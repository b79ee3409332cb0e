import QtQuick
import Ostrane.LumoTheme

// Opens downwards over its content, which exists only while something of it can be seen.
Item {
    id: expansion

    property bool expanded
    property alias content: loader.sourceComponent
    property real progress: expanded ? 1 : 0

    implicitWidth: loader.x + loader.width
    implicitHeight: progress * (loader.height + 4 * progress)
    visible: progress > 0
    enabled: expanded
    opacity: progress
    clip: progress < 1

    Behavior on progress {
        NumberAnimation {
            duration: 200
            easing.type: Easing.OutCubic
        }
    }

    Rectangle {
        x: 20
        y: loader.y
        width: 1
        height: loader.height
        color: Theme.dividerColor
    }

    Loader {
        id: loader
        x: 25
        y: 4 * expansion.progress - 12 * (1 - expansion.progress)
        active: expansion.progress > 0
    }
}
