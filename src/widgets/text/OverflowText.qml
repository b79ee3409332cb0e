import QtQuick
import Ostrane.LumoTheme
import Ostrane.Widgets

// One line, which ends in an ellipsis when it has no room. The pointer then shows all of it.
LumoText {
    id: label

    maximumLineCount: 1
    elide: Text.ElideRight

    Loader {
        anchors.fill: parent
        active: label.truncated
        sourceComponent: CustomHoverTooltip {
            message: label.text
            cursorShape: Qt.PointingHandCursor
        }
    }
}
