import QtQuick
import Ostrane.Connection
import Ostrane.LumoTheme

// Something by which a computer can be recognised. One that has none doesn't show it.
Column {
    id: detail

    property string title
    // A text, or undefined.
    property var value

    visible: value !== undefined
    spacing: 8

    LumoText {
        width: parent.width
        text: detail.title
        textStyle: Theme.typography.displaySmall()
    }
    LumoText {
        width: parent.width
        wrapMode: Text.Wrap
        text: detail.value ?? ""
        textStyle: Theme.typography.bodySmall()
    }
}
