import QtQuick
import Ostrane.LumoTheme
import Ostrane.Session

// The floating toolbar's buttons, one below the other, and in further columns where the window is too low for that.
MouseArea {
    id: bar

    required property SessionButtons controls
    // Its round corners are away from the button that it hangs from.
    required property bool unfoldsDown
    required property real maximumHeight

    readonly property real wholeHeight: {
        let sum = 0
        for (const control of controls.fromTheTop)
            sum += !control.isThere ? 0 : control.showArrow ? 52 : 34
        return sum
    }
    readonly property int columns: Math.ceil(wholeHeight / Math.max(52, maximumHeight))

    objectName: "sessionToolbarUnpinnedMenu"
    implicitWidth: column.width
    implicitHeight: column.childrenRect.height
    // What isn't for a button isn't for the desktop beneath either.
    acceptedButtons: Qt.AllButtons
    hoverEnabled: true
    onWheel: wheel => wheel.accepted = true

    Item {
        anchors.fill: parent
        clip: true

        LumoRectangle {
            y: bar.unfoldsDown ? -radius : 0
            width: parent.width
            height: parent.height + radius
            radius: 6
            color: Theme.alpha(Theme.colors.surfaceContainerLowest, 230)
        }
    }

    Flow {
        id: column
        // Columns of about the same height; one button is higher than the others.
        height: bar.columns < 2 ? bar.wholeHeight : Math.max(52, Math.min(bar.maximumHeight, Math.ceil(bar.wholeHeight / bar.columns / 34) * 34 + 18))
        flow: Flow.TopToBottom

        Repeater {
            model: bar.controls.fromTheTop
            delegate: ToolbarButton {
                width: 30
                isVertical: true
            }
        }
    }
}
