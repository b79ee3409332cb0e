import QtQuick

// The cursor of a text field, two pixels wide. A field makes it when it first gets the focus.
Item {
    id: cursor

    readonly property var field: parent
    property color color: field ? field.color : "transparent"

    width: 2
    visible: field !== null && field.cursorVisible

    // Between the letters: on the next one it would make another letter of it.
    Rectangle {
        x: -1
        width: 2
        height: parent.height
        color: cursor.color
    }

    Timer {
        // Rests after each move of the cursor, so that it can be seen while it moves.
        readonly property point place: Qt.point(cursor.x, cursor.y)

        // It stops, shown, when nobody has typed for a while: each blink wakes the program.
        property int blinksLeft: 10

        interval: Application.styleHints.cursorFlashTime / 2
        running: cursor.visible && interval > 0 && blinksLeft > 0
        repeat: true
        onTriggered: {
            cursor.opacity = 1 - cursor.opacity
            if (cursor.opacity === 1)
                --blinksLeft
        }
        onPlaceChanged: {
            cursor.opacity = 1
            blinksLeft = 10
            if (running)
                restart()
        }
    }
}
