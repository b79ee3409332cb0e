import QtQuick
import Ostrane.Session

// Selects the file that it lies over, opens it by a double click, and drags it once the press has lasted a moment.
MouseArea {
    id: area

    required property FileView view
    required property string name

    // The row may show another file by the time the press ends.
    property string pressedName
    property point pressedPlace
    property bool hasDragged
    readonly property bool canDrag: pressed && !moment.running

    function carry(x: real, y: real) {
        const files = FileManagerModel.drag
        files.position = mapToItem(null, x, y)
        if (hasDragged || Math.abs(x - pressedPlace.x) + Math.abs(y - pressedPlace.y) < 4)
            return
        hasDragged = true
        files.start(view, pressedName)
    }

    cursorShape: Qt.PointingHandCursor
    preventStealing: canDrag
    onPressed: mouse => {
        pressedName = name
        pressedPlace = Qt.point(mouse.x, mouse.y)
        hasDragged = false
        moment.restart()
    }
    onPositionChanged: mouse => {
        if (canDrag)
            carry(mouse.x, mouse.y)
    }
    onReleased: if (hasDragged) FileManagerModel.drag.release()
    onCanceled: if (hasDragged) FileManagerModel.drag.end()
    onClicked: mouse => {
        if (!hasDragged)
            view.press(pressedName, mouse.modifiers)
    }
    // The file can go meanwhile, and nobody hears of the release then.
    Component.onDestruction: if (pressed && hasDragged) FileManagerModel.drag.end()
    onDoubleClicked: FileManagerModel.navigateToFolder(view, pressedName)

    Timer {
        id: moment
        interval: 200
    }
}
