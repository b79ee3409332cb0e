import QtQuick
import Ostrane.LumoTheme

// A small title over a bar as wide as itself.
Column {
    property alias text: title.text
    property int fontSize: 9
    property real underlineHeight: 3
    property color color: Theme.colors.onSurface

    LumoText {
        id: title
        textStyle: Theme.typography.titleSmall(parent.fontSize)
        color: parent.color
    }
    Rectangle {
        width: title.width
        height: parent.underlineHeight
        color: parent.color
    }
}
