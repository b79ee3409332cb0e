import QtQuick
import QtQuick.Templates as T
import Ostrane.LumoTheme
import Ostrane.Session

// A thumb over the remote desktop's edge, there while it scrolls, while the pointer is over the edge, and for a moment
// when there is something to scroll for the first time.
T.ScrollBar {
    id: bar

    property bool alwaysShown
    readonly property bool isShown: alwaysShown || pressed || pointer.hovered || scrolling.running || hint.running

    visible: size < 1
    implicitWidth: 10
    implicitHeight: 10
    minimumSize: Math.min(1, 48 / Math.max(1, orientation === Qt.Vertical ? height : width))
    // Presses on the rest of the edge are the remote computer's.
    containmentMask: thumb
    onPositionChanged: scrolling.restart()

    contentItem: Rectangle {
        id: thumb
        radius: 5
        color: pointer.hovered || bar.pressed ? Theme.blend(Theme.alpha(Theme.colorExt.white, 0x1F), "#727785") : "#727785"
        opacity: 0
    }

    onIsShownChanged: {
        if (isShown) {
            fading.stop()
            thumb.opacity = 1
        } else {
            fading.start()
        }
    }

    SequentialAnimation {
        id: fading
        PauseAnimation { duration: 600 }
        NumberAnimation { target: thumb; property: "opacity"; to: 0; duration: 300 }
    }

    Item {
        anchors.fill: parent
        // While the bar holds a press, nobody tells the handler that the pointer has left.
        visible: !bar.pressed
        HoverHandler { id: pointer }
    }
    // The pointer at a screen's edge scrolls step by step.
    Timer {
        id: scrolling
        interval: 100
    }
    Timer {
        id: hint
        running: bar.visible
        interval: 900
    }
}
